/*
 * Splits an int through the inherited double overload; zero decimals leave point and dec empty.
 */
namespace Morningline.Zorvel;

/// <summary>A whole number.</summary>
public sealed class ZVIntFormat : ZVNumFormat<int>
{
    public override string Text => kilo + integral + point + dec;

    public override void NumberStr(int value) => NumberStr(value, paddingNum: 1, decimalNum: 0);
}
