using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Leads from the forecourt of a station in the fields, beside its line, to the main roads on both sides.</summary>
static class StationRoad
{
    /// <summary>From the middle of the track to its edges: it goes on from the forecourt's.</summary>
    const float Begin = 13.4f, End = 17.4f;

    const double FarthestFromPlatform = 350;
    const double LongestPiece = 5;

    /// <summary>Whether it lies beside a piece of track, if no main road comes between.</summary>
    public static bool Lies(Survey survey, in TrackPiece piece, int side) =>
        survey.Stations.ToPlatform(piece.Track, piece.Begin) < FarthestFromPlatform
        && piece.Structure == Structure.Earthwork
        && !survey.Stations.IsAt(piece)
        && survey.Tracks.IsOutermost(piece, side, 2 * LinesideRow.Reach)
        && LinesideRow.IsBuildable(survey, piece.Beside(0.5, side * End), Cover.Field);

    /// <summary>Whether it ends at a main road that comes past a place, or the forecourt itself lies there.</summary>
    public static bool Meets(Survey survey, in ZPoint place)
    {
        const double besideRoad = 8;
        if (!survey.Tracks.IsFree(place, Streets.TrackClearance))
            return false;
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place))
        {
            if (piece.Distance2(place, out _) > LinesideRow.Reach * LinesideRow.Reach)
                continue;
            int side = piece.SideOf(place);
            if (Forecourt.LiesBeside(survey, piece, side))
                return true;
            double pos = piece.PosOf(place);
            if (Lies(survey, piece, side) && (LeadsToPlatform(survey, piece, pos - besideRoad) || LeadsToPlatform(survey, piece, pos + besideRoad)))
                return true;
        }
        return false;
    }

    public static void Pave(Plot plot, in TrackPiece piece, int side)
    {
        foreach (TrackPiece part in piece.Parts(LongestPiece))
            if (LeadsToPlatform(plot.Survey, part, (part.Begin + part.End) / 2))
                plot.Far.Quad(Surface(part, 0, Begin), Surface(part, 1, Begin), Surface(part, 1, End), Surface(part, 0, End), Streets.Asphalt, mirrored: side < 0);

        Vector3 Surface(in TrackPiece part, double along, float away) => Streets.Surface(plot, part.Beside(along, side * away));
    }

    /// <summary>Whether no main road comes between a place beside a track and the nearest platform.</summary>
    static bool LeadsToPlatform(Survey survey, in TrackPiece piece, double pos)
    {
        Track track = piece.Track;
        double toPlatform = survey.Stations.ToPlatform(track, pos);
        double platform = survey.Stations.ToPlatform(track, pos + toPlatform) < 1 ? pos + toPlatform : pos - toPlatform;
        ZLocInfo station = new LineTrailer(new(track, platform)).LI;
        return !StreetGrid.HasMainRoadBetween(piece.PlaceAt(pos).pos, station.pos, station.ang.y);
    }
}
