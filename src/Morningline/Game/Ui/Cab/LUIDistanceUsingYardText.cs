using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows a distance to the millimetre.</summary>
public sealed class LUIDistanceUsingYardText : ZNumText
{
    LDistanceUsingYardFormat format = null!;

    public Text? unitMeter { get; set; }

    /// <summary>Whether the kilometres stand before the metres as their thousands, and not before a point.</summary>
    public bool InMetres { get; set; }

    public double Meter
    {
        set
        {
            format.SetMeter(value);
            bool far = !InMetres || format.kilo != "0";
            kiloPart?.Value = far ? format.kilo : "";
            integralPart?.Value = far ? format.integral : ZVNumber4GC.paddedStr[1][int.Parse(format.integral)];
            decimalPart?.Value = format.dec;
        }
    }

    protected override void Awake() => format = new(shown => unitMeter?.Value = shown.unitM);
}
