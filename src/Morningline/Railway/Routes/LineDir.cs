namespace Morningline.Railway;

/// <summary>A direction of travel along a line, a route or a circuit: FW towards higher positions.</summary>
public enum LineDir
{
    RV = -1,
    NT = 0,
    FW = 1,
}

/// <summary>Up or down, as the timetable names the directions of stop marks and route controllers.</summary>
public enum LineUD
{
    UP = -1,
    NT = 0,
    DW = 1,
}

/// <summary>Turns directions round; no direction turns to the positive one.</summary>
public static class LineDirExt
{
    public static LineDir Reversed(this LineDir dir) => dir == LineDir.FW ? LineDir.RV : LineDir.FW;

    public static LineUD Reversed(this LineUD dir) => dir == LineUD.DW ? LineUD.UP : LineUD.DW;
}
