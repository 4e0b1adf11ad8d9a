using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Leads from the forecourt of a station in the fields, beside its line, to the main roads on both sides.</summary>
static class StationRoad
{
    /// <summary>From the middle of the track to its edges: it goes on from the forecourt's.</summary>
    const float Begin = 13.4f, End = 17.4f;

    /// <summary>No main road is farther from a platform.</summary>
    const double Farthest = 350;

    const double Longest = 5;

    /// <summary>Whether it lies beside a piece of track, if no main road comes between.</summary>
    public static bool Lies(Survey survey, in TrackPiece piece, int side) =>
        survey.Stations.ToPlatform(piece.Track, piece.Begin) < Farthest
        && piece.Structure == Structure.Earthwork
        && !survey.Stations.HasPlatform(piece, -1) && !survey.Stations.HasPlatform(piece, 1)
        && survey.Tracks.IsOutermost(piece, side, 2 * LinesideRow.Reach)
        && LinesideRow.IsBuildable(survey, piece.Beside(0.5, side * End), Cover.Field);

    public static void Pave(Plot plot, in TrackPiece piece, int side)
    {
        Track track = piece.Track;
        double way = plot.Survey.Stations.ToPlatform(track, piece.Begin);
        double platform = plot.Survey.Stations.ToPlatform(track, piece.Begin + way) < 1 ? piece.Begin + way : piece.Begin - way;
        ZLocInfo station = new LineTrailer(new(track, platform)).LI;
        foreach (TrackPiece part in piece.Parts(Longest))
            if (!StreetGrid.HasMainRoadBetween(part.Middle, station.pos, station.ang.y))
                plot.Far.Quad(Surface(part, 0, Begin), Surface(part, 1, Begin), Surface(part, 1, End), Surface(part, 0, End), Streets.Asphalt, mirrored: side < 0);

        Vector3 Surface(in TrackPiece part, double along, float away) => Streets.Surface(plot, part.Beside(along, side * away));
    }
}
