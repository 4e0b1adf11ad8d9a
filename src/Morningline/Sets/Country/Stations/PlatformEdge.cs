using Morningline.Railway;

namespace Morningline.Sets;

/// <summary>A platform's edge: the stretch of a track that it follows, on the left (-1) or the right (1) as the track is measured.</summary>
readonly record struct PlatformEdge(Line Line, int Side, double Begin, double End)
{
    /// <summary>Ten cars of 21 m, and a little for a driver who stops short or long.</summary>
    const double Length = 214;
    const double Ahead = 3;

    public bool Touches(in TrackPiece piece) => piece.Begin < End && piece.End > Begin;

    /// <summary>The platforms at which the stations' trains open their doors, by track. Marks that share a platform make one.</summary>
    public static ILookup<Line, PlatformEdge> Of(Station[] stations)
    {
        List<PlatformEdge> edges = [];
        foreach (IGrouping<(Line, int), PlatformEdge> side in stations.SelectMany(station => station.stopList).SelectMany(At).GroupBy(edge => (edge.Line, edge.Side)))
            foreach (PlatformEdge edge in side.OrderBy(edge => edge.Begin))
                if (edges.Count > 0 && edges[^1] is var last && (last.Line, last.Side) == side.Key && edge.Begin <= last.End)
                    edges[^1] = last with { End = Math.Max(last.End, edge.End) };
                else
                    edges.Add(edge);
        return edges.ToLookup(edge => edge.Line);
    }

    static IEnumerable<PlatformEdge> At(Stop stop)
    {
        Line line = stop.routePos.route.line;
        double mark = stop.routePos.route.begin + stop.routePos.pos;
        // A mark faces the way that its trains run, and its doors count from there.
        bool forward = Math.Cos(new LineTrailer(new(line, mark)).LI.ang.y - stop.li.ang.y) > 0;
        (double begin, double end) = forward ? (mark + Ahead - Length, mark + Ahead) : (mark - Ahead, mark - Ahead + Length);
        if (stop.door is Door.L or Door.B)
            yield return new(line, forward ? -1 : 1, begin, end);
        if (stop.door is Door.R or Door.B)
            yield return new(line, forward ? 1 : -1, begin, end);
    }
}
