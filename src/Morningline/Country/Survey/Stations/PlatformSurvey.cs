using Morningline.Data;
using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Finds out where the platforms lie: as far as their edges reach, and as wide as the tracks leave them.</summary>
sealed class PlatformSurvey
{
    /// <summary>From one cut to the next.</summary>
    public const int CutLength = 5;

    /// <summary>So far the edge across may reach.</summary>
    const double MostBeyondEnd = 150;

    /// <summary>From the middle of one track to that of the next.</summary>
    const double WidestIsland = 20, NarrowestIsland = 5.2;

    readonly TrackMap tracks;
    readonly Dictionary<Line, TrackPiece[]> ways;
    readonly ILookup<Line, PlatformEdge> edges;
    readonly HashSet<PlatformEdge> served = [];

    PlatformSurvey(Station[] stations, TrackPiece[][] ways, TrackMap tracks)
    {
        this.tracks = tracks;
        this.ways = ways.ToDictionary(way => (Line)way[0].Track);
        edges = PlatformEdge.Of(stations).ToLookup(edge => edge.Line);
    }

    public static List<Platform> Of(Station[] stations, TrackPiece[][] ways, TrackMap tracks)
    {
        PlatformSurvey survey = new(stations, ways, tracks);
        List<Platform> platforms = [];
        // The longer edge of an island is followed, and the other one is then served too.
        foreach (PlatformEdge edge in survey.edges.SelectMany(edges => edges).OrderByDescending(edge => edge.End - edge.Begin))
        {
            int before = platforms.Count;
            if (!survey.served.Add(edge))
                continue;
            survey.FollowEdge(edge, platforms);
            if (platforms.Count == before && Array.Exists(StationSigns.Line, row => row.Station == edge.Station.name))
                throw new RowException($"Station \"{edge.Station.name}\"", "door", $"doors open {(edge.Side * edge.Direction > 0 ? "on the right" : "on the left")} between {edge.Begin:0} and {edge.End:0} m of {edge.Line.name}, where other tracks leave no room for a platform");
        }
        return platforms;
    }

    /// <summary>Where tracks leave no room, one platform ends and another may begin.</summary>
    void FollowEdge(PlatformEdge edge, List<Platform> platforms)
    {
        PlatformDraft draft = new(edge);
        foreach (PlatformSpot spot in Spots(edge))
        {
            bool fits = (spot.Across != null || spot.Pos >= edge.Begin && spot.Pos <= edge.End) && spot.Room > NarrowestIsland && IsFree(spot);
            // Where a track across begins, a wider platform does.
            if (!fits || draft.Spots.Count > 0 && spot.Next != null && draft.Spots[^1].Next == null)
                draft.Finish(platforms);
            if (fits)
                draft.Spots.Add(spot);
        }
        draft.Finish(platforms);
    }

    /// <summary>Whether both edges leave every track its room, also where tracks part.</summary>
    bool IsFree(in PlatformSpot spot)
    {
        ZPoint edge = spot.Place.Beside(PlatformDraft.FloorFromTrack);
        return IsFree(edge) && (spot.Next == null || IsFree(spot.NextMiddle - (edge - spot.Place.pos)));
    }

    bool IsFree(in ZPoint edge)
    {
        const double sameLevel = 4;
        const double enough = 0.95 * PlatformDraft.FloorFromTrack;
        foreach (ref readonly TrackPiece piece in tracks.Around(edge))
            if (piece.Distance2(edge, out double height) < enough * enough && Math.Abs(height - edge.y) < sameLevel)
                return false;
        return true;
    }

    /// <summary>Goes along an edge, and some way beyond, so that the platform is on the right.</summary>
    IEnumerable<PlatformSpot> Spots(PlatformEdge edge)
    {
        TrackPiece[] way = ways[edge.Line];
        double begin = Math.Max(0, edge.Begin - MostBeyondEnd), end = Math.Min(edge.Line.length, edge.End + MostBeyondEnd);
        int at = edge.Side > 0 ? 0 : way.Length - 1;
        int steps = (int)Math.Ceiling((end - begin) / CutLength);
        for (int i = 0; i <= steps; i++)
        {
            double pos = edge.Side > 0 ? double.Lerp(begin, end, (double)i / steps) : double.Lerp(end, begin, (double)i / steps);
            while (pos > way[at].End)
                at++;
            while (pos < way[at].Begin)
                at--;
            ZLocInfo place = way[at].PlaceAt(pos);
            if (edge.Side < 0)
                place.Reverse();
            Neighbour? next = tracks.Next(place, 1, WidestIsland);
            PlatformSpot spot = new(pos, place, way[at].Structure, next?.Away ?? double.PositiveInfinity);
            yield return next is { } track ? WithEdgeAcross(spot, track) : spot;
        }
    }

    /// <summary>Looks for the edge that the next track has on the side from which one sees it.</summary>
    PlatformSpot WithEdgeAcross(PlatformSpot spot, in Neighbour next)
    {
        (TrackPiece piece, double pos) = (next.Piece, next.Pos);
        int side = Math.Cos(piece.From.ang.y - spot.Place.ang.y) > 0 ? -1 : 1;
        spot = spot with { Next = piece.Track, NextMiddle = piece.PlaceAt(pos).pos, NextSide = side, NextPos = pos };
        foreach (PlatformEdge edge in edges[piece.Track])
            if (edge.Side == side && pos >= edge.Begin && pos <= edge.End)
            {
                served.Add(edge);
                return spot with { Across = edge };
            }
        return spot;
    }
}
