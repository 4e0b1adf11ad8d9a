using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>Builds the towns of a plot: their streets, and what stands along them.</summary>
sealed class TownBuilder : IBuilder
{
    /// <summary>How near a track trains pass a plot, and how near its roofs still rise over others, in squares of the map.</summary>
    const int Passing = 2;
    const int Rising = 8;

    public void Build(Plot plot)
    {
        Seen seen = Look(plot);
        foreach (Block block in StreetGrid.In(plot))
        {
            ZPoint middle = block.Middle;
            Patch patch = plot.Survey.Cover.At(middle.x, middle.z);
            if (patch.Cover != Cover.Town)
                continue;
            if (seen == Seen.Passed)
                Streets.Pave(plot, block);
            Quarter.Fill(plot, block, patch.Density, seen);
        }
        foreach (TrackPiece piece in plot.Pieces())
        {
            LinesideRow.Build(plot, piece, -1);
            LinesideRow.Build(plot, piece, 1);
            LevelCrossing.Build(plot, piece);
        }
    }

    static Seen Look(Plot plot) => HasTrack(plot, Passing) ? Seen.Passed : HasTrack(plot, Rising) ? Seen.Over : Seen.Afar;

    /// <summary>Whether a track lies on the plot, or within so many squares of the map around it.</summary>
    static bool HasTrack(Plot plot, int around)
    {
        const int squares = Plot.Size / TrackMap.Square;
        for (int x = plot.X * squares - around; x < (plot.X + 1) * squares + around; x++)
            for (int z = plot.Z * squares - around; z < (plot.Z + 1) * squares + around; z++)
                if (plot.Survey.Tracks.In(x, z).Count > 0)
                    return true;
        return false;
    }
}
