using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows a distance to the millimetre.</summary>
public sealed class LUIDistanceUsingYardText : ZNumText
{
    LDistanceUsingYardFormat format = null!;

    public Text? unitKilo { get; set; }

    public Text? unitMeter { get; set; }

    public double Meter
    {
        set
        {
            format.SetMeter(value);
            // Before a unit of its own a zero says nothing; before a point it does.
            bool far = unitKilo is null || format.kilo != "0";
            kiloPart?.Value = far ? format.kilo : "";
            unitKilo?.Value = far ? format.unitK : "";
            integralPart?.Value = format.integral;
            decimalPart?.Value = format.dec;
        }
    }

    protected override void Awake() => format = new(shown => unitMeter?.Value = shown.unitM);
}
