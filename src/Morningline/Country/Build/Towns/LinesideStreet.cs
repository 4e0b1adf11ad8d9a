using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Paves the street beside a line, with its poles, wires and lamps.</summary>
static class LinesideStreet
{
    /// <summary>Where it begins and ends, from the middle of the outermost track.</summary>
    public const float Begin = 6.2f, End = 10.2f;

    /// <summary>The poles stand before the gardens' walls.</summary>
    const double PoleSpacing = 30, PoleAway = End - 0.15;

    const float LightBelowLamp = 0.75f, LightBetweenLamps = 0.04f;
    const double LampReach = 10;

    static readonly Color concrete = Color.Rgb(164, 160, 152);
    static readonly Color lamp = Color.Rgb(250, 240, 216);

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        foreach (TrackPiece paved in piece.Parts(LampReach / 2))
            Pave(plot, paved, side);
        double pole = Math.Ceiling(piece.Begin / PoleSpacing) * PoleSpacing;
        if (pole >= piece.End)
            return;
        Vector3 foot = PoleFoot(plot, piece, pole, side);
        StandPole(plot.Near, new(foot, Lot.Facing(piece, 0.5, side), 0, 0, 0.5f), pole % (3 * PoleSpacing) == 0);
        for (double next = pole + PoleSpacing; next <= pole + 2 * PoleSpacing; next += PoleSpacing)
            if (plot.Survey.Tracks.Find(piece.Track, next, piece.PlaceAt(next).pos) is { } ahead && LinesideRow.Stands(plot.Survey, ahead, side))
            {
                UtilityPoles.HangWires(plot.WireLines, foot, PoleFoot(plot, ahead, next, side));
                return;
            }
    }

    /// <summary>How far it is along the track to the nearest pole.</summary>
    public static double ToPole(in TrackPiece piece, double pos, int side) =>
        Math.Abs(pos - BeyondStreet(piece, Math.Round(pos / PoleSpacing) * PoleSpacing, side));

    static float LampLight(in TrackPiece piece, double pos, int side)
    {
        double near = Math.Max(1 - ToPole(piece, pos, side) / LampReach, 0);
        return float.Lerp(LightBetweenLamps, LightBelowLamp, (float)(near * near));
    }

    static Vector3 PoleFoot(Plot plot, in TrackPiece piece, double pole, int side) =>
        Streets.Surface(plot, piece.Beside(piece.PartAt(BeyondStreet(piece, pole, side)), side * PoleAway));

    /// <summary>Where a pole stands that would be among the cars of a street that comes across.</summary>
    static double BeyondStreet(in TrackPiece piece, double pole, int side)
    {
        const double room = 0.4;
        while (StreetGrid.ToCrossStreet(piece.Beside(piece.PartAt(pole), side * PoleAway), piece.From.ang.y) < room)
            pole++;
        return pole;
    }

    static void Pave(Plot plot, TrackPiece paved, int side)
    {
        Vector3 a = Surface(0, Begin), b = Surface(1, Begin), c = Surface(1, End), d = Surface(0, End);
        (Exposure first, Exposure last) = (new(1, LampLight(paved, paved.Begin, side)), new(1, LampLight(paved, paved.End, side)));
        _ = side < 0 ? plot.Far.Quad(a, d, c, b, Streets.Asphalt, first, last) : plot.Far.Quad(d, a, b, c, Streets.Asphalt, first, last);

        // Its light also falls on the streets that cross it.
        Vector3 Surface(double part, float away) => Streets.Surface(plot, paved.Beside(part, side * away)) + new Vector3(0, 0.02f, 0);
    }

    static void StandPole(Shape near, in Lot foot, bool carriesTransformer)
    {
        UtilityPoles.Stand(near, foot, carriesTransformer);
        near.Box(foot, new(-0.04f, 5, -1.6f), new(0.04f, 5.08f, -0.15f), concrete);
        near.Exposure = new(1, Exposure.Brightest);
        near.Box(foot, new(-0.12f, 4.88f, -1.9f), new(0.12f, 5.06f, -1.3f), lamp);
        // It shines down.
        near.Quad(foot.At(-0.12f, 4.88f, -1.3f), foot.At(-0.12f, 4.88f, -1.9f), foot.At(0.12f, 4.88f, -1.9f), foot.At(0.12f, 4.88f, -1.3f), lamp);
        near.Exposure = Exposure.Open;
    }
}
