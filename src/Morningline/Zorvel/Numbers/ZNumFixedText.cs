namespace Morningline.Zorvel;

/// <summary>Shows a number with a fixed count of decimals.</summary>
public sealed class ZNumFixedText : ZNumAbstractText<ZVFixedFormat, double>
{
    /// <summary>The least number of digits before the point.</summary>
    public int paddingNum { get; set; } = 1;

    public int decimalNum { get; set; }

    protected override ZVFixedFormat Format() => new(paddingNum, decimalNum, isDifferential);
}
