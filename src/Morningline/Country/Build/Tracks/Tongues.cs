using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The moving rails of the turnouts, which show the driver which way they lie.</summary>
static class Tongues
{
    const float OpenTipGap = 0.12f;

    /// <summary>From where the ways part.</summary>
    const float HeelInTongueLengths = 1.95f;

    /// <summary>From the beginning of one way to that of the other.</summary>
    const double MostBetweenWays = 2;

    /// <summary>In a tunnel, some lamps shine on them.</summary>
    static readonly Exposure light = new(1, 0.12f);

    /// <summary>A metre of rail from its heel to its tip, a little higher than the fixed ones, on which it may lie.</summary>
    static readonly Mesh rail = new Shape { Exposure = light }.Box(new(-0.03f, -0.12f, -1), new(0.03f, 0.006f, 0), Color.Rgb(122, 104, 90)).Mesh();
    static readonly Mesh head = Rails.Head(new(0, 0.012f, -1), new(0, 0.012f, 0), light);

    /// <param name="tongues">Its children are the turnouts' objects, in the order of the turnouts.</param>
    /// <param name="sky">How much of the sky one sees from a place on the tracks.</param>
    /// <returns>The turnouts that have tongues.</returns>
    public static List<Turnout> Lay(Point[] turnouts, SceneObject tongues, Func<ZPoint, float> sky)
    {
        List<Turnout> laid = [];
        for (int i = 0; i < turnouts.Length; i++)
            if (Lay(turnouts[i], tongues.Children[i].Get<BPoint>()!.tongue, sky) is { } turnout)
                laid.Add(turnout);
        return laid;
    }

    static Turnout? Lay(Point turnout, Transform[] rails, Func<ZPoint, float> sky)
    {
        // The shorter a tongue is, the farther it turns.
        turnout.Assign = false;
        float otherAngle = rails[0].EulerAngles.Y;
        turnout.Assign = true;
        float turn = Math.Abs(ZVCoordinateUtil.AdjustedAngDegf(rails[0].EulerAngles.Y - otherAngle));
        // Some turnouts have no tongues.
        if (turn == 0)
            return null;
        float length = OpenTipGap / MathF.Sin(turn * MathF.PI / 180);
        RouteEdge left = turnout.Path(true).edge2.edge;
        RouteEdge right = turnout.Path(false).edge2.edge;
        if (left.lr == LR.R)
            (left, right) = (right, left);
        // Some branches end beside the line that they join.
        if (ZLocInfo.LevelDist2(TurnoutMap.Place(left, 0), TurnoutMap.Place(right, 0)) > MostBetweenWays * MostBetweenWays)
            return null;
        // The inner rails of both ways are the ones that move: first the right one.
        Lay(rails[0], left, TrackPiece.HalfGauge, length, sky);
        Lay(rails[1], right, -TrackPiece.HalfGauge, length, sky);
        return new(left, right, (HeelInTongueLengths - 1) * length, HeelInTongueLengths * length);
    }

    static void Lay(Transform tongue, RouteEdge way, float railFromMiddle, float length, Func<ZPoint, float> sky)
    {
        ZPoint place = new(railFromMiddle, 0, 0);
        ZVCoordinateUtil.pointTransform(ref place, TurnoutMap.Place(way, HeelInTongueLengths * length));
        tongue.LocalPosition += place.ToVect(false);
        tongue.LocalScale = new(1, 1, length);
        Solid.Place("Head", tongue.Object, head).Skylight = Solid.Place("Body", tongue.Object, rail).Skylight = sky(place);
    }
}
