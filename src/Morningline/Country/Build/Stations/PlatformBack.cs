using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds what keeps people on a platform: a fence at its back and its ends, or a windscreen high above the streets.</summary>
static class PlatformBack
{
    /// <summary>How far fences stay behind the edges: trains pass there.</summary>
    const float Free = 0.6f;

    const float Fence = 1.1f;
    const float Wall = 1.0f, Screen = 2.3f;

    static readonly Color rail = Color.Rgb(214, 218, 216);
    static readonly Color concrete = Color.Rgb(196, 194, 188);
    static readonly Color glass = Color.Rgb(168, 192, 202);

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        Shape shape = plot.Far;
        if (!stretch.FarTrack && stretch.Shelter != Shelter.Hall)
            if (stretch.Structure == Structure.Bridge)
            {
                Slab(shape, stretch, 0, Wall, concrete);
                Slab(shape, stretch, Wall, Screen, glass);
                Slab(shape, stretch, Screen, Screen + 0.06f, rail);
            }
            else
                for (float height = 0.25f; height < Fence; height += 0.28f)
                    Slab(shape, stretch, height, height + 0.07f, rail);
        if (stretch.First && !stretch.Platform.EndsAtHead(first: true))
            End(shape, stretch.From, stretch.FarTrack);
        if (stretch.Last && !stretch.Platform.EndsAtHead(first: false))
            End(shape, stretch.To, stretch.FarTrack);
    }

    static void Slab(Shape shape, in PlatformStretch stretch, float low, float high, Color color)
    {
        // Where the track across has just ended, the fence stays out of its way.
        float back = stretch.Platform.Island ? -Free : 0;
        stretch.Strip(shape, new(1, back - 0.12f, low), new(1, back - 0.12f, high), color);
        stretch.Strip(shape, new(1, back - 0.12f, high), new(1, back - 0.04f, high), color);
        // The lamps are on the other side.
        Exposure inside = shape.Exposure;
        shape.Exposure = Exposure.Open;
        stretch.Strip(shape, new(1, back - 0.04f, high), new(1, back - 0.04f, low), color);
        shape.Exposure = inside;
    }

    static void End(Shape shape, in PlatformSection at, bool farTrack)
    {
        float right = farTrack ? -Free : -0.1f;
        for (float height = 0.25f; height < Fence; height += 0.28f)
        {
            Vector3 a = at.At(new(0, Free, height)), b = at.At(new(0, Free, height + 0.07f)), c = at.At(new(1, right, height + 0.07f)), d = at.At(new(1, right, height));
            shape.Sheet(a, b, c, d, rail);
        }
    }
}
