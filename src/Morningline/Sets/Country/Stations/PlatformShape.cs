using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Draws the platforms, each up to the middle between its track and the next.</summary>
static class PlatformShape
{
    const float Edge = 1.6f;
    const float Height = 1.1f;
    const float Widest = 6.5f;
    const float Narrowest = 2.5f;

    const float Foot = -2;
    const float RoofHeight = 4.4f;
    const double PostSpacing = 12;

    /// <summary>Stands for the back of the platform, wherever that is.</summary>
    const float Back = float.PositiveInfinity;

    /// <summary>How much of each end has no roof.</summary>
    const double Open = 45;

    static readonly Color roof = Color.Rgb(126, 142, 160);
    static readonly Color shade = Color.Rgb(170, 180, 192);
    static readonly Color floor = Color.Rgb(192, 184, 171);
    static readonly Color wall = Color.Rgb(168, 160, 150);
    static readonly Color line = Color.Rgb(240, 186, 20);

    public static void Platform(this Shape shape, TrackMap map, in TrackPiece piece, in PlatformEdge edge, ZPoint corner)
    {
        double begin = Math.Max(piece.Begin, edge.Begin);
        double end = Math.Min(piece.End, edge.End);
        float near = Width(map, piece.From, edge.Side);
        float far = Width(map, piece.To, edge.Side);
        if (Math.Min(near, far) < Narrowest)
            return;
        TrackSection from = piece.At(begin, corner);
        TrackSection to = piece.At(end, corner);
        bool right = edge.Side > 0;
        Strip(Edge, Edge, -0.6f, Height, wall);
        Strip(Edge, Edge + 0.75f, Height, Height, floor);
        Strip(Edge + 0.75f, Edge + 0.95f, Height, Height, line);
        Strip(Edge + 0.95f, Back, Height, Height, floor);
        Strip(Back, Back, Height, Foot, floor);
        // Only the first and the last end of a platform can be seen.
        Quad(Place(from, near, Edge, Foot), Place(from, near, Edge, Height), Place(from, near, Back, Height), Place(from, near, Back, Foot), wall);
        Quad(Place(to, far, Back, Foot), Place(to, far, Back, Height), Place(to, far, Edge, Height), Place(to, far, Edge, Foot), wall);
        if (begin < edge.Begin + Open || end > edge.End - Open)
            return;
        Strip(Edge + 0.5f, Back, RoofHeight, RoofHeight + 0.25f, roof);
        Strip(Back, Edge + 0.5f, RoofHeight, RoofHeight - 0.25f, shade);
        Strip(Edge + 0.5f, Edge + 0.5f, RoofHeight - 0.25f, RoofHeight, roof);
        double post = Math.Ceiling(begin / PostSpacing) * PostSpacing;
        if (post >= end)
            return;
        float x = (right ? 1 : -1) * (near - 0.2f);
        shape.Block(piece.At(post, corner), new(x - 0.1f, Height, -0.1f), new(x + 0.1f, RoofHeight, 0.1f), roof);

        // Distances count from the track.
        void Strip(float front, float back, float low, float high, Color color) =>
            Quad(Place(from, near, front, low), Place(to, far, front, low), Place(to, far, back, high), Place(from, near, back, high), color);

        // On the left, everything is mirrored.
        void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) =>
            _ = right ? shape.Quad(a, b, c, d, color) : shape.Quad(d, c, b, a, color);

        Vector3 Place(in TrackSection at, float width, float away, float height) => at.At((right ? 1 : -1) * Math.Min(away, width), height);
    }

    /// <summary>How far the platform reaches from the middle of its track. The halves of an island overlap a little, so that no gap shows.</summary>
    static float Width(TrackMap map, in ZLocInfo place, int side) => (float)map.Room(place, side, 2 * Widest) / 2 + 0.08f;
}
