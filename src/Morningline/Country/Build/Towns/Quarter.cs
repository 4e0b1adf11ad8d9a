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
        ZPoint middle = block.Middle;
        if (seen != Seen.Afar && Lot.Fits(plot.Survey, middle, Half) && Array.TrueForAll(block.Corners, corner => Lot.Fits(plot.Survey, corner, LinesideRow.Reach)))
        {
            Lot whole = Lot.Level(plot, middle, block.Direction, (float)(block.Right - block.Left), (float)(block.Far - block.Near));
            bool works = density < 0.9f && Noise.At(middle.x, middle.z, Works) > 0.35f;
            if (whole.Drop < Level && Large(plot, whole, works, ref dice))
                return;
        }
        StreetRow.Build(plot, block, north: false, density, seen, ref dice);
        StreetRow.Build(plot, block, north: true, density, seen, ref dice);
    }

    /// <summary>On few blocks, something takes all of the ground.</summary>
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
