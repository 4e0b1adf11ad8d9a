using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The net of streets that covers the country, and bends with the land. Places in it count to the east and to the north.</summary>
static class StreetGrid
{
    const double MostBend = 48;

    public static ZPoint Place(double east, double north) => new(east + BendEast(north), 0, north + BendNorth(east));

    /// <summary>The direction of the long streets.</summary>
    public static Vector3 Direction(double east) =>
        Vector3.Normalize(new(1, 0, (float)(BendNorth(east + 0.5) - BendNorth(east - 0.5))));

    /// <summary>How many metres aside a short street gets with each metre, as seen square to the long ones.</summary>
    public static double Skew(double east, double north) =>
        BendNorth(east + 0.5) - BendNorth(east - 0.5) + BendEast(north + 0.5) - BendEast(north - 0.5);

    /// <summary>The blocks whose middle lies on a plot.</summary>
    public static IEnumerable<Block> On(PlotKey plot)
    {
        (double east, double north) = (plot.West, plot.South);
        (int lastShort, int lastLong) = (Street.Before(false, east + PlotKey.Size + MostBend).Number, Street.Before(true, north + PlotKey.Size + MostBend).Number);
        for (int i = Street.Before(false, east - MostBend).Number; i <= lastShort; i++)
            for (int j = Street.Before(true, north - MostBend).Number; j <= lastLong; j++)
            {
                Block block = new(new(false, i), new(true, j));
                if (PlotKey.Of(block.Middle) == plot)
                    yield return block;
            }
    }

    /// <summary>Whether a line runs as the long streets do, rather than across them.</summary>
    public static bool RunsEast(double heading) => Math.Abs(Math.Sin(heading)) > 0.7;

    /// <summary>How many metres it is from a place beside a line to the nearest street that crosses it.</summary>
    /// <param name="heading">The direction of the line.</param>
    /// <param name="beyond">Whether only those count that go on beyond the line.</param>
    public static double ToCrossStreet(in ZPoint place, double heading, bool beyond = false)
    {
        bool east = RunsEast(heading);
        double at = Along(place, east);
        double least = double.PositiveInfinity;
        int before = Street.Before(!east, at).Number;
        for (int number = before - 1; number <= before + 2; number++)
            if (new Street(!east, number) is var street && (beyond ? street.CrossesLine : street.ReachesLine))
                least = Math.Min(least, Math.Abs(street.Middle - at) - street.Width / 2);
        return least;
    }

    /// <summary>Whether a main road lies within so many metres.</summary>
    public static bool HasMainRoad(in ZPoint place, double metres)
    {
        foreach (bool isLong in (ReadOnlySpan<bool>)[false, true])
        {
            double at = Along(place, !isLong);
            Street before = Street.Before(isLong, at), after = before with { Number = before.Number + 1 };
            if (before.IsMain && at - before.Middle < before.Width / 2 + metres || after.IsMain && after.Middle - at < after.Width / 2 + metres)
                return true;
        }
        return false;
    }

    /// <summary>Whether a main road crosses a line between two places on it.</summary>
    /// <param name="heading">The direction of the line.</param>
    public static bool HasMainRoadBetween(in ZPoint one, in ZPoint other, double heading)
    {
        bool east = RunsEast(heading);
        return MainRoadBefore(one) != MainRoadBefore(other);

        Street MainRoadBefore(in ZPoint place)
        {
            Street street = Street.Before(!east, Along(place, east));
            while (!street.IsMain)
                street = street with { Number = street.Number - 1 };
            return street;
        }
    }

    /// <summary>The street that crosses a piece of a line, and where: as a part of the way between its ends, and along the street.</summary>
    public static (Street Street, double Part, double Way)? Crossing(in TrackPiece piece)
    {
        bool east = RunsEast(piece.From.ang.y);
        (double from, double to) = (Along(piece.From.pos, east), Along(piece.To.pos, east));
        Street street = Street.Before(!east, Math.Max(from, to));
        bool crosses = street.Middle >= Math.Min(from, to) && street.CrossesLine;
        return crosses ? (street, (street.Middle - from) / (to - from), Along(piece.Middle, !east)) : null;
    }

    /// <summary>How far to the east, or else to the north, a place lies in the net.</summary>
    static double Along(in ZPoint place, bool east)
    {
        // The bends are gentle: this comes to within centimetres.
        (double right, double ahead) = (place.x, place.z);
        for (int i = 0; i < 4; i++)
            (right, ahead) = (place.x - BendEast(ahead), place.z - BendNorth(right));
        return east ? right : ahead;
    }

    static double BendEast(double north) => 30 * Math.Sin(north / 230) + 18 * Math.Sin(north / 137 + 1);

    static double BendNorth(double east) => 30 * Math.Sin(east / 290 + 2) + 18 * Math.Sin(east / 149);
}
