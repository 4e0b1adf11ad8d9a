using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>A bar that empties at once and fills little by little.</summary>
public sealed class LStatusBar : Component
{
    const float FilledASecond = 0.3f;

    /// <summary>Shows how far the bar will fill; <see cref="currentBar"/> how far it has.</summary>
    public Transform targetBar { get; set; } = null!;

    public Transform currentBar { get; set; } = null!;

    /// <summary>From 0 to 1.</summary>
    public float status
    {
        set
        {
            targetBar.LocalScale = new(value, 1, 1);
            currentBar.LocalScale = new(MathF.Min(currentBar.LocalScale.X, value), 1, 1);
        }
    }

    protected override void Update() =>
        currentBar.LocalScale = new(MathF.Min(currentBar.LocalScale.X + FilledASecond * Clock.Delta, targetBar.LocalScale.X), 1, 1);
}
