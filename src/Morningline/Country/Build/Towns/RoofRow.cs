using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds what stands in for houses that no train passes: several below one roof.</summary>
static class RoofRow
{
    /// <summary>Workshops, stores, and small blocks of flats.</summary>
    const float FlatRoofShare = 0.35f;

    static readonly Color flatRoof = Color.Rgb(166, 170, 172);

    public static void Build(Plot plot, in Lot lot, Color tile, ref Dice dice)
    {
        (float width, float depth, float eaves) = (lot.Width - 1.5f, lot.Depth - dice.Between(4, 7), dice.Between(5, 7));
        Color wall = dice.Of(House.Walls);
        Shape roofs = plot.StandIns;
        Vector3 foot = new(-width / 2, -lot.Drop - 0.3f, -depth / 2), top = new(width / 2, eaves, depth / 2);
        if (dice.Chance(FlatRoofShare))
            roofs.Box(lot, foot, top with { Y = eaves + dice.Between(0, 3.5f) }, wall, flatRoof);
        else
            roofs.Walls(lot, foot, top, wall).Gable(lot, width, depth, eaves, depth * 0.25f, tile, wall);
        roofs.LitWindows(lot with { Width = width, Depth = depth }, 1, eaves - 2.2f, ref dice);
    }
}
