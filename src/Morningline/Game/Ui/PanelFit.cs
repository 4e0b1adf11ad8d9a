using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shrinks its object where the window is too narrow for it.</summary>
public sealed class PanelFit : Component
{
    /// <summary>What stays free at either side, in canvas units.</summary>
    public float Margin { get; set; }

    protected override void Update()
    {
        float room = Object.Parent!.Rect.Size.X - 2 * Margin;
        Object.Rect.LocalScale = new(MathF.Min(1, room / Object.Rect.Size.X));
    }
}
