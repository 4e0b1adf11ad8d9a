using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the houses that stand side by side along one of a block's long streets.</summary>
static class StreetRow
{
    enum Kind
    {
        Houses,
        NarrowHouses,
        Shops,
        Flats,
        Offices,

        /// <summary>What stands in for the first three where no train passes: several houses below one roof.</summary>
        Roofs,
    }

    const double LeastHouseDepth = 10;
    const float MostDropWithoutWall = 0.5f;
    const float ParkingShare = 0.05f;

    /// <summary>Houses that were built together have the same roofs.</summary>
    const float AlikeRoofsShare = 0.3f;

    static readonly Color stone = Color.Rgb(170, 164, 154);
    static readonly Color garden = Color.Rgb(150, 164, 126);

    /// <param name="north">Along which of its two long streets.</param>
    /// <returns>Whether mere roofs stand in for houses.</returns>
    public static bool Build(Plot plot, in Block block, bool north, float density, Seen seen, ref Dice dice)
    {
        bool mainRoad = IsOnMainRoad(block, north);
        Kind kind = HighKind(mainRoad, density, ref dice) ?? (seen <= Seen.Passed ? LowKind(mainRoad, density, ref dice) : Kind.Roofs);
        BuildLots(plot, block, north, kind, density, seen, ref dice);
        return kind == Kind.Roofs;
    }

    /// <summary>Builds the houses for which roofs have stood in.</summary>
    public static void BuildHouses(Plot plot, in Block block, bool north, float density, ref Dice dice) =>
        BuildLots(plot, block, north, LowKind(IsOnMainRoad(block, north), density, ref dice), density, Seen.Close, ref dice);

    static bool IsOnMainRoad(in Block block, bool north) => (north ? block.North : block.South).IsMain;

    static void BuildLots(Plot plot, in Block block, bool north, Kind kind, float density, Seen seen, ref Dice dice)
    {
        (float least, float most) = Frontage(kind, seen);
        Color? tile = dice.Chance(AlikeRoofsShare) ? dice.Of(House.Tiles) : null;
        double depth = (block.Far - block.Near) / 2;
        double across = north ? block.Far - depth / 2 : block.Near + depth / 2;
        double corner = block.LostTo(depth) / 2, end = block.Right - corner;
        for (double left = block.Left + corner, width; left + least * 0.8 < end; left += width)
        {
            width = Math.Min(dice.Between(least, most), end - left);
            ZPoint middle = StreetGrid.Place(left + width / 2, across);
            if (!Lot.Fits(plot.Survey, middle, LinesideRow.Reach + Math.Max(width, LeastHouseDepth) / 2))
                continue;
            Vector3 right = StreetGrid.Direction(left + width / 2);
            Lot lot = Lot.Level(plot, middle, north ? -right : right, (float)width, (float)depth);
            if (seen <= Seen.Passed && lot.Drop > MostDropWithoutWall)
            {
                plot.Far.Box(lot, new(-lot.Width / 2, -lot.Drop - 0.3f, -lot.Depth / 2), new(lot.Width / 2, 0, lot.Depth / 2), stone, garden);
                lot = lot with { Drop = 0 };
            }
            BuildOnLot(plot, lot, kind, density, seen, tile ?? dice.Of(House.Tiles), ref dice);
        }
    }

    /// <summary>What rises over the houses, if anything.</summary>
    static Kind? HighKind(bool mainRoad, float density, ref Dice dice)
    {
        if (dice.Chance((density - 0.8f) * (mainRoad ? 4 : 1)))
            return Kind.Offices;
        return dice.Chance((density - 0.5f) * (mainRoad ? 1 : 0.35f)) ? Kind.Flats : null;
    }

    static Kind LowKind(bool mainRoad, float density, ref Dice dice)
    {
        if (mainRoad && dice.Chance(density))
            return Kind.Shops;
        return dice.Chance((density - 0.5f) * 0.8f) ? Kind.NarrowHouses : Kind.Houses;
    }

    /// <summary>How long lots are along the street, at least and at most.</summary>
    static (float Least, float Most) Frontage(Kind kind, Seen seen) => kind switch
    {
        Kind.Houses => (8.5f, 13),
        Kind.NarrowHouses => (5.6f, 6),
        Kind.Shops => (7, 12),
        Kind.Flats => (26, 50),
        Kind.Offices => (14, 26),
        _ => seen == Seen.OverOthers ? (18, 32) : (30, 60),
    };

    static void BuildOnLot(Plot plot, in Lot lot, Kind kind, float density, Seen seen, Color tile, ref Dice dice)
    {
        switch (kind)
        {
            case Kind.Houses when dice.Chance(ParkingShare):
                Parking.Build(plot, lot, ref dice);
                break;
            case Kind.Houses:
                House.Build(plot, lot, tile, close: seen == Seen.Close, ref dice);
                break;
            case Kind.NarrowHouses:
                NarrowHouse.Build(plot, lot, tile, close: seen == Seen.Close, ref dice);
                break;
            case Kind.Shops:
                Shop.Build(plot, lot, close: seen == Seen.Close, ref dice);
                break;
            case Kind.Flats:
                Flats.Build(plot, lot, 3 + dice.Below((int)(density * 8)), seen, ref dice);
                break;
            case Kind.Offices:
                Office.Build(plot, lot, 4 + dice.Below(4 + (int)((density - 0.8f) * 40)), ref dice);
                break;
            default:
                RoofRow.Build(plot, lot, tile, ref dice);
                break;
        }
    }
}
