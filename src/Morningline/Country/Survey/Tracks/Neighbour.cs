namespace Morningline.Country;

/// <summary>Where one meets a track as one goes straight to the right of another, or to the left with negative metres: the piece, the place on its track, and how much higher its rails are.</summary>
readonly record struct Neighbour(TrackPiece Piece, double Pos, float Away, float Rise)
{
    /// <summary>Between tracks side by side.</summary>
    const float MostRise = 1;

    /// <summary>Of the angle between them.</summary>
    const double LeastCosine = 0.94;

    /// <summary>Whether the track runs beside the other one.</summary>
    /// <param name="heading">The other one's.</param>
    public bool Accompanies(double heading) => Math.Abs(Rise) < MostRise && Math.Abs(Math.Cos(Piece.From.ang.y - heading)) > LeastCosine;
}
