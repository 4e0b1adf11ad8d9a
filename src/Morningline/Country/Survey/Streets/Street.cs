using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>A street of the net: a long one, which runs to the east, or a short one, which runs to the north.</summary>
readonly record struct Street(bool IsLong, int Number)
{
    /// <summary>From one street to the next, and how much that differs.</summary>
    const double LongSpacing = 35, LongShift = 2.5;
    const double ShortSpacing = 66, ShortShift = 9;

    const int LongStreetsAMainRoad = 9;
    const int ShortStreetsAMainRoad = 6;

    const float LaneWidth = 4.6f;
    const float MainRoadWidth = 10;

    public bool IsMain => Number % (IsLong ? LongStreetsAMainRoad : ShortStreetsAMainRoad) == 0;

    public float Width => IsMain ? MainRoadWidth : LaneWidth;

    /// <summary>How far north a long street runs, and how far east a short one, as the net counts.</summary>
    public double Middle => IsLong
        ? Number * LongSpacing + LongShift * Noise.Hash(Number, 72) / uint.MaxValue
        : Number * ShortSpacing + ShortShift * Noise.Hash(Number, 71) / uint.MaxValue;

    /// <summary>Whether it goes up to a line that it meets. Long streets are so close to each other that most end before.</summary>
    public bool ReachesLine => !IsLong || Number % 3 == 0;

    /// <summary>Whether it goes on beyond the line, if the line lies on the land.</summary>
    public bool CrossesLine => ReachesLine && (IsLong || Number % 2 == 0);

    /// <summary>A place on it: how far along, and how far to the right of its middle.</summary>
    public ZPoint At(double way, double right) => IsLong ? StreetGrid.Place(way, Middle - right) : StreetGrid.Place(Middle + right, way);

    /// <summary>How many metres it is from a place on it to the nearest street that crosses it; negative on that one.</summary>
    public double ToCrossing(double way)
    {
        Street before = Before(!IsLong, way), after = before with { Number = before.Number + 1 };
        return Math.Min(way - before.Middle - before.Width / 2, after.Middle - after.Width / 2 - way);
    }

    /// <summary>The main road that it meets within so many metres of a place on it, if there is one.</summary>
    public Street? MainRoadAcross(double way, double metres) => Before(!IsLong, way + metres) is { IsMain: true } other && other.Middle > way - metres ? other : null;

    /// <summary>The last street before a place in the net.</summary>
    public static Street Before(bool isLong, double place)
    {
        int number = (int)Math.Floor(place / (isLong ? LongSpacing : ShortSpacing));
        return new(isLong, new Street(isLong, number).Middle > place ? number - 1 : number);
    }
}
