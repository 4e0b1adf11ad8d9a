using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Finds the section at a position in a list that is sorted by where its sections begin, and the way back from the world to a line.</summary>
public static class LineUtil
{
    const double Play = 0.000001;

    /// <summary>A section holds its end but not its beginning, except for the first and the last, which reach beyond theirs.</summary>
    public static T? Section<T>(T[] list, double pos) where T : class, ISection =>
        list is [.., { } last] && pos >= last.begin ? last : LastBefore(list, pos, static section => section.begin);

    /// <summary>The same, but a section that already holds the position is kept.</summary>
    public static T? Section<T>(T[] list, T? preffered, double pos) where T : class, ISection =>
        Holds(preffered, pos) ? preffered : Section(list, pos);

    /// <summary>As <see cref="Section{T}(T[], double)"/>, but the last one doesn't hold its beginning either.</summary>
    public static T? ISection<T>(T[] list, double pos) where T : class, ISection =>
        list is [.., { } last] && pos > last.begin ? last : LastBefore(list, pos, static section => section.begin);

    /// <inheritdoc cref="ISection{T}(T[], double)"/>
    public static T? ISection<T>(T[] list, T? preffered, double pos) where T : class, ISection =>
        Holds(preffered, pos) ? preffered : ISection(list, pos);

    /// <summary>The section of a vertical profile at a distance in plan; none before its beginning.</summary>
    public static LongitudinalCrossSection? SectionSearch(LongitudinalCrossSection[] lcsList, double ohPos)
    {
        if (ohPos < 0)
            return null;
        return lcsList is [.., { } last] && ohPos > last.startInfo.ohPos ? last : LastBefore(lcsList, ohPos, static section => section.startInfo.ohPos);
    }

    /// <summary>The position along the line, and the altitude, at a distance in plan; -1 for both where there is none.</summary>
    public static void PosFOHP(LongitudinalCrossSection[] lcsList, out double posZ, out double posY, double ohPos)
    {
        posZ = posY = -1;
        SectionSearch(lcsList, ohPos)?.Pos(out posZ, out posY, ohPos);
    }

    /// <summary>A place in the world as seen from the nearest point of a line: the offset to its right, the height above it, and the position along it. None when the line doesn't pass there.</summary>
    public static Alignment? RelativeLI(out ZLocInfo relative, in ZLocInfo now, Alignment[] alignmentList, LongitudinalCrossSection[] lcsList)
    {
        const double farOff = 1_000_000;
        relative = default;
        relative.pos.x = farOff;
        Alignment? nearest = null;
        foreach (Alignment section in alignmentList)
        {
            if (!IsBeside(out ZLocInfo seen, now, section, lcsList, Math.Abs(relative.pos.x)))
                continue;
            relative = seen;
            nearest = section;
        }
        return nearest;
    }

    /// <summary>The same place on the route's track.</summary>
    public static LinePos<Line> LinePos(LinePos<Route> routePos) => new(routePos.line.line, routePos.line.begin + routePos.pos);

    /// <summary>Whether a place lies beside a stretch and nearer than a distance, and how it is seen from there.</summary>
    internal static bool IsBeside(out ZLocInfo relative, in ZLocInfo now, Alignment section, LongitudinalCrossSection[] lcsList, double distance)
    {
        section.relativeLI(out relative, now);
        if (relative.pos.z < 0 || Math.Abs(relative.pos.x) >= distance)
            return false;
        PosFOHP(lcsList, out relative.pos.z, out double altitude, relative.pos.z);
        relative.pos.y = now.pos.y - altitude;
        return true;
    }

    static bool Holds<T>(T? section, double pos) where T : class, ISection =>
        section is not null && pos > section.begin - Play && pos < section.end + Play;

    /// <summary>The last section that begins before a position; the first one when none does.</summary>
    static T? LastBefore<T>(T[] list, double pos, Func<T, double> begin) where T : class
    {
        if (list.Length == 0)
            return null;
        int low = 0;
        int high = list.Length - 1;
        while (high > low + 1)
        {
            int middle = (low + high) / 2;
            if (begin(list[middle]) < pos)
                low = middle;
            else
                high = middle;
        }
        return list[low];
    }
}
