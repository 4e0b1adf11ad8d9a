using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>An edge of a profile: how far it lies beside the middle of the track, how high above the rails, and the colour of the strip that leads to it.</summary>
readonly record struct ProfileEdge(float Away, float Height, Color Color);

/// <summary>What carries or surrounds a track, cut across: edges from the middle outwards. Between near tracks it goes on without them.</summary>
/// <param name="Beyond">As far from the middle the profile ends, if no track is nearer than twice that.</param>
/// <param name="Upper">How many edges belong to the bed.</param>
/// <param name="Back">How high the way back to the middle lies, below a bridge or above a tunnel.</param>
sealed record Profile(float Beyond, int Upper, float Back, ProfileEdge[] Edges)
{
    /// <summary>The bed lies so flat around the sleepers' ends, and falls so much towards the middle between two tracks.</summary>
    public const float Crown = 1.95f, BedHeight = -0.17f, Fall = 0.12f;

    /// <summary>The underside of a bridge.</summary>
    public const float GirderHeight = -1.7f;

    /// <summary>Draws one side of a stretch of track, -1 left or 1 right.</summary>
    public void Draw(Shape shape, in Stretch stretch, int side)
    {
        (Gap from, Gap to) = side < 0 ? stretch.Left : stretch.Right;
        bool open = from.Half >= Beyond || to.Half >= Beyond;
        Vector3 nearFrom = stretch.From.At(0, BedHeight), nearTo = stretch.To.At(0, BedHeight);
        for (int i = 0; i < Edges.Length; i++)
        {
            Vector3 farFrom = Place(stretch.From, from, side, i), farTo = Place(stretch.To, to, side, i);
            // No wall stands between tracks that share their bed.
            if (i != Upper || open)
                Strip(shape, side, nearFrom, nearTo, farFrom, farTo, Edges[i].Color);
            (nearFrom, nearTo) = (farFrom, farTo);
        }
    }

    Vector3 Place(in TrackSection at, in Gap gap, int side, int edge)
    {
        (float away, float height, _) = Edges[edge];
        bool bed = edge < Upper;
        if (away <= Crown && gap.Half > away && bed)
            return at.At(side * away, height);
        if (gap.Half >= Beyond || away == 0)
            return at.Upright(side * away, height);
        return at.Upright(side * gap.Half, gap.Rise + (bed ? BedHeight - Fall * Math.Max(0, gap.Half - Crown) : Back));
    }

    static void Strip(Shape shape, int side, Vector3 nearFrom, Vector3 nearTo, Vector3 farFrom, Vector3 farTo, Color color)
    {
        const float nothing = 0.0001f;
        if (side < 0)
            (nearFrom, nearTo, farFrom, farTo) = (farFrom, farTo, nearFrom, nearTo);
        // A piece takes its direction from its first corner, which must not be the sharp one.
        if (Vector3.DistanceSquared(nearFrom, farFrom) > nothing)
            shape.Quad(nearFrom, nearTo, farTo, farFrom, color);
        else if (Vector3.DistanceSquared(nearTo, farTo) > nothing)
            shape.Quad(nearTo, farTo, farFrom, nearFrom, color);
    }
}
