using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Draws what a track is made of. Heights count from the rails' heads.</summary>
static class TrackShape
{
    public const float WireHeight = 5.2f;

    /// <summary>How far the rails lie beside the middle of the track: under the wheels.</summary>
    public const float RailFromMiddle = 0.75f;

    // The bed falls from its edges to its shoulders, and from there a bank to its foot in the ground.
    const float Edge = 1.75f, BedHeight = -0.17f;
    const float Shoulder = 2.4f, ShoulderHeight = -0.6f;
    const float Foot = 3.5f, FootHeight = -3.1f;
    const float Girder = -1.4f;

    /// <summary>A bank towards a nearer track can't be seen.</summary>
    const double Hidden = 4.2;

    const float SleeperHeight = -0.13f;
    const double SleeperSpacing = 0.68;
    const float HalfHead = 0.035f;

    /// <summary>What crosses below a bridge lies so much lower.</summary>
    const double Headroom = 4;

    static readonly float[] rails = [-RailFromMiddle, RailFromMiddle];

    static readonly Color ballast = Color.Rgb(166, 158, 146);
    static readonly Color sleeper = Color.Rgb(116, 101, 86);
    static readonly Color rail = Color.Rgb(226, 230, 234);
    static readonly Color web = Color.Rgb(160, 150, 140);
    static readonly Color bank = Color.Rgb(136, 156, 108);
    static readonly Color concrete = Color.Rgb(166, 166, 162);
    static readonly Color wire = Color.Rgb(62, 70, 78);

    /// <summary>A strip along the track. Listed from left to right, its edges make it face upwards.</summary>
    public static void Strip(this Shape shape, in TrackSection from, in TrackSection to, Vector2 left, Vector2 right, Color color) =>
        shape.Quad(from.At(left.X, left.Y), to.At(left.X, left.Y), to.At(right.X, right.Y), from.At(right.X, right.Y), color);

    /// <summary>An upright block that stands square to the track.</summary>
    public static void Block(this Shape shape, in TrackSection at, Vector3 min, Vector3 max, Color color)
    {
        Vector3 a = at.At(min.X, min.Y, min.Z), b = at.At(max.X, min.Y, min.Z), c = at.At(max.X, min.Y, max.Z), d = at.At(min.X, min.Y, max.Z);
        Vector3 e = at.At(min.X, max.Y, min.Z), f = at.At(max.X, max.Y, min.Z), g = at.At(max.X, max.Y, max.Z), h = at.At(min.X, max.Y, max.Z);
        shape.Quad(a, e, f, b, color).Quad(b, f, g, c, color).Quad(c, g, h, d, color).Quad(d, h, e, a, color).Quad(e, h, g, f, color).Quad(d, a, b, c, color);
    }

    /// <summary>The bed and the heads of the rails: what one sees from afar.</summary>
    /// <param name="depth">How far below the track the ground lies.</param>
    public static void Track(this Shape shape, TrackMap map, in TrackPiece piece, ZPoint corner, double depth)
    {
        TrackSection from = piece.At(piece.Begin, corner);
        TrackSection to = piece.At(piece.End, corner);
        shape.Strip(from, to, new(-Edge, BedHeight), new(Edge, BedHeight), ballast);
        shape.Strip(from, to, new(-Shoulder, ShoulderHeight), new(-Edge, BedHeight), ballast);
        shape.Strip(from, to, new(Edge, BedHeight), new(Shoulder, ShoulderHeight), ballast);
        bool bridge = piece.Lie == Lie.Bridge;
        (Vector2 foot, Color side) = bridge ? (new Vector2(Shoulder, Girder), concrete) : (new(Foot, FootHeight), bank);
        // The next track's bed hides the bank, and a yard has many tracks.
        if (map.Room(piece.From, -1, Hidden) == Hidden)
            shape.Strip(from, to, foot with { X = -foot.X }, new(-Shoulder, ShoulderHeight), side);
        if (map.Room(piece.From, 1, Hidden) == Hidden)
            shape.Strip(from, to, new(Shoulder, ShoulderHeight), foot, side);
        if (bridge)
        {
            shape.Strip(from, to, foot, foot with { X = -foot.X }, side);
            Pier(shape, map, piece, corner, (float)depth);
        }
        foreach (float x in rails)
            shape.Strip(from, to, new(x - HalfHead, 0), new(x + HalfHead, 0), rail);
    }

    /// <summary>The sleepers, the sides of the rails and the wire.</summary>
    public static void TrackDetails(this Shape shape, in TrackPiece piece, ZPoint corner)
    {
        TrackSection from = piece.At(piece.Begin, corner);
        TrackSection to = piece.At(piece.End, corner);
        foreach (float x in rails)
        {
            shape.Strip(from, to, new(x - HalfHead, BedHeight), new(x - HalfHead, 0), web);
            shape.Strip(from, to, new(x + HalfHead, 0), new(x + HalfHead, BedHeight), web);
        }
        shape.Strip(from, to, new(0.015f, WireHeight), new(-0.015f, WireHeight), wire);
        Sleepers(shape, piece, corner);
    }

    /// <summary>Holds a bridge up where no track runs below.</summary>
    static void Pier(Shape shape, TrackMap map, in TrackPiece piece, ZPoint corner, float depth)
    {
        const double spacing = 20;
        const double needs = 3.5;
        double pos = Math.Ceiling(piece.Begin / spacing) * spacing;
        if (pos < piece.End && map.Clear(piece.Middle, needs, piece.From.pos.y - Headroom))
            shape.Block(piece.At((piece.Begin + piece.End) / 2, corner), new(-1.2f, -depth - 2, -0.5f), new(1.2f, Girder, 0.5f), concrete);
    }

    static void Sleepers(Shape shape, in TrackPiece piece, ZPoint corner)
    {
        const float length = 1.2f;
        const float width = 0.12f;
        for (double pos = Math.Ceiling(piece.Begin / SleeperSpacing) * SleeperSpacing; pos < piece.End; pos += SleeperSpacing)
        {
            TrackSection at = piece.At(pos, corner);
            shape.Quad(at.At(-length, SleeperHeight, -width), at.At(-length, SleeperHeight, width), at.At(length, SleeperHeight, width), at.At(length, SleeperHeight, -width), sleeper);
        }
    }
}
