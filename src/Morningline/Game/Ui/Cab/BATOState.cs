using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Tells who drives: automatic operation, the automatic stop, or nobody but the player.</summary>
public sealed class BATOState : TextWithBGC
{
    static readonly Color red = new(1, 0, 0, 0.7f);
    static readonly Color blue = new(0.3f, 0.8f, 0.8f, 0.7f);

    public void Run(Train train)
    {
        ATO ato = train.ato;
        if (train.Omission)
            Set("Omisstion", baseColor);
        else if (ato.limInfo.LimRef is { ApplyATS: true })
            Set("ATS", red);
        else if (ato.mode == ATO.Mode.Auto)
            Set("AUTO", blue);
        else
            Set(ato.applyStop ? "ATS" : "", baseColor);
    }
}
