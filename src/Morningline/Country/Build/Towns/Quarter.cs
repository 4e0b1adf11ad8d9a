using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Settles what stands on a block of a town: something large, or a row along each of its long streets.</summary>
static class Quarter
{
    /// <summary>What is large needs level ground.</summary>
    const float MostDropOfLarge = 1.6f;

    /// <summary>Of the largest block, with some room for the street at its corner.</summary>
    const double HalfDiagonal = 38;

    const double IndustrySpacing = 700;

    public static void Fill(Plot plot, in Block block, float density, Seen seen)
    {
        Dice dice = block.Dice;
        if (seen != Seen.Afar && TryBuildOnWhole(plot, block, density, ref dice))
            return;
        bool south = StreetRow.Build(plot, block, north: false, density, seen, ref dice), north = StreetRow.Build(plot, block, north: true, density, seen, ref dice);
        Block same = block;
        if (south || north)
            plot.LaterParts.Add(later => ReplaceRoofs(later, same, density, south, north));
    }

    /// <summary>Builds what roofs have stood in for along one of a block's streets, or along both.</summary>
    static void ReplaceRoofs(Plot plot, in Block block, float density, bool south, bool north)
    {
        Dice dice = block.Dice;
        if (south && north && TryBuildOnWhole(plot, block, density, ref dice))
            return;
        if (south)
            StreetRow.BuildHouses(plot, block, north: false, density, ref dice);
        if (north)
            StreetRow.BuildHouses(plot, block, north: true, density, ref dice);
    }

    /// <summary>On few blocks, something large takes all of the ground.</summary>
    static bool TryBuildOnWhole(Plot plot, in Block block, float density, ref Dice dice)
    {
        ZPoint middle = block.Middle;
        if (!Lot.Fits(plot.Survey, middle, HalfDiagonal) || !Array.TrueForAll(block.Corners, corner => Lot.Fits(plot.Survey, corner, LinesideRow.Reach)))
            return false;
        Lot whole = Lot.Level(plot, middle, block.Direction, (float)(block.Right - block.Left - block.LostTo(block.Far - block.Near)), (float)(block.Far - block.Near));
        bool industrial = density < 0.9f && Noise.Waves(middle.x, middle.z, IndustrySpacing) > 0.35f;
        return whole.Drop < MostDropOfLarge && TryBuildLarge(plot, whole, industrial, ref dice);
    }

    static bool TryBuildLarge(Plot plot, in Lot lot, bool industrial, ref Dice dice)
    {
        switch (dice.Below(200))
        {
            case < 5:
                School.Build(plot, lot, ref dice);
                return true;
            case < 12:
                Grove.Temple(plot, lot, ref dice);
                return true;
            case < 20:
                Grove.Park(plot, lot, ref dice);
                return true;
            case < 23:
                Arcade.Build(plot, lot, ref dice);
                return true;
            case var chance when chance < (industrial ? 150 : 26):
                Factory.Build(plot, lot, ref dice);
                return true;
            default:
                return false;
        }
    }
}
