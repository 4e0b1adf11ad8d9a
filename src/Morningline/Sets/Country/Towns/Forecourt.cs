using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Paves the ground beside a station, with trees and waiting taxis.</summary>
static class Forecourt
{
    /// <summary>From the middle of the outermost track: past the platform, up to the houses.</summary>
    const float Begin = 9.6f, Kerb = 17, End = 22.5f;

    /// <summary>From one tree to the next along the track.</summary>
    const double Spacing = 14;

    /// <summary>How bright it is at night.</summary>
    const float Lamps = 0.35f;

    static readonly Color slabs = Color.Rgb(192, 186, 176);

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        LinesideStreet.Pave(plot, piece, side, Begin, Kerb, slabs, Lamps);
        LinesideStreet.Pave(plot, piece, side, Kerb, End, Streets.Asphalt, Lamps);
        double pos = Math.Ceiling(piece.Begin / Spacing) * Spacing;
        if (pos >= piece.End)
            return;
        double part = (pos - piece.Begin) / (piece.End - piece.Begin);
        Vector3 away = (piece.Beside(part, side) - piece.Beside(part, 0)).ToVect(false);
        Lot kerb = new(Streets.Surface(plot, piece.Beside(part, side * (Kerb - 0.5))), new(away.Z, 0, -away.X), 5, 2, 0.5f);
        Dice dice = new(Noise.Of((int)pos, side));
        Greenery.Tree(plot, kerb, 0, -0.5f, ref dice);
        if (dice.Chance(0.4f))
            Car.Park(plot.Near, kerb.Turned().Part(-1.8f, 4, 2, 5), ref dice);
    }
}
