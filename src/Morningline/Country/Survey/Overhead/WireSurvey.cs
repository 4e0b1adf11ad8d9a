using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Plans the overhead line: the longest tracks set up the portals, and those beside them hang their wires there too.</summary>
sealed class WireSurvey
{
    /// <summary>The longest spans in metres, outside and in tunnels, and the shortest, however sharp the curve.</summary>
    const double Longest = 48;
    const double Underground = 24;

    const double Shortest = 12;

    /// <summary>The last portal stands so far before the end of a track.</summary>
    const double AtEnd = 1;

    /// <summary>So far a wire, which is straight, may leave the middle of a curve.</summary>
    const double Aside = 0.35;

    /// <summary>On straight track it runs to and fro by so much, so that it wears the pantographs evenly.</summary>
    const double Zigzag = 0.18;

    /// <summary>One portal holds the wires of tracks that are no farther apart: also over a platform.</summary>
    const double Reach = 13;

    /// <summary>So far beside the outermost tracks stand its masts.</summary>
    const double Masts = 3.25;

    readonly TrackMap tracks;
    readonly Dictionary<Track, SortedSet<double>> held = [];
    readonly List<Portal> portals = [];
    readonly List<WireSpan> spans = [];

    WireSurvey(TrackPiece[][] ways, TrackMap tracks)
    {
        this.tracks = tracks;
        foreach (TrackPiece[] way in ways)
            held[way[0].Track] = [];
        foreach (TrackPiece[] way in ways.OrderByDescending(way => way[0].Track.length).ThenBy(way => way[0].Track.name, StringComparer.Ordinal))
            SetUp(way);
        foreach (TrackPiece[] way in ways)
            Hang(way);
    }

    public static WireMap Of(TrackPiece[][] ways, TrackMap tracks)
    {
        WireSurvey survey = new(ways, tracks);
        return new(survey.portals, survey.spans);
    }

    /// <summary>Sets up portals wherever other tracks' portals leave too long a span, and where the track ends.</summary>
    void SetUp(TrackPiece[] way)
    {
        SortedSet<double> own = held[way[0].Track];
        WayWalker walker = new(way);
        double end = way[^1].End;
        if (tracks.Ends(way[0].Track, way[0].From.pos) && own.GetViewBetween(0, Shortest).Count == 0)
            Put(AtEnd);
        for (double pos = 0; pos < end - Shortest;)
        {
            double span = Span(walker, pos);
            SortedSet<double> near = own.GetViewBetween(pos + AtEnd + 0.1, pos + 1.25 * span);
            pos = near.Count > 0 ? near.Max : BeforeStreet(walker, pos + span, pos + Shortest / 2);
            if (near.Count == 0 && pos < end - Shortest)
                Put(pos);
        }
        if (tracks.Ends(way[0].Track, way[^1].To.pos) && own.GetViewBetween(end - Shortest, end).Count == 0)
            Put(end - AtEnd);

        void Put(double pos)
        {
            ZLocInfo place = walker.At(pos);
            List<Neighbour> bundle = Free(tracks.Bundle(walker.Piece, place, Reach), way[0].Track);
            portals.Add(new(place, walker.Piece.Structure, bundle));
            own.Add(pos);
            foreach (Neighbour track in bundle)
                if (track.Piece.Track != way[0].Track)
                    held[track.Piece.Track].Add(track.Pos);
        }
    }

    /// <summary>The last place up to one at which no mast stands in a street that may cross the line.</summary>
    double BeforeStreet(WayWalker walker, double pos, double least)
    {
        while (pos > least && IsOnStreet(walker.At(pos)))
            pos--;
        return pos;

        bool IsOnStreet(ZLocInfo place)
        {
            if (walker.Piece.Structure != Structure.Earthwork)
                return false;
            List<Neighbour> bundle = tracks.Bundle(walker.Piece, place, Reach);
            return Crosses(bundle[0].Away - Masts) || Crosses(bundle[^1].Away + Masts);

            bool Crosses(double right) => StreetGrid.ToCrossStreet(place.Beside(right), place.ang.y, beyond: true) < 0.5;
        }
    }

    /// <summary>Those of the tracks side by side, from one outwards, that no other portal holds nearby: no two cross.</summary>
    List<Neighbour> Free(List<Neighbour> bundle, Track track)
    {
        int own = bundle.FindIndex(one => one.Piece.Track == track);
        int first = bundle.FindLastIndex(own, own + 1, IsHeld) + 1, last = bundle.FindIndex(own, IsHeld);
        return bundle[first..(last < 0 ? bundle.Count : last)];

        bool IsHeld(Neighbour one) => one.Piece.Track != track && held[one.Piece.Track].GetViewBetween(one.Pos - Shortest, one.Pos + Shortest).Count > 0;
    }

    /// <summary>How long a span may be from a place on.</summary>
    static double Span(WayWalker walker, double pos)
    {
        double heading = walker.At(pos).ang.y;
        double span = walker.Piece.Structure == Structure.Tunnel ? Underground : Longest;
        while (span > Shortest && span * Math.Abs(ZVCoordinateUtil.AngSubtract(walker.At(pos + span).ang.y, heading)) / 8 > Aside)
            span *= 0.8;
        return span;
    }

    /// <summary>Hangs up a track's wire. Where the track leaves another, so does the wire.</summary>
    void Hang(TrackPiece[] way)
    {
        double end = way[^1].End;
        (bool begins, bool ends) = (!tracks.Ends(way[0].Track, way[0].From.pos), !tracks.Ends(way[0].Track, way[^1].To.pos));
        List<double> holds = [.. held[way[0].Track].Where(pos => pos >= AtEnd && pos <= end - AtEnd)];
        if (begins)
            holds.Insert(0, 0);
        if (ends)
            holds.Add(end);
        WayWalker walker = new(way);
        ZPoint from = default;
        for (int i = 0; i < holds.Count; i++)
        {
            ZLocInfo place = walker.At(holds[i]);
            double before = walker.At(holds[Math.Max(i - 1, 0)]).ang.y, after = walker.At(holds[Math.Min(i + 1, holds.Count - 1)]).ang.y;
            // In a curve the ends of the wire lie outside, so that its middle lies inside.
            double bend = ZVCoordinateUtil.AngSubtract(after, before) * (holds[Math.Min(i + 1, holds.Count - 1)] - holds[Math.Max(i - 1, 0)]) / 64;
            double aside = i == 0 || i == holds.Count - 1 ? 0 : Math.Clamp(-bend, -Aside / 2, Aside / 2) + (i % 2 == 0 ? Zigzag : -Zigzag) * Math.Max(0, 1 - Math.Abs(bend) * 8);
            ZPoint to = place.Beside(aside) + new ZPoint(0, WireSpan.Height, 0);
            if (i > 0)
                spans.Add(new(from, to, walker.Piece.Structure, begins && i == 1, ends && i == holds.Count - 1));
            from = to;
        }
    }
}
