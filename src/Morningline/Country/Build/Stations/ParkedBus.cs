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
        const float x = 4.4f, z = 1.2f;
        near.Walls(place, new(-x + 1.2f, 0, -z + 0.05f), new(x - 1.2f, 0.4f, z - 0.05f), tyre);
        near.Walls(place, new(-x, 0.35f, -z), new(x, 0.75f, z), red);
        near.Walls(place, new(-x, 0.75f, -z), new(x, 1.35f, z), cream);
        near.Walls(place, new(-x + 0.03f, 1.35f, -z + 0.03f), new(x - 0.03f, 2.45f, z - 0.03f), glass);
        near.Box(place, new(-x, 2.45f, -z), new(x, 2.9f, z), cream);
    }
}
