using Stage.Scene;

namespace Morningline.Country;

/// <summary>Builds a level crossing without the barriers' arms: those move.</summary>
sealed class CrossingShape
{
    /// <summary>From the middle of a track to the joint of the planks beside its rail.</summary>
    const float BesideRail = 0.95f;
    const float PlanksAboveRails = -0.02f;

    /// <summary>From the middle of the outermost track.</summary>
    const float PlanksEnd = 2.3f, BarrierAway = 3.6f, RampEnd = 8, StreetBegin = 23;

    /// <summary>From there on the street follows the ground, which isn't even.</summary>
    const float StepOnLand = 3.75f;

    static readonly Color plank = Color.Rgb(136, 128, 118);
    public static readonly Color Yellow = Color.Rgb(236, 190, 48);
    public static readonly Color Black = Color.Rgb(44, 46, 48);

    readonly Plot plot;
    readonly LevelCrossing crossing;
    readonly TrackSection section;

    /// <summary>From the middle of the street, along the tracks: however it meets them, its pieces end along them.</summary>
    readonly Vector3 toEdge;

    CrossingShape(Plot plot, LevelCrossing crossing)
    {
        (this.plot, this.crossing) = (plot, crossing);
        section = plot.Section(crossing.Place);
        toEdge = section.At(0, 0, crossing.Street.Width / 2 * MathF.Sqrt(1 + crossing.Skew * crossing.Skew)) - section.At(0, 0);
    }

    public static void Build(Plot plot, LevelCrossing crossing)
    {
        CrossingShape shape = new(plot, crossing);
        List<Neighbour> tracks = crossing.Tracks;
        Vector3[] joints = [.. tracks.SelectMany(track => new[] { shape.Joint(track, track == tracks[0] ? -PlanksEnd : -BesideRail), shape.Joint(track, track == tracks[^1] ? PlanksEnd : BesideRail) })];
        for (int i = 1; i < joints.Length; i++)
            shape.LayPlanks(joints[i - 1], joints[i]);
        shape.LayRamp(joints[0], tracks[0].Away, -1);
        shape.LayRamp(joints[^1], tracks[^1].Away, 1);
    }

    /// <summary>Where planks meet beside the rails of a track. In a curve each track leans in its own plane, and the planks between two lead from one to the other.</summary>
    Vector3 Joint(in Neighbour track, float right)
    {
        float along = (track.Away + right) * crossing.Skew;
        TrackSection own = plot.Section(track.Piece.PlaceAt(track.Pos));
        return Math.Cos(track.Piece.From.ang.y - crossing.Place.ang.y) > 0 ? own.At(right, PlanksAboveRails, along) : own.At(-right, PlanksAboveRails, -along);
    }

    /// <summary>Lays planks from one joint to the next on the right.</summary>
    void LayPlanks(Vector3 from, Vector3 to)
    {
        Vector3 down = new(0, Bank.WallFootBelowRails, 0);
        plot.Far.Quad(from - toEdge, from + toEdge, to + toEdge, to - toEdge, plank)
            .Quad(from + toEdge, from + toEdge - down, to + toEdge - down, to + toEdge, plank)
            .Quad(to - toEdge, to - toEdge - down, from - toEdge - down, from - toEdge, plank);
    }

    /// <summary>Leads the street up to the planks on one side, past a barrier.</summary>
    /// <param name="trackAway">How far to the right the outermost track lies.</param>
    void LayRamp(Vector3 planks, float trackAway, int side)
    {
        (Vector3 near, Vector3 middle, Vector3 far) = (planks - toEdge, planks, planks + toEdge);
        for (float away = RampEnd; away <= StreetBegin; away += StepOnLand)
        {
            Vector3 on = section.At(trackAway + side * away, 0, (trackAway + side * away) * crossing.Skew);
            (Vector3 nextNear, Vector3 nextMiddle, Vector3 nextFar) = (OnLand(on - toEdge), OnLand(on), OnLand(on + toEdge));
            plot.Far.Quad(near, middle, nextMiddle, nextNear, Streets.Asphalt, mirrored: side < 0).Quad(middle, far, nextFar, nextMiddle, Streets.Asphalt, mirrored: side < 0);
            if (away == RampEnd)
                SetBarrier(Vector3.Lerp(planks, nextMiddle, (BarrierAway - PlanksEnd) / (RampEnd - PlanksEnd)), side);
            (near, middle, far) = (nextNear, nextMiddle, nextFar);
        }
    }

    Vector3 OnLand(Vector3 place) => Streets.Surface(plot, plot.ToWorld(place));

    /// <summary>Sets up the posts of a barrier on both sides of the street.</summary>
    void SetBarrier(Vector3 middle, int side)
    {
        Lot lot = new(middle, -side * Vector3.Normalize(toEdge with { Y = 0 }), 0, 0, 1);
        float half = toEdge.Length() + 0.4f;
        foreach (float x in (ReadOnlySpan<float>)[-half, half])
            plot.Near.Box(lot, new(x - 0.1f, -lot.Drop, -0.1f), new(x + 0.1f, 1.6f, 0.1f), Yellow)
                .Box(lot, new(x - 0.1f, 1.6f, -0.1f), new(x + 0.1f, 3.1f, 0.1f), Black)
                .Box(lot, new(x - 0.48f, 2.12f, -0.13f), new(x + 0.48f, 2.38f, 0.13f), Black);
        plot.Barriers.Add(new(lot, half, [.. crossing.Tracks.Select(track => (track.Piece.Track, track.Pos))]));
    }
}
