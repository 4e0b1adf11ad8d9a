using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The kinds of trees, each a mesh that stands in many places. Their heights are those of grown ones.</summary>
static class Trees
{
    const float HalfStemWidth = 0.2f;

    /// <summary>From here on one sees no more than their outlines. These are as wide at each height as the trees themselves, or a wood would twitch as one approaches.</summary>
    const float OutlinesFrom = 80;

    /// <summary>From here on they are a few pixels large.</summary>
    const float PointsFrom = 750;

    /// <summary>As a part of a crown's width.</summary>
    const float Unevenness = 0.3f;

    static readonly Color stem = Color.Rgb(98, 84, 70);

    public static readonly Mesh Cedar = Kind(Color.Rgb(60, 86, 62), Color.Rgb(98, 126, 82),
        [(1.6f, 0), (1.7f, 2.1f), (4.6f, 1.35f), (4.7f, 1.7f), (7.6f, 0.85f), (7.7f, 1.15f), (11, 0)], [(1.6f, 2.2f), (5.6f, 1.4f), (11.4f, 0)]);
    public static readonly Mesh Oak = Kind(Color.Rgb(64, 86, 54), Color.Rgb(134, 158, 88),
        [(2.1f, 0), (2.2f, 2.5f), (3.8f, 3), (5.6f, 2.5f), (6.8f, 1.3f), (7.2f, 0)], [(2.2f, 2.8f), (3.8f, 3.1f), (5.8f, 2.5f), (7.4f, 0)]);
    public static readonly Mesh Beech = Kind(Color.Rgb(72, 96, 58), Color.Rgb(150, 168, 98),
        [(1.8f, 0), (2, 1.9f), (3.6f, 2.4f), (5.8f, 1.9f), (7, 0.9f), (7.5f, 0)], [(1.9f, 2), (3.6f, 2.6f), (6, 1.9f), (7.7f, 0)]);
    public static readonly Mesh Bamboo = Kind(Color.Rgb(96, 118, 62), Color.Rgb(160, 176, 102),
        [(2.4f, 0.3f), (4.2f, 1.1f), (6.8f, 1.7f), (8.8f, 1.4f), (10.2f, 0.6f), (10.9f, 0)], [(2.4f, 0.3f), (4.2f, 1.2f), (7.4f, 2), (11.3f, 0)]);

    /// <summary>What gardeners keep round, in streets and gardens.</summary>
    public static readonly Mesh Street = Grow(8, Unevenness / 2, Color.Rgb(66, 92, 54), Color.Rgb(146, 170, 94), (2, 0), (1.9f, 0.5f), (2.3f, 1.35f), (3.5f, 1.75f), (4.5f, 1.45f), (5.2f, 0.75f), (5.45f, 0))
        .WithLowerDetail(OutlinesFrom, Grow(6, Unevenness / 2, Color.Rgb(66, 92, 54), Color.Rgb(146, 170, 94), (2, 1.3f), (3.5f, 1.8f), (4.8f, 1.35f), (5.5f, 0)));
    public static readonly Mesh Bush = Grow(7, 0, Color.Rgb(62, 88, 52), Color.Rgb(132, 158, 88), (0, 0), (0.01f, 0.46f), (0.35f, 0.5f), (0.75f, 0.4f), (1, 0))
        .WithLowerDetail(OutlinesFrom, Grow(4, 0, Color.Rgb(62, 88, 52), Color.Rgb(132, 158, 88), (0, 0.5f), (1, 0.35f)));

    /// <summary>What grows wild below the trees.</summary>
    public static readonly Mesh Shrub = Kind(Color.Rgb(66, 90, 54), Color.Rgb(122, 146, 82), [(0, 0), (0.01f, 1.65f), (0.9f, 1.8f), (1.8f, 1.3f), (2.3f, 0)], [(0, 1.5f), (1.3f, 1.9f), (2.5f, 0)]);

    /// <summary>What one sees of a leafy tree above its neighbours.</summary>
    public static readonly Mesh Crown = Grow(4, 0, Color.Rgb(76, 100, 58), Color.Rgb(144, 164, 94), (4, 3.2f), (7.2f, 2.9f), (9.2f, 0));

    /// <summary>Any of them, seen from so far that four sides are enough, and in the end a mere point.</summary>
    public static readonly Mesh Distant = Grow(4, 0, Color.Rgb(72, 98, 62), Color.Rgb(120, 146, 88), (0.8f, 1.6f), (4.4f, 2.9f), (7.8f, 0))
        .WithLowerDetail(PointsFrom, Grow(4, 0, Color.Rgb(72, 98, 62), Color.Rgb(120, 146, 88), (1.4f, 2.9f), (7.8f, 0.8f)));

    /// <summary>How large <see cref="Distant"/> is where it stands in for a tree. Narrow ones are higher, and stand so close that each is as wide as two: from afar one sees fewer.</summary>
    public static Vector3 SizeOfDistant(Mesh tree) => tree == Cedar || tree == Bamboo ? new(1.05f, 1.45f, 1.05f) : Vector3.One;

    /// <summary>Where a bush grows. Its foot lies along the ground, and a little in it, however steep that is.</summary>
    /// <param name="halfWidth">Of its foot.</param>
    public static Matrix4x4 OnSlope(Plot plot, in ZPoint place, float halfWidth)
    {
        const float sunk = 0.3f;
        Vector3 middle = plot.ToLocal(place);
        Vector3 west = plot.OnGround(middle - halfWidth * Vector3.UnitX), east = plot.OnGround(middle + halfWidth * Vector3.UnitX);
        Vector3 south = plot.OnGround(middle - halfWidth * Vector3.UnitZ), north = plot.OnGround(middle + halfWidth * Vector3.UnitZ);
        Vector3 up = Vector3.Normalize(Vector3.Cross(north - south, east - west)), foot = (west + east + south + north) / 4 - sunk * up;
        // Uphill it spreads the less the steeper that is: who looks up to it sees it wider than high.
        Vector3 right = Vector3.UnitX - up.X * up, ahead = Vector3.UnitZ - up.Z * up;
        return new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, ahead.X, ahead.Y, ahead.Z, 0, foot.X, foot.Y, foot.Z, 1);
    }

    static Mesh Kind(Color low, Color high, ReadOnlySpan<Ring> close, ReadOnlySpan<Ring> plain) =>
        Grow(7, Unevenness, low, high, close).WithLowerDetail(OutlinesFrom, Grow(5, Unevenness, low, high, plain));

    /// <summary>A tree's outline from its foot to its tip, turned about its stem. What is open below throws a shadow with a hole.</summary>
    /// <param name="low">Its colour in the shade below, and <paramref name="high"/> in the light above.</param>
    static Mesh Grow(int sides, float uneven, Color low, Color high, params ReadOnlySpan<Ring> outline)
    {
        float top = outline[^1].Height;
        Shape shape = new Shape().Lathe(sides, Leaves, outline);
        if (outline[0].Height is > 1 and < 3)
            shape.Lathe(default, 3, stem, (-0.5f, HalfStemWidth), (outline[0].Height + 0.3f, HalfStemWidth));
        return shape.Mesh();

        SurfacePoint Leaves(Vector3 place, Vector3 outwards)
        {
            float part = place.Y / top;
            float wide = 1 + uneven * Noise.Waves(place.X, place.Z + place.Y, 2.5f);
            return new(place * new Vector3(wide, 1, wide), Vector3.Normalize(outwards with { Y = 2.4f * part - 1.2f }), Color.Lerp(low, high, part));
        }
    }
}
