namespace Morningline.Sets;

/// <summary>Builds the platforms of a plot.</summary>
sealed class PlatformBuilder : IBuilder
{
    public void Build(Plot plot)
    {
        foreach (TrackPiece piece in plot.Pieces())
            foreach (PlatformEdge edge in plot.Survey.Platforms[piece.Track])
                if (edge.Touches(piece))
                    plot.Far.Platform(plot.Survey.Tracks, piece, edge, plot.Corner);
    }
}
