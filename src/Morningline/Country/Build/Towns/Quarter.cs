using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Settles what stands on a block of a town: something large, or a row along each of its long streets.</summary>
static class Quarter
{
    /// <summary>The large need level ground, in metres from the highest corner to the lowest.</summary>
    const float Level = 1.6f;

    /// <summary>From the middle of the largest block to its corner, and some room for the street there. Its corners keep clear of the row of houses beside a line.</summary>
    const double Half = 38;

    /// <summary>Where many work, there are factories; such places are so large, in metres.</summary>
    const double Works = 700;

    public static void Fill(Plot plot, in Block block, float density, Seen seen)
    {
        Dice dice = block.Dice;
        if (seen != Seen.Afar && IsTaken(plot, block, density, ref dice))
            return;
        bool south = StreetRow.Build(plot, block, north: false, density, seen, ref dice), north = StreetRow.Build(plot, block, north: true, density, seen, ref dice);
        Block same = block;
        if (south || north)
            plot.Rest.Add(later => Replace(later, same, density, south, north));
    }

    /// <summary>Builds what roofs have stood in for along one of a block's streets, or along both.</summary>
    static void Replace(Plot plot, in Block block, float density, bool south, bool north)
    {
        Dice dice = block.Dice;
        if (south && north && IsTaken(plot, block, density, ref dice))
            return;
        if (south)
            StreetRow.BuildHouses(plot, block, north: false, density, ref dice);
        if (north)
            StreetRow.BuildHouses(plot, block, north: true, density, ref dice);
    }

    /// <summary>On few blocks, something takes all of the ground.</summary>
    static bool IsTaken(Plot plot, in Block block, float density, ref Dice dice)
    {
        ZPoint middle = block.Middle;
        if (!Lot.Fits(plot.Survey, middle, Half) || !Array.TrueForAll(block.Corners, corner => Lot.Fits(plot.Survey, corner, LinesideRow.Reach)))
            return false;
        Lot whole = Lot.Level(plot, middle, block.Direction, (float)(block.Right - block.Left), (float)(block.Far - block.Near));
        bool works = density < 0.9f && Noise.At(middle.x, middle.z, Works) > 0.35f;
        return whole.Drop < Level && Large(plot, whole, works, ref dice);
    }

    static bool Large(Plot plot, in Lot lot, bool works, ref Dice dice)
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
            case var chance when chance < (works ? 150 : 26):
                Factory.Build(plot, lot, ref dice);
                return true;
            default:
                return false;
        }
    }
}
