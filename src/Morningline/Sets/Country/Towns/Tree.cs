using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Plants the green of the towns.</summary>
static class Tree
{
    static readonly Color[] leaves = [Color.Rgb(104, 134, 86), Color.Rgb(92, 122, 80), Color.Rgb(122, 148, 94), Color.Rgb(84, 114, 78)];
    static readonly Color bark = Color.Rgb(112, 100, 88);

    /// <summary>A clipped bush or a crown, wider in its middle than below and above. From afar one sees its upper half.</summary>
    public static void Bush(Shape upper, Shape lower, in Lot lot, float x, float z, float foot, float height, float half, ref Dice dice)
    {
        Color color = dice.Of(leaves);
        Vector3 top = lot.At(x, foot + height, z), bottom = lot.At(x, foot, z);
        float waist = foot + height * 0.4f;
        Vector3 a = lot.At(x - half, waist, z - half), b = lot.At(x + half, waist, z - half), c = lot.At(x + half, waist, z + half), d = lot.At(x - half, waist, z + half);
        upper.Triangle(a, top, b, color).Triangle(b, top, c, color).Triangle(c, top, d, color).Triangle(d, top, a, color);
        lower.Triangle(bottom, a, b, color).Triangle(bottom, b, c, color).Triangle(bottom, c, d, color).Triangle(bottom, d, a, color);
    }

    public static void Plant(Plot plot, in Lot lot, float x, float z, ref Dice dice)
    {
        float height = dice.Between(5, 10), half = height * dice.Between(0.22f, 0.32f);
        plot.Near.Walls(lot, new(x - 0.15f, -lot.Drop, z - 0.15f), new(x + 0.15f, height * 0.4f, z + 0.15f), bark);
        Bush(plot.Far, plot.Near, lot, x, z, height * 0.2f, height * 0.8f, half, ref dice);
    }
}
