using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds what stands alone in the fields: greenhouses of foil over hoops, side by side, and sheds.</summary>
static class Greenhouses
{
    const float HalfWidth = 2.7f, Gap = 0.8f;

    /// <summary>A hoop from its left foot to its top: beside the middle, and how high.</summary>
    static readonly Vector2[] hoop = [new(HalfWidth, 0), new(HalfWidth - 0.1f, 1.3f), new(1.6f, 2.5f), new(0, 2.9f)];

    static readonly Color foil = Color.Rgb(214, 222, 220);
    static readonly Color door = Color.Rgb(176, 190, 190);
    static readonly Color earth = Color.Rgb(160, 146, 118);
    static readonly Color tin = Color.Rgb(150, 124, 104);
    static readonly Color boards = Color.Rgb(128, 110, 92);

    public static void Build(Plot plot, in Lot lot)
    {
        Yard(plot, lot);
        float spacing = 2 * HalfWidth + Gap;
        for (float x = HalfWidth + 0.5f - lot.Width / 2; x + HalfWidth < lot.Width / 2; x += spacing)
            Greenhouse(plot.Far, lot.Part(x, 0, 2 * HalfWidth, lot.Depth - 2));
    }

    public static void Shed(Plot plot, in Lot lot)
    {
        Yard(plot, lot);
        plot.Far.Walls(lot, new(-2.2f, 0, -1.6f), new(2.2f, 2.3f, 1.6f), boards).Gable(lot, 5, 3.8f, 2.3f, 0.9f, tin, boards);
    }

    static void Yard(Plot plot, in Lot lot) =>
        plot.Far.Box(lot, new(-lot.Width / 2, -lot.Drop - 0.3f, -lot.Depth / 2), new(lot.Width / 2, 0.06f, lot.Depth / 2), earth);

    static void Greenhouse(Shape shape, in Lot house)
    {
        float half = house.Depth / 2;
        for (int i = 1; i < hoop.Length; i++)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                (Vector2 low, Vector2 high) = (hoop[i - 1], hoop[i]);
                shape.Quad(At(house, low, -half), At(house, low, half), At(house, high, half), At(house, high, -half), foil, mirrored: side > 0);
                shape.Quad(At(house, low, -half), At(house, high, -half), At(house, high with { X = 0 }, -half), At(house, low with { X = 0 }, -half), door, mirrored: side > 0);
                shape.Quad(At(house, low, half), At(house, high, half), At(house, high with { X = 0 }, half), At(house, low with { X = 0 }, half), door, mirrored: side < 0);

                Vector3 At(in Lot house, Vector2 edge, float z) => house.At(side * edge.X, edge.Y, z);
            }
    }
}
