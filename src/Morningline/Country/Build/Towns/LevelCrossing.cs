using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A place where a street crosses tracks that lie side by side on the land.</summary>
/// <param name="Skew">How many metres along the tracks the street gets with each metre that it goes to the right.</param>
/// <param name="Place">On the track that leads the others.</param>
/// <param name="Tracks">From left to right.</param>
sealed record LevelCrossing(Street Street, float Skew, ZLocInfo Place, List<Neighbour> Tracks)
{
    /// <summary>From the land up to the rails.</summary>
    const double MostClimb = 2.2;

    /// <summary>From one track up to the next.</summary>
    const float MostRise = 0.3f;

    const double SharedBarriersWithin = 10, Reach = 20;

    const int MostTracks = 4;

    /// <summary>The crossing of a piece of track and those beside it, if there is one and the piece belongs to the track that leads them.</summary>
    public static LevelCrossing? On(Survey survey, in TrackPiece piece)
    {
        if (piece.Structure != Structure.Earthwork || StreetGrid.Crossing(piece) is not var (street, part, way))
            return null;
        ZLocInfo place = piece.PlaceAt(double.Lerp(piece.Begin, piece.End, part));
        List<Neighbour> tracks = survey.Tracks.Bundle(piece, place, SharedBarriersWithin);
        return piece.Track.Leads(tracks) && CanCross(survey, place, tracks, street.IsMain) && (!street.IsMain || MainRoads.LeadOn(survey, street, way))
            ? new(street, SkewOf(street, way, place.ang.y), place, tracks)
            : null;
    }

    /// <summary>Whether cars come past a place beside a line, so that neither a fence nor a post can stand there.</summary>
    public static bool IsAt(Survey survey, in ZLocInfo place)
    {
        const double roomForPost = 1.2;
        if (StreetGrid.ToCrossStreet(place.pos, place.ang.y, beyond: true) > roomForPost)
            return false;
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place.pos))
            if (piece.Distance2(place.pos, out _) < Reach * Reach && On(survey, piece) is not null)
                return true;
        return false;
    }

    /// <summary>Whether a main road can cross all tracks that are in its way at a place.</summary>
    public static bool CanCross(Survey survey, in ZPoint place)
    {
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place))
            if (piece.Structure != Structure.Tunnel && piece.Distance2(place, out _) < Streets.TrackClearance * Streets.TrackClearance
                && piece.PlaceAt(piece.PosOf(place)) is var rails && !CanCross(survey, rails, survey.Tracks.Bundle(piece, rails, SharedBarriersWithin), mainRoad: true))
                return false;
        return true;
    }

    /// <summary>Whether a street can cross a line here: in a town or as a main road, on level ground, where few tracks lie side by side, and none on which trains wait.</summary>
    static bool CanCross(Survey survey, ZLocInfo place, List<Neighbour> tracks, bool mainRoad)
    {
        (double x, double z) = (place.pos.x, place.pos.z);
        Cover cover = survey.Cover.At(x, z).Cover;
        return (cover == Cover.Town || cover == Cover.Field && mainRoad) && Waters.BelowLand(x, z) is null
            && place.pos.y - survey.Ground.Land(x, z) is > 0 and < MostClimb
            && tracks.Count <= MostTracks && tracks.TrueForAll(one =>
                one.Piece.Track.length > Sleepers.ShortestLine && Math.Abs(one.Rise) < MostRise && !survey.Stations.IsAt(one.Piece))
            && LeadsOn(survey, place, tracks[0], -1) && LeadsOn(survey, place, tracks[^1], 1)
            && !tracks.Exists(one => HasSignal(one, place));
    }

    /// <summary>Whether a signal of a track stands among the cars.</summary>
    static bool HasSignal(in Neighbour track, ZLocInfo place) =>
        track.Piece.Track.Route(track.Pos)!.circuitList.FW.SelectMany(circuit => circuit.Signals).Any(signal =>
            signal.liList[0].li is var lamp && ZLocInfo.LevelDist2(lamp, place) < Reach * Reach && StreetGrid.ToCrossStreet(lamp.pos, lamp.ang.y, beyond: true) < 0);

    /// <summary>Whether a street can go on from the last track on one side: no other one is in its way there.</summary>
    static bool LeadsOn(Survey survey, in ZLocInfo place, in Neighbour track, int side)
    {
        const double half = Streets.ShortestBetweenLines / 2;
        return Streets.IsClear(survey, place.Beside(track.Away + side * (half + 1)), half);
    }

    static float SkewOf(Street street, double way, double heading)
    {
        ZPoint along = street.At(way + 5, 0) - street.At(way - 5, 0);
        (double sin, double cos) = Math.SinCos(heading);
        return (float)((along.x * sin + along.z * cos) / (along.x * cos - along.z * sin));
    }
}
