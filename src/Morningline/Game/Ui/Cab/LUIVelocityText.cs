using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows a speed.</summary>
public sealed class LUIVelocityText : ZNumText
{
    LKPHUsingYardFormat format = null!;

    public Text? unit { get; set; }

    /// <summary>Whether the whole part keeps its place while it counts; otherwise it has no blanks before it.</summary>
    public bool Padded { get; set; } = true;

    public float KPH
    {
        set
        {
            format.SetKPH(value);
            kiloPart?.Value = Padded ? format.kilo : ZVNumber4GC.paddedStr[1][int.Parse(format.kilo)];
            decimalPart?.Value = format.dec;
        }
    }

    protected override void Awake() => format = new(shown => unit?.Value = shown.unit);
}
