using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows a speed.</summary>
public sealed class LUIVelocityText : ZNumText
{
    LKPHUsingYardFormat format = null!;

    public Text? unit { get; set; }

    public float KPH
    {
        set
        {
            format.SetKPH(value);
            kiloPart?.Value = format.kilo;
            decimalPart?.Value = format.dec;
        }
    }

    protected override void Awake() => format = new(shown => unit?.Value = shown.unit);
}
