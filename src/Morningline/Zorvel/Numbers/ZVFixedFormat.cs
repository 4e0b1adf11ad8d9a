using static Morningline.Zorvel.ZVNumber4GC;

namespace Morningline.Zorvel;

/// <summary>A number with a fixed count of decimals; a difference always has its sign.</summary>
public sealed class ZVFixedFormat(int paddingNum, int decimalNum, bool diff) : ZVNumFormat<double>
{
    public override string Text => kilo + integral + point + dec;

    public override void NumberStr(double value)
    {
        NumberStr(value, paddingNum, decimalNum);
        if (diff)
            sign = signStr[Math.Sign(value) + 1];
    }
}
