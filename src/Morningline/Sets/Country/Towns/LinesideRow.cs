/*
 * Lines one side of a piece of track with a street and a row of buildings. Build first rules out
 * pieces without room, beside a station, outside a town or on earthworks. Then Street lays one
 * strip of asphalt, and Building is called for each lot and may still leave it empty. Both find
 * their places with Beside, which turns a part of the piece and a distance to its right into a
 * point.
 */
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The street beside a line, and the houses along it, which face the trains.</summary>
static class LinesideRow
{
    /// <summary>How far the whole row reaches from the middle of the outermost track, in metres.</summary>
    public const float Reach = 23;

    const float StreetBegin = 6.2f, StreetEnd = 10.2f;

    /// <summary>The length of a lot along the track.</summary>
    const double Frontage = 10.5;

    /// <summary>What differs more from the natural ground is a bank or a cutting, on which nobody builds.</summary>
    const double Earthwork = 0.9;

    static readonly Color asphalt = Color.Rgb(142, 143, 142);

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        Survey survey = plot.Survey;
        // Both ends need 46 m, twice the reach of a row.
        if (piece.Lie == Lie.Tunnel || survey.Tracks.Room(piece.From, side, 2 * Reach) < 2 * Reach || survey.Tracks.Room(piece.To, side, 2 * Reach) < 2 * Reach)
            return;
        if (survey.Stations.Beside(piece, -1) || survey.Stations.Beside(piece, 1))
            return;
        ZPoint middle = Beside(piece, 0.5, side * StreetEnd);
        // One point, at the far edge of the street halfway along, stands for the whole piece.
        if (survey.Cover.At(middle.x, middle.z).Cover != Cover.Town || !IsNatural(survey, middle))
            return;
        Street(plot, piece, side);
        // Lots lie at multiples of 10.5 m along the line, not from where the piece begins, so the
        // spacing carries on from piece to piece. One from 100 to 125 gets lots at 105 and 115.5;
        // a lot right at its end is left to the next.
        for (double pos = Math.Ceiling(piece.Begin / Frontage) * Frontage; pos < piece.End; pos += Frontage)
            Building(plot, piece, side, pos);
    }

    static void Street(Plot plot, in TrackPiece piece, int side)
    {
        Vector3 a = Surface(plot, Beside(piece, 0, side * StreetBegin)), b = Surface(plot, Beside(piece, 1, side * StreetBegin));
        Vector3 c = Surface(plot, Beside(piece, 1, side * StreetEnd)), d = Surface(plot, Beside(piece, 0, side * StreetEnd));
        // The other side mirrors the corners, so they go in reverse order to keep the quad facing
        // the same way.
        _ = side > 0 ? plot.Far.Quad(a, b, c, d, asphalt) : plot.Far.Quad(d, c, b, a, asphalt);
    }

    static void Building(Plot plot, in TrackPiece piece, int side, double pos)
    {
        const float depth = Reach - StreetEnd;
        double part = (pos - piece.Begin) / (piece.End - piece.Begin);
        ZPoint middle = Beside(piece, part, side * (StreetEnd + depth / 2));
        // The middle of a lot is 16.6 m from its own track, and the limit here is 15.6 m, so only
        // other tracks rule it out.
        if (!IsNatural(plot.Survey, middle) || StreetGrid.MeetsStreet(middle, piece.From.ang.y, Frontage / 2) || !Streets.IsFree(plot.Survey, middle, StreetEnd + depth / 2 - 1))
            return;
        // One metre away from the track; a quarter turn of it gives the lot's direction, which
        // puts the front towards the trains.
        Vector3 back = (Beside(piece, part, side) - Beside(piece, part, 0)).ToVect(false);
        // Seeded by the place in whole metres, so the same lot gets the same building each time.
        Dice dice = new(Noise.Of((int)middle.x, (int)middle.z));
        Lot lot = Lot.Level(plot, middle, new(back.Z, 0, -back.X), (float)Frontage - 0.4f, depth);
        // Of 20 results, 4 give a pair of narrow houses, 2 flats, 1 parking, 1 a shop and 12 a
        // house.
        switch (dice.Below(20))
        {
            case < 4:
                NarrowHouse.Build(plot, lot.Part(-lot.Width / 4, 0, lot.Width / 2, depth), dice.Of(House.Tiles), ref dice);
                NarrowHouse.Build(plot, lot.Part(lot.Width / 4, 0, lot.Width / 2, depth), dice.Of(House.Tiles), ref dice);
                break;
            case < 6:
                Flats.Build(plot, lot, 3 + dice.Below(3), Seen.Passed, ref dice);
                break;
            case 6:
                Parking.Build(plot, lot, ref dice);
                break;
            case 7:
                Shop.Build(plot, lot, ref dice);
                break;
            default:
                House.Build(plot, lot, dice.Of(House.Tiles), close: true, ref dice);
                break;
        }
    }

    /// <summary>
    /// A negative distance lies to the left. The heading is blended between the two ends, while the
    /// point itself moves on the straight line between them.
    /// </summary>
    static ZPoint Beside(in TrackPiece piece, double part, double right)
    {
        (double sin, double cos) = Math.SinCos(double.Lerp(piece.From.ang.y, piece.To.ang.y, part));
        return piece.From.pos + part * (piece.To.pos - piece.From.pos) + new ZPoint(right * cos, 0, -right * sin);
    }

    static Vector3 Surface(Plot plot, in ZPoint place) =>
        (place with { y = plot.Survey.Ground.At(place.x, place.z) + Streets.Above } - plot.Corner).ToVect(false);

    static bool IsNatural(Survey survey, in ZPoint place) =>
        Math.Abs(survey.Ground.At(place.x, place.z) - survey.Ground.Land(place.x, place.z)) < Earthwork;
}
