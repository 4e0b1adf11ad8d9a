using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Plants the green of the towns.</summary>
static class Greenery
{
    static readonly Color[] leaves = [Color.Rgb(104, 134, 86), Color.Rgb(92, 122, 80), Color.Rgb(122, 148, 94), Color.Rgb(84, 114, 78)];

    /// <summary>A clipped bush: wider in its middle than below and above.</summary>
    public static void Bush(Shape shape, in Lot lot, float x, float z, float height, float half, ref Dice dice)
    {
        Color color = dice.Of(leaves);
        float waist = height * 0.4f;
        Vector3 top = lot.At(x, height, z), bottom = lot.At(x, 0, z);
        Vector3 a = lot.At(x - half, waist, z - half), b = lot.At(x + half, waist, z - half), c = lot.At(x + half, waist, z + half), d = lot.At(x - half, waist, z + half);
        shape.Triangle(a, top, b, color).Triangle(b, top, c, color).Triangle(c, top, d, color).Triangle(d, top, a, color);
        shape.Triangle(bottom, a, b, color).Triangle(bottom, b, c, color).Triangle(bottom, c, d, color).Triangle(bottom, d, a, color);
    }

    /// <summary>A tree. From afar one sees every other, in a plainer form.</summary>
    public static void Tree(Plot plot, in Lot lot, float x, float z, ref Dice dice)
    {
        const double crown = 3.4;
        if (!plot.Survey.Bridges.IsFree(plot.ToWorld(lot.At(x, 0, z)), crown))
            return;
        Matrix4x4 place = Matrix4x4.CreateScale(dice.Between(0.6f, 1.1f)) * Matrix4x4.CreateRotationY(dice.Between(0, MathF.Tau));
        place.Translation = lot.At(x, 0, z);
        bool near = dice.Chance(0.5f);
        plot.Stand(near ? Trees.Oak : Trees.Distant, place, near);
    }
}
