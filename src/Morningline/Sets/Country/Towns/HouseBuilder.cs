using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>Puts up the houses and trees of a plot, away from the tracks.</summary>
sealed class HouseBuilder : IBuilder
{
    /// <summary>The side of a lot in metres.</summary>
    const int Lot = 25;

    const int Lots = Plot.Size / Lot;

    /// <summary>No house stands within so many metres of a track.</summary>
    const double Free = 32;

    public void Build(Plot plot)
    {
        for (int x = plot.X * Lots; x < (plot.X + 1) * Lots; x++)
            for (int z = plot.Z * Lots; z < (plot.Z + 1) * Lots; z++)
            {
                ZPoint middle = new((x + 0.5) * Lot + TrackMap.Origin, 0, (z + 0.5) * Lot + TrackMap.Origin);
                if (plot.Survey.Tracks.Clear(middle, Free))
                    plot.Far.Settle(x, z, (middle with { y = plot.Survey.Ground.At(middle.x, middle.z) } - plot.Corner).ToVect(false));
            }
    }
}
