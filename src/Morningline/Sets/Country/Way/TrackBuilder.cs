namespace Morningline.Sets;

/// <summary>Lays the tracks of a plot, with all that carries them.</summary>
sealed class TrackBuilder : IBuilder
{
    public void Build(Plot plot)
    {
        foreach (TrackPiece piece in plot.Pieces())
        {
            Stretch stretch = new(plot.Survey.Tracks, piece, plot.Corner);
            Profile profile = piece.Lie == Lie.Bridge ? Profiles.Bridge : Profiles.Land;
            profile.Draw(plot.Far, stretch, -1);
            profile.Draw(plot.Far, stretch, 1);
            Rails.Heads(plot.Far, stretch);
            Rails.Sides(plot.Near, stretch);
            Sleepers.Lay(plot, piece);
            if (piece.Lie == Lie.Bridge)
                Piers.Build(plot, piece);
        }
    }
}
