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
        const int squares = Plot.Size / TrackMap.Square;
        TrackMap tracks = plot.Survey.Tracks;
        (int X, int Z) first = (plot.X * squares, plot.Z * squares);
        bool rises = HasTrack(tracks, first, (first.X + squares - 1, first.Z + squares - 1), Rising);
        foreach (Block block in StreetGrid.In(plot))
        {
            ZPoint middle = block.Middle;
            Patch patch = plot.Survey.Cover.At(middle.x, middle.z);
            if (patch.Cover != Cover.Town)
                continue;
            (int X, int Z) square = TrackMap.SquareOf(middle);
            Seen seen = !rises ? Seen.Afar : HasTrack(tracks, square, square, Passing) ? Seen.Passed : Seen.Over;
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

    /// <summary>Whether a track lies on the squares of the map between two, or within some more around them.</summary>
    static bool HasTrack(TrackMap tracks, (int X, int Z) from, (int X, int Z) to, int around)
    {
        for (int x = from.X - around; x <= to.X + around; x++)
            for (int z = from.Z - around; z <= to.Z + around; z++)
                if (tracks.In(x, z).Count > 0)
                    return true;
        return false;
    }
}
