using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The kinds of trees, each a mesh that stands in many places. Their heights are those of grown ones.</summary>
static class Trees
{
    /// <summary>Half of a stem's width. It is flat, as nobody comes near.</summary>
    const float Stem = 0.22f;

    /// <summary>From here on one doesn't tell a round tree from an edged one, in metres.</summary>
    const float TellingLeaves = 90;

    static readonly Color stem = Color.Rgb(98, 84, 70);

    public static readonly Mesh Cedar = Grow(5, Color.Rgb(60, 86, 62), Color.Rgb(98, 126, 82), (0.6f, 2), (3.6f, 1.5f), (11, 0));
    public static readonly Mesh Oak = Grow(6, Color.Rgb(64, 86, 54), Color.Rgb(134, 158, 88), (1.7f, 1.7f), (3.4f, 2.9f), (5.9f, 2.2f), (7.2f, 0));
    public static readonly Mesh Beech = Grow(6, Color.Rgb(72, 96, 58), Color.Rgb(150, 168, 98), (1.5f, 1.4f), (3.2f, 2.4f), (5.6f, 2), (7.4f, 0));
    public static readonly Mesh Bamboo = Grow(5, Color.Rgb(96, 118, 62), Color.Rgb(176, 190, 108), (0, 0.7f), (4.6f, 1.3f), (8.4f, 1.7f), (10.6f, 0.2f));

    /// <summary>What gardeners keep round, in streets and gardens.</summary>
    public static readonly Mesh Street = Grow(8, Color.Rgb(66, 92, 54), Color.Rgb(146, 170, 94), (1.9f, 0.5f), (2.5f, 1.35f), (3.7f, 1.7f), (4.9f, 1.2f), (5.4f, 0))
        .WithLowerDetail(TellingLeaves, Grow(4, Color.Rgb(66, 92, 54), Color.Rgb(146, 170, 94), (1.8f, 1), (3.6f, 1.9f), (5.4f, 0)));
    public static readonly Mesh Bush = Grow(7, Color.Rgb(62, 88, 52), Color.Rgb(132, 158, 88), (0, 0.35f), (0.35f, 0.5f), (0.75f, 0.42f), (1, 0));

    /// <summary>What grows wild below the trees.</summary>
    public static readonly Mesh Shrub = Grow(5, Color.Rgb(66, 90, 54), Color.Rgb(122, 146, 82), (0, 1.5f), (1.3f, 1.9f), (2.5f, 0));

    /// <summary>What one sees of a leafy tree above its neighbours.</summary>
    public static readonly Mesh Crown = Grow(4, Color.Rgb(76, 100, 58), Color.Rgb(144, 164, 94), (4, 3.2f), (7.2f, 2.9f), (9.2f, 0));

    /// <summary>Any of them, seen from so far that four sides are enough.</summary>
    public static readonly Mesh Distant = Grow(4, Color.Rgb(72, 98, 62), Color.Rgb(120, 146, 88), (0.8f, 1.6f), (4.4f, 2.9f), (7.8f, 0));

    /// <summary>A tree's outline from its foot to its tip, turned about its stem.</summary>
    /// <param name="low">Its colour in the shade below, and <paramref name="high"/> in the light above.</param>
    static Mesh Grow(int sides, Color low, Color high, params ReadOnlySpan<Ring> outline)
    {
        float top = outline[^1].Height;
        Shape shape = new Shape().Lathe(sides, Leaves, outline);
        if (outline[0].Height is > 1 and < 2)
            shape.Sheet(new(-Stem, -0.5f, 0), new(-Stem, 2.2f, 0), new(Stem, 2.2f, 0), new(Stem, -0.5f, 0), stem);
        return shape.Mesh();

        SurfacePoint Leaves(Vector3 place, Vector3 outwards)
        {
            float part = place.Y / top;
            return new(place, Vector3.Normalize(outwards with { Y = 2 * part - 0.6f }), Color.Lerp(low, high, part));
        }
    }
}
