using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Lays the frog of a turnout, where its inner rails cross, the check rails beside it, and the machine that moves the tongues.</summary>
static class Frogs
{
    static readonly Color steel = Color.Rgb(150, 146, 142);
    static readonly Color rail = Color.Rgb(176, 168, 160);
    static readonly Color casing = Color.Rgb(124, 130, 132);

    /// <summary>Around the place where the rails' heads meet: the casting, with a wing on both sides.</summary>
    static readonly TurnoutPart frog = new(shape => shape
        .Box(new(-0.2f, -0.14f, -1.5f), new(0.2f, -0.035f, 1.7f), steel)
        .Box(new(-0.19f, -0.05f, -1.1f), new(-0.13f, 0, 1.2f), rail)
        .Box(new(0.13f, -0.05f, -1.1f), new(0.19f, 0, 1.2f), rail));

    /// <summary>Beside the middle of a way with its outer rail on the right.</summary>
    static readonly TurnoutPart checkRail = new(shape => shape.Box(new(TrackPiece.HalfGauge - 0.13f, -0.13f, -1.9f), new(TrackPiece.HalfGauge - 0.085f, 0.012f, 1.9f), rail));

    /// <summary>On the right of a way, with the rods to its tongues.</summary>
    static readonly TurnoutPart tongueMachine = new(shape => shape
        .Box(new(1.25f, -0.2f, -0.25f), new(1.95f, 0, 0.25f), casing)
        .Box(new(-0.8f, -0.1f, -0.03f), new(1.3f, -0.06f, 0.03f), steel)
        .Box(new(-0.8f, -0.1f, 0.24f), new(1.3f, -0.06f, 0.3f), steel));

    public static void Build(Plot plot, TrackDetails details, in Turnout turnout)
    {
        double metres = TurnoutMap.FrogDistance(turnout);
        ZLocInfo left = TurnoutMap.Place(turnout.Left, metres), right = TurnoutMap.Place(turnout.Right, metres);
        // The right rail of the left way meets the left rail of the right one.
        Lay(frog, new(0.5 * (left.pos + right.pos), 0.5 * (left.ang + new ZPoint(right.ang.x, left.ang.y + ZVCoordinateUtil.AngSubtract(right.ang.y, left.ang.y), right.ang.z))));
        Lay(checkRail, right);
        left.Reverse();
        Lay(checkRail, left);
        Lay(tongueMachine, TurnoutMap.Place(turnout.Right, turnout.Tip + 0.3));

        void Lay(TurnoutPart piece, in ZLocInfo place) =>
            details.Stand(plot.Survey.Tracks.Sky(place.pos) == 1 ? piece.Open : piece.Underground, plot.Section(place).Leaning(0, 0, 0));
    }

    /// <summary>A part of a turnout under the sky, and in a tunnel, where few lamps shine.</summary>
    sealed class TurnoutPart(Action<Shape> draw)
    {
        public Mesh Open { get; } = Draw(draw, Exposure.Open);

        public Mesh Underground { get; } = Draw(draw, new(0, 0.08f));

        static Mesh Draw(Action<Shape> draw, Exposure light)
        {
            using Shape shape = new() { Exposure = light };
            draw(shape);
            return shape.Mesh();
        }
    }
}
