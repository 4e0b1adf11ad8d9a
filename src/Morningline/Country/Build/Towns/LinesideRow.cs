using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the row of houses that faces a line, behind the street beside it.</summary>
static class LinesideRow
{
    /// <summary>How far the whole row reaches from the middle of the outermost track, in metres.</summary>
    public const float Reach = 23;

    const double StreetToOtherTracks = 8.2;

    /// <summary>The length of a lot along the track.</summary>
    public const double Frontage = 10.5;

    /// <summary>Beside a street that crosses the line there may be no room for a usual house.</summary>
    const float NarrowestLot = 4.4f;
    const float NarrowestForHouse = 8.5f;

    const float VendingMachineShare = 0.12f;

    /// <summary>On higher banks and in deeper cuttings nobody builds.</summary>
    const double MostEarthMoved = 0.9;
    const double MostRiseAcrossStreet = 1.5;

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        if (!Stands(plot.Survey, piece, side))
        {
            Verge.Plant(plot, piece, side);
            return;
        }
        LinesideStreet.Build(plot, piece, side);
        foreach (double pos in piece.Every(Frontage))
            BuildOnLot(plot, piece, side, pos);
    }

    /// <summary>Whether a street with its row lies beside a piece of track.</summary>
    public static bool Stands(Survey survey, in TrackPiece piece, int side)
    {
        if (piece.Structure == Structure.Tunnel || !survey.Tracks.IsOutermost(piece, side, 2 * Reach))
            return false;
        ZPoint middle = piece.Beside(0.5, side * LinesideStreet.End);
        if (!IsBuildable(survey, middle, Cover.Town))
            return false;
        for (double part = 0; part <= 1; part += 0.5)
            if (!HasRoomForStreet(survey, piece.Beside(part, side * LinesideStreet.Begin), piece.Beside(part, side * LinesideStreet.End)))
                return false;
        // There the station has its forecourt.
        return !survey.Stations.IsAt(piece);
    }

    static void BuildOnLot(Plot plot, in TrackPiece piece, int side, double pos)
    {
        const float depth = Reach - LinesideStreet.End;
        double part = piece.PartAt(pos);
        ZPoint middle = piece.Beside(part, side * (LinesideStreet.End + depth / 2));
        float width = LotWidth(piece, part, side);
        if (width < NarrowestLot || IsAtStation(plot.Survey, piece, pos) || HasRowOfOther(plot.Survey.Tracks, piece, side, pos) || !IsNatural(plot.Survey, middle) || !Lot.Fits(plot.Survey, middle, LinesideStreet.End + depth / 2 - 1))
            return;
        Dice dice = new(Noise.Hash((int)middle.x, (int)middle.z));
        Lot lot = Lot.Level(plot, middle, Lot.Facing(piece, part, side), width, depth);
        switch (dice.Below(20))
        {
            case var _ when width < NarrowestForHouse:
                NarrowHouse.Build(plot, lot, dice.Of(House.Tiles), close: true, ref dice);
                break;
            case < 4:
                NarrowHouse.Build(plot, lot.Part(-lot.Width / 4, 0, lot.Width / 2, depth), dice.Of(House.Tiles), close: true, ref dice);
                NarrowHouse.Build(plot, lot.Part(lot.Width / 4, 0, lot.Width / 2, depth), dice.Of(House.Tiles), close: true, ref dice);
                break;
            case < 6:
                Flats.Build(plot, lot, 3 + dice.Below(3), Seen.Close, ref dice);
                break;
            case 6:
                Parking.Build(plot, lot, ref dice);
                break;
            case 7 or 8:
                Shop.Build(plot, lot, close: true, ref dice);
                break;
            default:
                House.Build(plot, lot, dice.Of(House.Tiles), close: true, ref dice);
                break;
        }
        // At the left end of the front, there may be a pole.
        if (dice.Chance(VendingMachineShare) && LinesideStreet.ToPole(piece, pos + side * (width - VendingMachines.Width) / 2, side) > VendingMachines.Width / 2)
            VendingMachines.Build(plot.Near, lot, ref dice);
    }

    /// <summary>How wide a lot is. A street that comes across leaves less of it, and it may come at a slant.</summary>
    static float LotWidth(in TrackPiece piece, double part, int side)
    {
        double front = StreetGrid.ToCrossStreet(piece.Beside(part, side * LinesideStreet.End), piece.From.ang.y), back = StreetGrid.ToCrossStreet(piece.Beside(part, side * Reach), piece.From.ang.y);
        return (float)Math.Min(Frontage - 0.4, 2 * Math.Min(front, back) - 0.6);
    }

    /// <summary>Whether a lot would reach onto a station's forecourt.</summary>
    static bool IsAtStation(Survey survey, in TrackPiece piece, double pos)
    {
        foreach (double end in (ReadOnlySpan<double>)[pos - Frontage / 2, pos + Frontage / 2])
            if (survey.Tracks.Find(piece.Track, end, piece.Middle) is { } next && survey.Stations.IsAt(next))
                return true;
        return false;
    }

    /// <summary>Whether a lot would stand in one of another track's row: where tracks part or meet, and between two viaducts, only one of them has houses.</summary>
    static bool HasRowOfOther(TrackMap tracks, in TrackPiece piece, int side, double pos)
    {
        const double overlap = 1;
        return tracks.HasLeader(piece.Track, piece.PlaceAt(pos - Frontage).pos, overlap) || tracks.HasLeader(piece.Track, piece.PlaceAt(pos + Frontage).pos, overlap)
            || tracks.HasLeader(piece.Track, piece.Beside(piece.PartAt(pos), side * Reach), Reach - overlap);
    }

    /// <summary>Whether a place belongs to a town or to the fields, as asked, and is neither water nor any bank or cutting.</summary>
    public static bool IsBuildable(Survey survey, in ZPoint place, Cover cover) =>
        survey.Cover.Of(place) == cover && IsNatural(survey, place) && Waters.BelowLand(place.x, place.z) is null;

    static bool HasRoomForStreet(Survey survey, in ZPoint begin, in ZPoint end) =>
        Math.Abs(survey.Ground.At(begin.x, begin.z) - survey.Ground.At(end.x, end.z)) < MostRiseAcrossStreet
        && survey.Ground.IsFree(end, StreetToOtherTracks) && Streets.IsClear(survey, end, StreetToOtherTracks);

    /// <summary>Whether no bank or cutting has changed the ground so much that nobody builds there.</summary>
    public static bool IsNatural(Survey survey, in ZPoint place) =>
        Math.Abs(survey.Ground.At(place.x, place.z) - survey.Ground.Land(place.x, place.z)) < MostEarthMoved;
}
