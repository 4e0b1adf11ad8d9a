/*
 * Fills a block with buildings that follow from its dice, the town's density and how passengers
 * see it. The first Fill offers the whole block to Large, if it is near enough, clear of tracks
 * and fairly level. If nothing large is built, the second Fill runs for the near and then the far
 * half, where Choose picks one kind for the row and Build puts it up lot by lot. One dice goes
 * through all of this by reference, so an added or moved roll changes all that comes after it.
 */
using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Settles what stands on a block of a town: something large, or a row along each of its long streets.</summary>
static class Quarter
{
    /// <summary>
    /// The kind holds for a whole row: it sets how wide the lots are and which builder gets them.
    /// </summary>
    enum Row
    {
        Houses,
        NarrowHouses,
        Shops,
        Flats,
        Offices,

        /// <summary>What no train passes: several houses below one roof.</summary>
        Roofs,
    }

    /// <summary>The large need level ground, in metres from the highest corner to the lowest.</summary>
    const float Level = 1.6f;

    /// <summary>On a steeper slope, a lot needs a wall below it.</summary>
    const float Step = 0.5f;

    static readonly Color stone = Color.Rgb(170, 164, 154);
    static readonly Color garden = Color.Rgb(150, 164, 126);

    /// <summary>From the middle of the largest block to its corner, and some room for the street there.</summary>
    const double Half = 38;

    public static void Fill(Plot plot, in Block block, float density, Seen seen)
    {
        Dice dice = block.Dice;
        ZPoint middle = block.Middle;
        if (seen != Seen.Afar && Lot.Fits(plot.Survey, middle, Half))
        {
            Lot whole = Lot.Level(plot, middle, block.Direction, (float)(block.Right - block.Left), (float)(block.Far - block.Near));
            // The slope is tested first, so a steep block goes on to its rows without spending the
            // roll in Large.
            if (whole.Drop < Level && Large(plot, whole, works: density < 0.9f && Noise.At(middle.x, middle.z, 700) > 0.35f, ref dice))
                return;
        }
        Fill(plot, block, back: false, density, seen, ref dice);
        Fill(plot, block, back: true, density, seen, ref dice);
    }

    /// <summary>Puts up something that takes the whole block, in one of a few.</summary>
    /// <param name="works">Whether many work here.</param>
    static bool Large(Plot plot, in Lot lot, bool works, ref Dice dice)
    {
        // A single roll is compared with rising limits, so each chance is the gap between two of
        // them. Factories get 0.115 to 0.75 where many work, about 63 blocks in 100, but elsewhere
        // only 0.115 to 0.13.
        float chance = dice.Part();
        if (chance < 0.025f)
            School.Build(plot, lot, ref dice);
        else if (chance < 0.06f)
            Grove.Temple(plot, lot, ref dice);
        else if (chance < 0.1f)
            Grove.Park(plot, lot, ref dice);
        else if (chance < 0.115f)
            Arcade.Build(plot, lot, ref dice);
        else if (chance < (works ? 0.75f : 0.13f))
            Factory.Build(plot, lot, ref dice);
        else
            return false;
        // The caller must then leave out the rows, or they would stand in the same place.
        return true;
    }

    static void Fill(Plot plot, in Block block, bool back, float density, Seen seen, ref Dice dice)
    {
        // Each half asks about its own long street, so a block can have shops on one side and
        // houses on the other.
        Row row = Choose((back ? block.North : block.South).IsMain, density, seen, ref dice);
        (float least, float most) = row switch
        {
            Row.Houses => (8.5f, 13),
            Row.NarrowHouses => (NarrowHouse.Frontage, NarrowHouse.Frontage + 0.4f),
            Row.Shops => (7, 12),
            Row.Flats => (26, 50),
            Row.Offices => (14, 26),
            _ => seen == Seen.Over ? (18, 32) : (30, 60),
        };
        // In new rows all roofs are alike.
        Color? common = dice.Chance(0.3f) ? dice.Of(House.Tiles) : null;
        double half = (block.Far - block.Near) / 2;
        // The middle of the half: in a block from 0 to 30, 7.5 or 22.5.
        double across = back ? block.Far - half / 2 : block.Near + half / 2;
        // Ends when no more than 80 percent of the least width is left: for houses, 6.8 m or less
        // stay empty.
        for (double left = block.Left, width; left + least * 0.8 < block.Right; left += width)
        {
            width = Math.Min(dice.Between(least, most), block.Right - left);
            double along = left + width / 2;
            ZPoint middle = StreetGrid.Place(along, across);
            // A lot too near a track leaves a gap, as the loop still moves on by its width. A lot
            // 10 m wide needs 28 m.
            if (!Lot.Fits(plot.Survey, middle, LinesideRow.Reach + width / 2))
                continue;
            Vector3 right = StreetGrid.Direction(along);
            // Turned round, the far row faces the street behind the block.
            Lot lot = Lot.Level(plot, middle, back ? -right : right, (float)width, (float)half);
            Build(plot, lot, row, density, seen, common ?? dice.Of(House.Tiles), ref dice);
        }
    }

    static Row Choose(bool mainRoad, float density, Seen seen, ref Dice dice)
    {
        // Each roll happens only if those before it failed. With a density of 0.9, a main road
        // gets offices at 40 percent, then flats at 40 percent of the rest; a side street has 10
        // and 14.
        if (dice.Chance((density - 0.8f) * (mainRoad ? 4 : 1)))
            return Row.Offices;
        if (dice.Chance((density - 0.5f) * (mainRoad ? 1 : 0.35f)))
            return Row.Flats;
        if (seen != Seen.Passed)
            return Row.Roofs;
        if (mainRoad && dice.Chance(density))
            return Row.Shops;
        return dice.Chance((density - 0.5f) * 0.8f) ? Row.NarrowHouses : Row.Houses;
    }

    static void Build(Plot plot, in Lot lot, Row row, float density, Seen seen, Color tile, ref Dice dice)
    {
        // Raises the lot to its highest corner on a stone base, only where trains pass closely
        // enough to show it.
        if (seen == Seen.Passed && lot.Drop > Step)
            plot.Far.Block(lot, new(-lot.Width / 2, -lot.Drop - 0.3f, -lot.Depth / 2), new(lot.Width / 2, 0, lot.Depth / 2), stone, garden);
        switch (row)
        {
            // Must come before the plain case, which would otherwise take these lots too.
            case Row.Houses when dice.Chance(0.05f):
                Parking.Build(plot, lot, ref dice);
                break;
            case Row.Houses:
                House.Build(plot, lot, tile, close: false, ref dice);
                break;
            case Row.NarrowHouses:
                NarrowHouse.Build(plot, lot, tile, ref dice);
                break;
            case Row.Shops:
                Shop.Build(plot, lot, close: false, ref dice);
                break;
            case Row.Flats:
                Flats.Build(plot, lot, 3 + dice.Below((int)(density * 8)), seen, ref dice);
                break;
            case Row.Offices:
                // The range of the roll grows by one for each 0.025 of density above 0.8.
                Office.Build(plot, lot, 4 + dice.Below(4 + (int)((density - 0.8f) * 40)), ref dice);
                break;
            default:
                RoofRow.Build(plot, lot, tile, ref dice);
                break;
        }
    }
}
