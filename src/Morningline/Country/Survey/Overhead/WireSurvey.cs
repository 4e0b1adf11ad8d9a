using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Plans the overhead line: the longest tracks set up the portals, and those beside them hang their wires there too.</summary>
sealed class WireSurvey
{
    public const float LongestSpan = 48;
    const double LongestSpanInTunnel = 24;

    /// <summary>However sharp the curve.</summary>
    const double ShortestSpan = 12;

    /// <summary>At the end of a track.</summary>
    const double PortalFromEnd = 1;

    /// <summary>So far a wire, which is straight, may leave the middle of a curve.</summary>
    const double MostAside = 0.35;

    /// <summary>On straight track it runs to and fro by so much, so that it wears the pantographs evenly.</summary>
    const double Zigzag = 0.18;

    /// <summary>One portal holds the wires of tracks that are no farther apart: also over a platform.</summary>
    const double SharedPortalGap = 13;

    public const float MastFromTrack = 3.25f;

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
            SetUpPortals(way);
        foreach (TrackPiece[] way in ways)
            HangWire(way);
    }

    public static WireMap Of(TrackPiece[][] ways, TrackMap tracks)
    {
        WireSurvey survey = new(ways, tracks);
        return new(survey.portals, survey.spans);
    }

    /// <summary>Sets up portals wherever other tracks' portals leave too long a span, and where the track ends.</summary>
    void SetUpPortals(TrackPiece[] way)
    {
        SortedSet<double> own = held[way[0].Track];
        WayWalker walker = new(way);
        double end = way[^1].End;
        if (tracks.Ends(way[0].Track, way[0].From.pos) && own.GetViewBetween(0, ShortestSpan).Count == 0)
            PutPortal(PortalFromEnd);
        for (double pos = 0; pos < end - ShortestSpan;)
        {
            double span = SpanFrom(walker, pos);
            SortedSet<double> near = own.GetViewBetween(pos + PortalFromEnd + 0.1, pos + 1.25 * span);
            pos = near.Count > 0 ? near.Max : BeforeStreet(walker, pos + span, pos + ShortestSpan / 2);
            if (near.Count == 0 && pos < end - ShortestSpan)
                PutPortal(pos);
        }
        if (tracks.Ends(way[0].Track, way[^1].To.pos) && own.GetViewBetween(end - ShortestSpan, end).Count == 0)
            PutPortal(end - PortalFromEnd);

        void PutPortal(double pos)
        {
            ZLocInfo place = walker.At(pos);
            List<Neighbour> bundle = NotHeldNearby(tracks.Bundle(walker.Piece, place, SharedPortalGap), way[0].Track);
            float highest = bundle.Max(static track => track.Rise);
            portals.Add(new(place with { pos = place.pos + new ZPoint(0, highest, 0) }, walker.Piece.Structure, bundle.ConvertAll(track => track with { Rise = track.Rise - highest })));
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
            List<Neighbour> bundle = tracks.Bundle(walker.Piece, place, SharedPortalGap);
            return Crosses(bundle[0].Away - MastFromTrack) || Crosses(bundle[^1].Away + MastFromTrack);

            bool Crosses(double right) => StreetGrid.ToCrossStreet(place.Beside(right), place.ang.y, beyond: true) < 0.5;
        }
    }

    /// <summary>Those of the tracks side by side, from one outwards, that no other portal holds nearby: no two cross.</summary>
    List<Neighbour> NotHeldNearby(List<Neighbour> bundle, Track track)
    {
        int own = bundle.FindIndex(one => one.Piece.Track == track);
        int first = bundle.FindLastIndex(own, own + 1, IsHeld) + 1, last = bundle.FindIndex(own, IsHeld);
        return bundle[first..(last < 0 ? bundle.Count : last)];

        bool IsHeld(Neighbour one) => one.Piece.Track != track && held[one.Piece.Track].GetViewBetween(one.Pos - ShortestSpan, one.Pos + ShortestSpan).Count > 0;
    }

    /// <summary>How long a span may be from a place on.</summary>
    static double SpanFrom(WayWalker walker, double pos)
    {
        double heading = walker.At(pos).ang.y;
        double span = walker.Piece.Structure == Structure.Tunnel ? LongestSpanInTunnel : LongestSpan;
        while (span > ShortestSpan && span * Math.Abs(ZVCoordinateUtil.AngSubtract(walker.At(pos + span).ang.y, heading)) / 8 > MostAside)
            span *= 0.8;
        return span;
    }

    /// <summary>Hangs up a track's wire. Where the track leaves another, so does the wire.</summary>
    void HangWire(TrackPiece[] way)
    {
        double end = way[^1].End;
        (bool begins, bool ends) = (!tracks.Ends(way[0].Track, way[0].From.pos), !tracks.Ends(way[0].Track, way[^1].To.pos));
        List<double> supports = [.. held[way[0].Track].Where(pos => pos >= PortalFromEnd && pos <= end - PortalFromEnd)];
        if (begins)
            supports.Insert(0, 0);
        if (ends)
            supports.Add(end);
        WayWalker walker = new(way);
        ZPoint from = default;
        for (int i = 0; i < supports.Count; i++)
        {
            ZLocInfo place = walker.At(supports[i]);
            double before = walker.At(supports[Math.Max(i - 1, 0)]).ang.y, after = walker.At(supports[Math.Min(i + 1, supports.Count - 1)]).ang.y;
            // In a curve the ends of the wire lie outside, so that its middle lies inside.
            double bend = ZVCoordinateUtil.AngSubtract(after, before) * (supports[Math.Min(i + 1, supports.Count - 1)] - supports[Math.Max(i - 1, 0)]) / 64;
            double aside = i == 0 || i == supports.Count - 1 ? 0 : Math.Clamp(-bend, -MostAside / 2, MostAside / 2) + (i % 2 == 0 ? Zigzag : -Zigzag) * Math.Max(0, 1 - Math.Abs(bend) * 8);
            ZPoint to = place.Beside(aside) + new ZPoint(0, WireSpan.Height, 0);
            if (i > 0)
                spans.Add(new(from, to, walker.Piece.Structure, begins && i == 1, ends && i == supports.Count - 1));
            from = to;
        }
    }
}
