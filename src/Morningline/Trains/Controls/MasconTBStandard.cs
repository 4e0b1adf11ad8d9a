using Stage.Scene;

namespace Morningline.Trains;

/// <summary>The cab's controller: emergency brake, seven brake notches, neutral, four power notches.</summary>
public sealed class MasconTBStandard : Mascon
{
    public static readonly Notch EB = new("EB", PMode.Brake, PMode.Neutral, 0, 7, Color.Red);
    public static readonly Notch B7 = new("B7", PMode.Brake, PMode.Brake, 1, 6, Color.Yellow);
    public static readonly Notch B6 = new("B6", PMode.Brake, PMode.Brake, 2, 5, Color.Yellow);
    public static readonly Notch B5 = new("B5", PMode.Brake, PMode.Brake, 3, 4, Color.Yellow);
    public static readonly Notch B4 = new("B4", PMode.Brake, PMode.Brake, 4, 3, Color.Yellow);
    public static readonly Notch B3 = new("B3", PMode.Brake, PMode.Brake, 5, 2, Color.Yellow);
    public static readonly Notch B2 = new("B2", PMode.Brake, PMode.Brake, 6, 1, Color.Yellow);
    public static readonly Notch B1 = new("B1", PMode.Brake, PMode.Brake, 7, 0, Color.Yellow);
    public static readonly Notch NT = new("N", PMode.Neutral, PMode.Neutral, 8, 0, Color.White);
    public static readonly Notch P1 = new("P1", PMode.Power, PMode.Power, 9, 0, Color.Cyan);
    public static readonly Notch P2 = new("P2", PMode.Power, PMode.Power, 10, 1, Color.Cyan);
    public static readonly Notch P3 = new("P3", PMode.Power, PMode.Power, 11, 2, Color.Cyan);
    public static readonly Notch P4 = new("P4", PMode.Power, PMode.Power, 12, 3, Color.Cyan);

    public static readonly IReadOnlyList<Notch> All = [EB, B7, B6, B5, B4, B3, B2, B1, NT, P1, P2, P3, P4];

    public override Notch BX => B7;

    public override Notch PX => P4;

    protected override IReadOnlyList<Notch> notchList => All;

    protected override Notch First => EB;
}
