using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>A piece of track as a plot sees it: its two ends, and the gaps to the next tracks there.</summary>
readonly struct Stretch
{
    public Stretch(TrackMap map, in TrackPiece piece, ZPoint corner)
    {
        Piece = piece;
        (From, To) = (piece.At(piece.Begin, corner), piece.At(piece.End, corner));
        Left = (Between(map, piece.From, -1), Between(map, piece.To, -1));
        Right = (Between(map, piece.From, 1), Between(map, piece.To, 1));
    }

    public TrackPiece Piece { get; }

    public TrackSection From { get; }

    public TrackSection To { get; }

    public (Gap From, Gap To) Left { get; }

    public (Gap From, Gap To) Right { get; }

    static Gap Between(TrackMap map, in ZLocInfo place, int side)
    {
        double away = map.Next(place, side, 2 * Gap.Widest, out _, out ZPoint next);
        return away < 2 * Gap.Widest ? new((float)away / 2, (float)(next.y - place.pos.y) / 2) : Gap.None;
    }
}
