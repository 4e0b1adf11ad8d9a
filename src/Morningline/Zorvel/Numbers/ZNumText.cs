using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>The texts that show the parts of a number; a layout leaves out those it doesn't need.</summary>
public class ZNumText : Component
{
    public Text? signPart { get; set; }

    public Text? kiloPart { get; set; }

    public Text? integralPart { get; set; }

    public Text? point { get; set; }

    public Text? decimalPart { get; set; }

    /// <summary>Shows all parts as one, for a number that seldom changes.</summary>
    public Text? whole { get; set; }

    /// <summary>Whether the number is a difference, which always shows its sign.</summary>
    public bool isDifferential { get; set; }
}
