/*
 * Adds one platform stretch's barriers to the plot's far shape. Build chooses the back by platform
 * and lie, Slab draws it along the stretch, and End sets rails across the outermost cuts. Places
 * combine a share of the platform's width, metres added across it, and a height.
 */
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Builds what keeps people on a platform: a fence at its back and its ends, or a windscreen high above the streets.</summary>
static class PlatformBack
{
    /// <summary>
    /// Rails start below this height, at 0.25, 0.53, 0.81 and 1.09, so the top one reaches 1.16.
    /// </summary>
    const float Fence = 1.1f;
    const float Wall = 1.0f, Screen = 2.3f;

    static readonly Color rail = Color.Rgb(214, 218, 216);
    static readonly Color concrete = Color.Rgb(196, 194, 188);
    static readonly Color glass = Color.Rgb(168, 192, 202);

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        Shape shape = plot.Far;
        // An island has tracks on both sides, so it gets no back, though its ends are still
        // closed.
        if (!stretch.Platform.Island)
            if (stretch.Lie == Lie.Bridge)
            {
                Slab(shape, stretch, 0, Wall, concrete);
                Slab(shape, stretch, Wall, Screen, glass);
                Slab(shape, stretch, Screen, Screen + 0.06f, rail);
            }
            else
                for (float height = 0.25f; height < Fence; height += 0.28f)
                    Slab(shape, stretch, height, height + 0.07f, rail);
        if (stretch.First)
            End(shape, stretch.From);
        if (stretch.Last)
            End(shape, stretch.To);
    }

    static void Slab(Shape shape, in PlatformStretch stretch, float low, float high, Color color)
    {
        stretch.Strip(shape, new(1, -0.12f, low), new(1, -0.12f, high), color);
        // Swapping low and high turns this face outwards, away from the platform.
        stretch.Strip(shape, new(1, -0.04f, high), new(1, -0.04f, low), color);
        stretch.Strip(shape, new(1, -0.12f, high), new(1, -0.04f, high), color);
    }

    static void End(Shape shape, in PlatformSection at)
    {
        for (float height = 0.25f; height < Fence; height += 0.28f)
        {
            Vector3 a = at.At(new(0, 0.6f, height)), b = at.At(new(0, 0.6f, height + 0.07f)), c = at.At(new(1, -0.1f, height + 0.07f)), d = at.At(new(1, -0.1f, height));
            // These rails have no thickness, so both windings are needed to show them from either
            // side.
            shape.Quad(a, b, c, d, rail).Quad(d, c, b, a, rail);
        }
    }
}
