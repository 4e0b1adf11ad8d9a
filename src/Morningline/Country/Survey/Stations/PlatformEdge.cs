using Morningline.Railway;

namespace Morningline.Country;

/// <summary>A platform's edge: the stretch of a track that it follows, on the left (-1) or the right (1) as the track is measured.</summary>
/// <param name="Direction">Which way its trains run: 1 as the track is measured, -1 the other way, 0 if some do either.</param>
readonly record struct PlatformEdge(Station Station, Line Line, int Side, double Begin, double End, int Direction)
{
    /// <summary>With its part of the gap to the next.</summary>
    const double CarLength = 20.75;

    /// <summary>Where a station doesn't say how long its trains are.</summary>
    const int UsualCars = 6;

    /// <summary>A little for a driver who stops short or long.</summary>
    const double SpareMetres = 8;

    /// <summary>Where less is left of a track, its platform goes on to the end.</summary>
    const double LeastTrackBeyond = 25;

    public bool Touches(in TrackPiece piece) => piece.Track == Line && piece.Begin < End && piece.End > Begin;

    /// <summary>The edges at which the stations' trains open their doors, as long as the longest of these. Marks that share an edge make one.</summary>
    public static List<PlatformEdge> Of(Station[] stations)
    {
        List<PlatformEdge> edges = [];
        foreach (IGrouping<(Line, int), PlatformEdge> side in stations.Where(station => station.type != StationType.Storage).SelectMany(At).GroupBy(edge => (edge.Line, edge.Side)))
            foreach (PlatformEdge edge in side.OrderBy(edge => edge.Begin))
                if (edges.Count > 0 && edges[^1] is var last && (last.Line, last.Side) == side.Key && edge.Begin <= last.End)
                    edges[^1] = last with { End = Math.Max(last.End, edge.End), Direction = last.Direction == edge.Direction ? edge.Direction : 0 };
                else
                    edges.Add(edge);
        return edges;
    }

    static IEnumerable<PlatformEdge> At(Station station)
    {
        int longest = station.stopList.SelectMany(stop => stop.carNum ?? []).DefaultIfEmpty(UsualCars).Max();
        return station.stopList.SelectMany(stop => At(stop, (stop.carNum?.Max() ?? longest) * CarLength));
    }

    static IEnumerable<PlatformEdge> At(Stop stop, double length)
    {
        Line line = stop.routePos.route.line;
        double mark = stop.routePos.route.begin + stop.routePos.pos;
        // A mark faces the way that its trains run, and its doors count from there.
        bool forward = Math.Cos(new LineTrailer(new(line, mark)).LI.ang.y - stop.li.ang.y) > 0;
        (double begin, double end) = forward ? (mark - length - SpareMetres, mark + SpareMetres) : (mark - SpareMetres, mark + length + SpareMetres);
        begin = begin < LeastTrackBeyond ? 0 : begin;
        end = end > line.length - LeastTrackBeyond ? line.length : end;
        int runs = forward ? 1 : -1;
        if (stop.door is Door.L or Door.B)
            yield return new(stop.station, line, -runs, begin, end, runs);
        if (stop.door is Door.R or Door.B)
            yield return new(stop.station, line, runs, begin, end, runs);
    }
}
