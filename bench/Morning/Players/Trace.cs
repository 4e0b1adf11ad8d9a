using Morningline.Game;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Tells frame by frame, for two minutes, what the player's train does and why.</summary>
sealed class Trace(float begin)
{
    const float Seconds = 120;

    public static Trace From(string[] options) => new(options.Number("--trace") is { } time ? TimeManager.Seconds(time) : float.MaxValue);

    public void Write(Train? train)
    {
        if (train is null || TimeManager.Now < begin || TimeManager.Now > begin + Seconds)
            return;
        (ATO ato, TrainPhysics physics) = (train.ato, train.physics);
        string[] facts =
        [
            TimeManager.NowStr.Trim(),
            $"{train.StaffName} {train.conductor.State}",
            $"{physics.velocity:0.000} km/h, gradient {physics.Grad:0.00}",
            $"handle {train.fm.Cockpit.mascon.Notch} {train.fm.Cockpit.reverser.Notch}, notch {ato.notch}, {(train.Omission ? "Simple" : ato.mode)}",
            $"mark {ato.stopOP.calcDist:0.00}, way {ato.atsOP.calcDist:0.00}",
            $"limit {ato.limInfo.pattern:0.0} by {ato.limInfo.LimRef?.Text}{(ato.ApplyATS ? ", ATS" : "")}{(ato.powerCut ? ", power cut" : "")}",
            ((CockpitTB)train.fm.Cockpit).HelpText.text.Value,
        ];
        Console.WriteLine(string.Join("; ", facts));
    }
}
