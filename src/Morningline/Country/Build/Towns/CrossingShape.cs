using Stage.Scene;

namespace Morningline.Country;

/// <summary>Builds a level crossing without the barriers' arms: those move.</summary>
sealed class CrossingShape
{
    /// <summary>From the middle of each track to the joints beside its rails, and how high the planks lie there.</summary>
    const float Rail = 0.95f, Top = -0.02f;

    /// <summary>From the middle of the outermost track: where the planks end, where the barriers stand, where the street has come down to the land, where no bank or cutting is left, and where the street goes on in any case.</summary>
    const float Planks = 2.3f, Barrier = 3.6f, Foot = 8, Level = 15, Joined = 23;

    static readonly Color plank = Color.Rgb(136, 128, 118);
    public static readonly Color Yellow = Color.Rgb(236, 190, 48);
    public static readonly Color Black = Color.Rgb(44, 46, 48);

    readonly Plot plot;
    readonly LevelCrossing crossing;
    readonly TrackSection at;

    /// <summary>From the middle of the street to its edge. However the street meets the tracks, its pieces end along them.</summary>
    readonly Vector3 edge;

    CrossingShape(Plot plot, LevelCrossing crossing)
    {
        (this.plot, this.crossing) = (plot, crossing);
        at = plot.Section(crossing.Place);
        edge = at.At(0, 0, crossing.Street.Width / 2 * MathF.Sqrt(1 + crossing.Skew * crossing.Skew)) - at.At(0, 0);
    }

    public static void Build(Plot plot, LevelCrossing crossing)
    {
        CrossingShape shape = new(plot, crossing);
        List<Neighbour> tracks = crossing.Tracks;
        Vector3[] joints = [.. tracks.SelectMany(track => new[] { shape.OnRails(track, track == tracks[0] ? -Planks : -Rail), shape.OnRails(track, track == tracks[^1] ? Planks : Rail) })];
        for (int i = 1; i < joints.Length; i++)
            shape.Lay(joints[i - 1], joints[i]);
        shape.Approach(joints[0], tracks[0].Away, -1);
        shape.Approach(joints[^1], tracks[^1].Away, 1);
    }

    /// <summary>A place beside the rails of a track. In a curve each leans in its own plane, and the planks between two lead from one to the other.</summary>
    Vector3 OnRails(in Neighbour track, float right)
    {
        float along = (track.Away + right) * crossing.Skew;
        TrackSection own = plot.Section(track.Piece.PlaceAt(track.Pos));
        return Math.Cos(track.Piece.From.ang.y - crossing.Place.ang.y) > 0 ? own.At(right, Top, along) : own.At(-right, Top, -along);
    }

    /// <summary>Lays planks from one joint to the next on the right.</summary>
    void Lay(Vector3 from, Vector3 to)
    {
        Vector3 down = new(0, Bank.Foot, 0);
        plot.Far.Quad(from - edge, from + edge, to + edge, to - edge, plank)
            .Quad(from + edge, from + edge - down, to + edge - down, to + edge, plank)
            .Quad(to - edge, to - edge - down, from - edge - down, from - edge, plank);
    }

    /// <summary>Leads the street up to the planks on one side, past a barrier.</summary>
    /// <param name="track">How far to the right the outermost track lies.</param>
    void Approach(Vector3 planks, float track, int side)
    {
        (Vector3 near, Vector3 far) = (planks - edge, planks + edge);
        foreach (float away in (ReadOnlySpan<float>)[Foot, Level, Joined])
        {
            Vector3 middle = at.At(track + side * away, 0, (track + side * away) * crossing.Skew), nextNear = OnLand(middle - edge), nextFar = OnLand(middle + edge);
            plot.Far.Quad(near, far, nextFar, nextNear, Streets.Asphalt, mirrored: side < 0);
            if (away == Foot)
                SetBarrier(Vector3.Lerp(planks, (nextNear + nextFar) / 2, (Barrier - Planks) / (Foot - Planks)), side);
            (near, far) = (nextNear, nextFar);
        }
    }

    Vector3 OnLand(Vector3 place) => Streets.Surface(plot, plot.ToWorld(place));

    /// <summary>Sets up the posts of a barrier on both sides of the street.</summary>
    void SetBarrier(Vector3 middle, int side)
    {
        Lot lot = new(middle, -side * Vector3.Normalize(edge with { Y = 0 }), 0, 0, 1);
        float half = edge.Length() + 0.4f;
        foreach (float x in (ReadOnlySpan<float>)[-half, half])
            plot.Near.Box(lot, new(x - 0.1f, -lot.Drop, -0.1f), new(x + 0.1f, 1.6f, 0.1f), Yellow)
                .Box(lot, new(x - 0.1f, 1.6f, -0.1f), new(x + 0.1f, 3.1f, 0.1f), Black)
                .Box(lot, new(x - 0.48f, 2.12f, -0.13f), new(x + 0.48f, 2.38f, 0.13f), Black);
        plot.Barriers.Add(new(lot, half, [.. crossing.Tracks.Select(track => (track.Piece.Track, track.Pos))]));
    }
}
