using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The masts that hold the wire, each beside its track where no other track is in the way.</summary>
static class TrackMast
{
    const double Spacing = 45;
    const float Away = 2.9f;

    /// <summary>What a mast needs between its track and the next one.</summary>
    const double Needs = Away + 2;

    static readonly Color steel = Color.Rgb(112, 128, 142);

    /// <summary>Puts up the mast that belongs to a piece of track, if one does.</summary>
    /// <param name="left">Whether it may stand on the left; <paramref name="right"/> likewise.</param>
    public static void Mast(this Shape shape, TrackMap map, in TrackPiece piece, ZPoint corner, bool left, bool right)
    {
        double pos = Math.Ceiling(piece.Begin / Spacing) * Spacing;
        if (pos >= piece.End)
            return;
        left = left && map.Room(piece.From, -1, Needs) == Needs;
        if (!left && !(right && map.Room(piece.From, 1, Needs) == Needs))
            return;
        TrackSection at = piece.At(pos, corner);
        float x = left ? -Away : Away;
        shape.Block(at, new(x - 0.13f, -2, -0.13f), new(x + 0.13f, 6.4f, 0.13f), steel);
        shape.Block(at, new(Math.Min(x, 0), 6.1f, -0.05f), new(Math.Max(x, 0), 6.2f, 0.05f), steel);
        shape.Block(at, new(-0.03f, TrackShape.WireHeight, -0.03f), new(0.03f, 6.1f, 0.03f), steel);
    }
}
