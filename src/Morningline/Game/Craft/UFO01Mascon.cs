using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The flying craft's controller: emergency brake, three brake notches, neutral, two power notches.</summary>
public sealed class UFO01Mascon : Mascon
{
    public static readonly Notch EB = new("EB", PMode.Brake, PMode.Neutral, 0, 0, Color.Red);
    public static readonly Notch B3 = new("B3", PMode.Brake, PMode.Brake, 1, 1, Color.Yellow);
    public static readonly Notch B2 = new("B2", PMode.Brake, PMode.Brake, 2, 2, Color.Yellow);
    public static readonly Notch B1 = new("B1", PMode.Brake, PMode.Brake, 3, 3, Color.Yellow);
    public static readonly Notch N = new("N", PMode.Neutral, PMode.Neutral, 4, 4, Color.White);
    public static readonly Notch P1 = new("P1", PMode.Power, PMode.Power, 5, 5, Color.Cyan);
    public static readonly Notch P2 = new("P2", PMode.Power, PMode.Power, 6, 6, Color.Cyan);

    public static readonly IReadOnlyList<Notch> All = [EB, B3, B2, B1, N, P1, P2];

    public override Notch BX => B3;

    public override Notch PX => P2;

    protected override IReadOnlyList<Notch> notchList => All;

    protected override Notch First => EB;
}
