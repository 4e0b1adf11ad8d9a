namespace Morningline.Railway;

/// <summary>What a signal says, from full speed to stop.</summary>
public enum SigState
{
    GG,
    G,
    YGF,
    YG,
    Y,
    YY,
    R,
    S,
}

/// <summary>The heads of main signals by their lamps, and the two of shunting signals.</summary>
public enum SigType
{
    T_2,
    T_3,
    T_4,
    T_4YY,
    T_4YG,
    T_5,
    T_6,
    SH_Y,
    SH_G,
}

/// <summary>How a head is built.</summary>
public static class SigTypeExt
{
    public static int LampCount(this SigType type) => type switch
    {
        SigType.T_2 => 2,
        SigType.T_4 or SigType.T_4YY or SigType.T_4YG => 4,
        SigType.T_5 => 5,
        SigType.T_6 => 6,
        _ => 3,
    };
}
