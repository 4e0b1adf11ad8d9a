using Morningline.Railway;
using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Fills the room below a station that stands on a viaduct: the way in from the street, with shops on both sides, and then bicycles.</summary>
static class ViaductRow
{
    const int ShopsASide = 3, BicycleRacksASide = 4;
    const float EntranceWidth = 12, UnitWidth = 6, Depth = 4.4f;
    const float HighestShop = 3.9f, LowestShop = 3.5f;

    /// <summary>From the middle of the track. Where there is no platform above, the viaduct's edge is nearer.</summary>
    const float FrontBelowPlatform = 5.4f, FrontBelowTrack = 4.2f;

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        StationMap stations = plot.Survey.Stations;
        if (piece.Structure != Structure.Bridge || (stations.EdgeBeside(piece, side) ?? stations.EdgeBeside(piece, -side)) is not { } edge || stations.Name(edge.Station) is not { } name)
            return;
        double middle = EntrancePos(edge);
        float front = stations.HasPlatform(piece, side) ? FrontBelowPlatform : FrontBelowTrack;
        for (int unit = -ShopsASide - BicycleRacksASide; unit <= ShopsASide + BicycleRacksASide; unit++)
        {
            float width = unit == 0 ? EntranceWidth : UnitWidth;
            double pos = middle + unit * UnitWidth + Math.Sign(unit) * (EntranceWidth - UnitWidth) / 2;
            if (pos < piece.Begin || pos >= piece.End)
                continue;
            double part = piece.PartAt(pos);
            ZPoint place = piece.Beside(part, side * (front - Depth / 2));
            if (!Streets.IsClear(plot.Survey, place, width) || StreetGrid.ToCrossStreet(place, piece.From.ang.y) < width / 2 || Waters.BelowLand(place.x, place.z) is not null)
                continue;
            Lot lot = Lot.Level(plot, place, Lot.Facing(piece, part, -side), width, Depth);
            float deck = (float)(place.y - plot.ToWorld(lot.Middle).y) + Profile.GirderHeight;
            Dice dice = new(Noise.Hash((int)place.x, (int)place.z));
            if (Math.Abs(unit) > ShopsASide)
                Bicycles.Park(plot, lot, ref dice);
            else if (deck < LowestShop)
                continue;
            else if (unit == 0)
                StationEntrance.Build(plot, lot, name, Math.Min(deck, HighestShop), deck);
            else
                Shop.BelowViaduct(plot, lot, Math.Min(deck, HighestShop), ref dice);
        }
    }

    /// <summary>Where one enters below a platform: as near to its middle as no street passes.</summary>
    public static double EntrancePos(in PlatformEdge edge)
    {
        const double searchStep = 3;
        double middle = (edge.Begin + edge.End) / 2;
        for (double away = 0; away < (edge.End - edge.Begin) / 2; away += searchStep)
            foreach (double pos in (ReadOnlySpan<double>)[middle - away, middle + away])
                if (new LineTrailer(new(edge.Line, pos)).LI is var place && StreetGrid.ToCrossStreet(place.pos, place.ang.y) > EntranceWidth / 2 + 1)
                    return pos;
        return middle;
    }
}
