using Stage.Scene;

namespace Morningline.Trains;

/// <summary>The lever that sets the direction: forwards, neutral, backwards. No run asks for driving backwards.</summary>
public sealed class Reverser : Mascon
{
    public static readonly Notch FW = new("F", PMode.Brake, PMode.Neutral, 0, 1, Color.Cyan);
    public static readonly Notch NT = new("N", PMode.Neutral, PMode.Neutral, 1, 0, Color.White);
    public static readonly Notch RV = new("R", PMode.Power, PMode.Power, 2, 1, Color.Red);

    public override Notch? BX => null;

    public override Notch? PX => null;

    protected override IReadOnlyList<Notch> notchList { get; } = [FW, NT, RV];

    protected override Notch First => FW;

    /// <summary>What a notch becomes: there is power only forwards.</summary>
    public Notch Allowed(Notch notch) => notch.mode == PMode.Power && Notch != FW ? MasconTBStandard.NT : notch;
}
