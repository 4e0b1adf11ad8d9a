using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Parks buses.</summary>
static class ParkedBus
{
    static readonly Color cream = Color.Rgb(232, 228, 214);
    static readonly Color red = Color.Rgb(188, 62, 52);
    static readonly Color glass = Color.Rgb(64, 74, 86);
    static readonly Color tyre = Color.Rgb(48, 50, 54);

    /// <summary>Along the right of a place.</summary>
    public static void Park(Shape near, in Lot place)
    {
        const float halfLength = 4.4f, halfWidth = 1.2f;
        near.Walls(place, new(-halfLength + 1.2f, 0, -halfWidth + 0.05f), new(halfLength - 1.2f, 0.4f, halfWidth - 0.05f), tyre);
        near.Walls(place, new(-halfLength, 0.35f, -halfWidth), new(halfLength, 0.75f, halfWidth), red);
        near.Walls(place, new(-halfLength, 0.75f, -halfWidth), new(halfLength, 1.35f, halfWidth), cream);
        near.Walls(place, new(-halfLength + 0.03f, 1.35f, -halfWidth + 0.03f), new(halfLength - 0.03f, 2.45f, halfWidth - 0.03f), glass);
        near.Box(place, new(-halfLength, 2.45f, -halfWidth), new(halfLength, 2.9f, halfWidth), cream);
    }
}
