namespace Morningline.Zorvel;

/// <summary>Texts of numbers for displays that change every frame, so that none leaves garbage to collect.</summary>
public static class ZVNumber4GC
{
    /// <summary>By sign + 1.</summary>
    public static readonly string[] signStr = ["-", "±", "+"];

    /// <summary>By the least number of digits; the first shows nothing for 0, and the last pads three places with blanks.</summary>
    public static readonly NumberTable[] paddedStr =
        [new(1000, "{0:#}"), new(1000, "{0}"), new(100, "{0:00}"), new(1000, "{0:000}"), new(1000, "{0,3}")];

    /// <summary>The powers of ten.</summary>
    public static readonly int[] tenTimes = [1, 10, 100, 1_000, 10_000, 100_000];

    public static int ToInt(double value, ToIntMethod method) => method switch
    {
        ToIntMethod.Floor => (int)value,
        ToIntMethod.Ceiling => (int)Math.Ceiling(value),
        _ => (int)Math.Round(value),
    };
}
