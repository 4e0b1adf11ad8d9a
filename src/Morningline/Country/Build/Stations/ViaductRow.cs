using Morningline.Railway;
using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Fills the room below a station that stands on a viaduct: the way in from the street, with shops on both sides, and then bicycles.</summary>
static class ViaductRow
{
    /// <summary>The way in is so wide, and each shop or rack of bicycles.</summary>
    const float Entrance = 12, Unit = 6;

    /// <summary>On each side there are so many shops, and then so many racks.</summary>
    const int Shops = 3, Racks = 4;

    /// <summary>The front stands so far from the middle of the track: below a platform, or else before the viaduct's edge.</summary>
    const float BelowPlatform = 5.4f, BelowTrack = 4.2f;

    const float Depth = 4.4f;

    /// <summary>No shop is higher than this, and none fits below less.</summary>
    const float Highest = 3.9f, Lowest = 3.5f;

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        StationMap stations = plot.Survey.Stations;
        if (piece.Structure != Structure.Bridge || (stations.EdgeBeside(piece, side) ?? stations.EdgeBeside(piece, -side)) is not { } edge || stations.Name(edge.Station) is not { } name)
            return;
        double middle = WayIn(edge);
        float front = stations.HasPlatform(piece, side) ? BelowPlatform : BelowTrack;
        for (int unit = -Shops - Racks; unit <= Shops + Racks; unit++)
        {
            float width = unit == 0 ? Entrance : Unit;
            double pos = middle + unit * Unit + Math.Sign(unit) * (Entrance - Unit) / 2;
            if (pos < piece.Begin || pos >= piece.End)
                continue;
            double part = piece.PartAt(pos);
            ZPoint place = piece.Beside(part, side * (front - Depth / 2));
            if (!Streets.IsClear(plot.Survey, place, width) || StreetGrid.ToCrossStreet(place, piece.From.ang.y) < width / 2 || Waters.BelowLand(place.x, place.z) is not null)
                continue;
            Lot lot = Lot.Level(plot, place, Lot.Facing(piece, part, -side), width, Depth);
            float deck = (float)(place.y - plot.ToWorld(lot.Middle).y) + Profile.GirderHeight;
            Dice dice = new(Noise.Hash((int)place.x, (int)place.z));
            if (Math.Abs(unit) > Shops)
                Bicycles.Park(plot, lot, ref dice);
            else if (deck < Lowest)
                continue;
            else if (unit == 0)
                StationEntrance.Build(plot, lot, name, Math.Min(deck, Highest), deck);
            else
                Shop.BelowViaduct(plot, lot, Math.Min(deck, Highest), ref dice);
        }
    }

    /// <summary>Where one enters below a platform: as near to its middle as no street passes.</summary>
    public static double WayIn(in PlatformEdge edge)
    {
        const double step = 3;
        double middle = (edge.Begin + edge.End) / 2;
        for (double away = 0; away < (edge.End - edge.Begin) / 2; away += step)
            foreach (double pos in (ReadOnlySpan<double>)[middle - away, middle + away])
                if (new LineTrailer(new(edge.Line, pos)).LI is var place && StreetGrid.ToCrossStreet(place.pos, place.ang.y) > Entrance / 2 + 1)
                    return pos;
        return middle;
    }
}
