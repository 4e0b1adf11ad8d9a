using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>Every platform, found by the plots on which it lies and by the tracks along it.</summary>
sealed class StationMap
{
    readonly ILookup<(int X, int Z), (Platform Platform, int Stretch)> plots;
    readonly ILookup<Line, PlatformEdge> edges;

    public StationMap(List<Platform> platforms)
    {
        plots = platforms
            .SelectMany(platform => Enumerable.Range(0, platform.Cuts.Length - 1).Select(stretch => (platform, stretch)))
            .ToLookup(piece => PlotOf(piece.platform.Cuts[piece.stretch].Near));
        edges = platforms.SelectMany(platform => platform.Edges).ToLookup(edge => edge.Line);
    }

    /// <summary>The stretches that a plot has to build.</summary>
    public IEnumerable<(Platform Platform, int Stretch)> On(int x, int z) => plots[(x, z)];

    /// <summary>Whether a platform lies beside a piece of track, on the left (-1) or on the right (1).</summary>
    public bool Beside(in TrackPiece piece, int side)
    {
        foreach (PlatformEdge edge in edges[piece.Track])
            if (edge.Side == side && edge.Touches(piece))
                return true;
        return false;
    }

    /// <summary>Whether a piece of track lies in an underground station's hall, which has its own walls and ceiling.</summary>
    public bool InHall(in TrackPiece piece) => piece.Lie == Lie.Tunnel && (Beside(piece, -1) || Beside(piece, 1));

    static (int X, int Z) PlotOf(in ZPoint place) =>
        ((int)Math.Floor((place.x - TrackMap.Origin) / Plot.Size), (int)Math.Floor((place.z - TrackMap.Origin) / Plot.Size));
}
