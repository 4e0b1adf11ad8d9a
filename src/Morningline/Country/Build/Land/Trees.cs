using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The kinds of trees, each a mesh that stands in many places. Their heights are those of grown ones.</summary>
static class Trees
{
    /// <summary>Half of a stem's width. It is flat, as nobody comes near.</summary>
    const float Stem = 0.22f;

    static readonly Color stem = Color.Rgb(98, 84, 70);

    public static readonly Mesh Cedar = Grow(5, Color.Rgb(60, 86, 62), Color.Rgb(98, 126, 82), (2, 0.6f), (1.5f, 3.6f), (0, 11));
    public static readonly Mesh Oak = Grow(5, Color.Rgb(64, 86, 54), Color.Rgb(134, 158, 88), (1.7f, 1.7f), (2.9f, 3.4f), (2.2f, 5.9f), (0, 7.2f));
    public static readonly Mesh Beech = Grow(5, Color.Rgb(72, 96, 58), Color.Rgb(150, 168, 98), (1.4f, 1.5f), (2.4f, 3.2f), (2, 5.6f), (0, 7.4f));
    public static readonly Mesh Bamboo = Grow(5, Color.Rgb(104, 124, 66), Color.Rgb(166, 182, 104), (1.2f, 0), (1.8f, 6), (0.1f, 9.4f));

    /// <summary>What one sees of a leafy tree above its neighbours.</summary>
    public static readonly Mesh Crown = Grow(4, Color.Rgb(76, 100, 58), Color.Rgb(144, 164, 94), (3.2f, 4), (2.5f, 7.6f), (0, 9.4f));

    /// <summary>Any of them, seen from so far that four sides are enough.</summary>
    public static readonly Mesh Distant = Grow(4, Color.Rgb(72, 98, 62), Color.Rgb(120, 146, 88), (3, 0), (0, 8));

    /// <summary>A tree's outline from its foot to its tip, turned about its stem.</summary>
    /// <param name="low">Its colour in the shade below, and <paramref name="high"/> in the light above.</param>
    static Mesh Grow(int sides, Color low, Color high, params (float Radius, float Height)[] outline)
    {
        Shape shape = new();
        for (int side = 0; side < sides; side++)
            for (int ring = 1; ring < outline.Length; ring++)
                shape.Quad(At(side + 1, ring - 1), At(side + 1, ring), At(side, ring), At(side, ring - 1));
        if (outline[0].Height is > 1 and < 2)
            shape.Quad(new(-Stem, -0.5f, 0), new(-Stem, 2.2f, 0), new(Stem, 2.2f, 0), new(Stem, -0.5f, 0), stem).Quad(new(Stem, -0.5f, 0), new(Stem, 2.2f, 0), new(-Stem, 2.2f, 0), new(-Stem, -0.5f, 0), stem);
        return shape.Mesh();

        Knot At(int side, int ring)
        {
            (float sin, float cos) = MathF.SinCos(side * MathF.Tau / sides);
            (float radius, float height) = outline[ring];
            float part = height / outline[^1].Height;
            Vector3 normal = Vector3.Normalize(new(sin, 2 * part - 0.6f, cos));
            return new(new(radius * sin, height, radius * cos), normal, Color.Lerp(low, high, part));
        }
    }
}
