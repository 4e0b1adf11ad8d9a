namespace Morningline.Sets;

/// <summary>Where one meets a track as one goes straight to the right of another, or to the left with negative metres: the piece, the place on its track, and how much higher its rails are.</summary>
readonly record struct Crossing(TrackPiece Piece, double Pos, float Away, float Rise);
