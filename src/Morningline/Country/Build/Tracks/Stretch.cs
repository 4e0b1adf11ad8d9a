using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>A piece of track as a plot sees it: its two ends, and the gaps to the next tracks there.</summary>
readonly struct Stretch
{
    const float MostGapChange = 0.7f;

    readonly Plot plot;
    readonly bool needsParts;

    public Stretch(Plot plot, in TrackPiece piece)
    {
        (Piece, this.plot) = (piece, plot);
        (From, To) = (plot.Section(piece.From), plot.Section(piece.To));
        Left = GapsAlong(plot.Survey.Tracks, piece, -1, ref needsParts);
        Right = GapsAlong(plot.Survey.Tracks, piece, 1, ref needsParts);
    }

    public TrackPiece Piece { get; init; }

    public TrackSection From { get; init; }

    public TrackSection To { get; init; }

    /// <summary>The light that reaches the track at its two ends.</summary>
    public Exposure LightFrom { get; init; } = Exposure.Open;

    public Exposure LightTo { get; init; } = Exposure.Open;

    public (Gap From, Gap To) Left { get; }

    public (Gap From, Gap To) Right { get; }

    /// <summary>Whether a gap changes so much that the stretch had better be drawn in parts.</summary>
    public bool NeedsParts => needsParts;

    /// <summary>A part of the stretch, for what needs no gaps.</summary>
    public Stretch Part(double begin, double end)
    {
        TrackPiece part = Piece.Part(begin, end);
        return this with { Piece = part, From = plot.Section(part.From), To = plot.Section(part.To) };
    }

    /// <summary>Draws a strip along the track between two edges, beside its middle and above the rails. With the left one first, one sees it from above.</summary>
    public void Strip(Shape shape, Vector2 left, Vector2 right, Color color) => shape.Quad(
        From.At(right.X, right.Y), From.At(left.X, left.Y), To.At(left.X, left.Y), To.At(right.X, right.Y), color, LightFrom, LightTo);

    static (Gap From, Gap To) GapsAlong(TrackMap map, in TrackPiece piece, int side, ref bool needsParts)
    {
        const float nearTrack = 2;
        (Gap from, Gap to) = (map.GapBeside(piece.From, side), map.GapBeside(piece.To, side));
        if (Math.Abs(from.Half - to.Half) < MostGapChange)
            return (from, to);
        needsParts = true;
        if (Math.Min(from.Half, to.Half) > nearTrack)
            return (from, to);
        // Where another track begins, it brings its own wall. On the land, its bed lies on the one that is there.
        return from.Half < to.Half == (piece.Structure != Structure.Earthwork) ? (from, from) : (to, to);
    }
}
