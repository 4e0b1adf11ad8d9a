using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The overlay that is always visible while driving.</summary>
public sealed class CanvasSystem : Component
{
    /// <summary>Draws the track diagram.</summary>
    public ZVLine2DSystem circuitGraph { get; set; } = null!;
}
