namespace Morningline.Sets;

/// <summary>Lays the tracks of a plot, with the masts beside them.</summary>
sealed class TrackBuilder : IBuilder
{
    public void Build(Plot plot)
    {
        Survey survey = plot.Survey;
        foreach (TrackPiece piece in plot.Pieces())
        {
            plot.Far.Track(survey.Tracks, piece, plot.Corner, piece.Middle.y - survey.Ground.Land(piece.Middle.x, piece.Middle.z));
            plot.Near.TrackDetails(piece, plot.Corner);
            plot.Far.Mast(survey.Tracks, piece, plot.Corner, !survey.Stations.Beside(piece, -1), !survey.Stations.Beside(piece, 1));
        }
    }
}
