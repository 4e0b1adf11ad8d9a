using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The overlay that is always visible while driving.</summary>
public sealed class CanvasSystem : Component
{
    /// <summary>Draws the track diagram.</summary>
    public ZVLine2DSystem circuitGraph { get; set; } = null!;

    public ViewManager ViewManager { get; set; } = null!;

    /// <param name="CallMenu">Opens the menu.</param>
    /// <param name="PremireSelected">Gives the focus to a vehicle.</param>
    /// <param name="FF">Goes one mode faster or slower, by the sign; 0 returns to normal time.</param>
    /// <param name="FFToggle">Changes between normal and fourfold time.</param>
    public void SetActions(Action CallMenu, Action<PremireCandi> PremireSelected, Action<int> FF, Action FFToggle) { }

    /// <summary>A new scenario is being loaded.</summary>
    public void Reset() { }

    /// <summary>The train in focus stands at a stop.</summary>
    public void Stopped() { }

    /// <summary>It departs.</summary>
    public void Depart() { }

    public void Layout(Orientation orientation, float duration) { }
}
