/*
 * Puts one long walled block with a gable roof on a lot, for rows seen from further off, and
 * lights it from the same dice.
 */
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Builds houses that no train passes: several below one roof.</summary>
static class RoofRow
{
    public static void Build(Plot plot, in Lot lot, Color tile, ref Dice dice)
    {
        (float width, float depth, float eaves) = (lot.Width - 1.5f, lot.Depth - dice.Between(5, 7), dice.Between(5, 7));
        Color wall = dice.Of(House.Walls);
        Shape far = plot.Far;
        far.Walls(lot, new(-width / 2, -lot.Drop - 0.3f, -depth / 2), new(width / 2, eaves, depth / 2), wall);
        far.Gable(lot, width, depth, eaves, depth * 0.25f, tile, wall);
        // The lights get the size of the building, which is smaller than its lot.
        far.Lights(lot with { Width = width, Depth = depth }, 1, eaves - 2.2f, ref dice);
    }
}
