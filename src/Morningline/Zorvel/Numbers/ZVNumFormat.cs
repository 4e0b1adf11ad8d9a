using static Morningline.Zorvel.ZVNumber4GC;

namespace Morningline.Zorvel;

/// <summary>Takes a number apart into texts from tables, for a display to place or to join.</summary>
public abstract class ZVNumFormat<T>
{
    public string sign { get; protected set; } = "";

    /// <summary>The thousands.</summary>
    public string kilo { get; protected set; } = "";

    public string integral { get; protected set; } = "";

    public string point { get; protected set; } = "";

    public string dec { get; protected set; } = "";

    /// <summary>The parts joined, without the sign.</summary>
    public abstract string Text { get; }

    public abstract void NumberStr(T value);

    /// <summary>Fills the parts with at least <paramref name="paddingNum"/> digits before the point and exactly <paramref name="decimalNum"/> after it, up to three each.</summary>
    protected void NumberStr(double value, int paddingNum, int decimalNum)
    {
        int scale = tenTimes[decimalNum];
        long digits = (long)Math.Round(Math.Abs(value) * scale);
        int whole = (int)(digits / scale);
        sign = value < 0 ? signStr[0] : "";
        kilo = paddedStr[0][whole / 1000];
        integral = paddedStr[whole < 100 ? paddingNum : 3][whole % 1000];
        point = decimalNum > 0 ? "." : "";
        dec = decimalNum > 0 ? paddedStr[decimalNum][(int)(digits % scale)] : "";
    }
}
