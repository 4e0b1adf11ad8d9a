using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>A piece of track as a plot sees it: its two ends, and the gaps to the next tracks there.</summary>
readonly struct Stretch
{
    readonly ZPoint corner;

    public Stretch(TrackMap map, in TrackPiece piece, ZPoint corner)
    {
        (Piece, this.corner) = (piece, corner);
        (From, To) = (piece.At(piece.Begin, corner), piece.At(piece.End, corner));
        Left = (Between(map, piece.From, -1), Between(map, piece.To, -1));
        Right = (Between(map, piece.From, 1), Between(map, piece.To, 1));
    }

    public TrackPiece Piece { get; init; }

    public TrackSection From { get; init; }

    public TrackSection To { get; init; }

    /// <summary>The light that reaches the track at its two ends.</summary>
    public Exposure LightFrom { get; init; } = Exposure.Open;

    public Exposure LightTo { get; init; } = Exposure.Open;

    public (Gap From, Gap To) Left { get; }

    public (Gap From, Gap To) Right { get; }

    /// <summary>A part of the stretch, for what needs no gaps.</summary>
    public Stretch Part(double begin, double end)
    {
        TrackPiece part = Piece.Part(begin, end);
        return this with { Piece = part, From = part.At(begin, corner), To = part.At(end, corner) };
    }

    static Gap Between(TrackMap map, in ZLocInfo place, int side)
    {
        double away = map.Next(place, side, 2 * Gap.Widest, out _, out ZPoint next);
        return away < 2 * Gap.Widest ? new((float)away / 2, (float)(next.y - place.pos.y) / 2) : Gap.None;
    }
}
