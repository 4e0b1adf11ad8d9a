using Stage.Device;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Places a label at a point of the space that lines are drawn in.</summary>
public sealed class ZVLine2DRect : Component
{
    public ZVLine2DSystem system { get; set; } = null!;

    public void MoveTo(Vector2 pos)
    {
        Vector2 place = ZVLine2DSystem.Place(system.aspectVec * (pos * system.scale + system.center));
        Transform.Position = new(place.X * Display.Width, place.Y * Display.Height, 0);
    }
}
