using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The line that tells the player what to do now.</summary>
public sealed class HelpText : TextWithBGC
{
    const string CanStart = "cockpit_help_canStart";

    static readonly string[] stops = ["cockpit_help_meters", "cockpit_help_handle"];

    string autoText = "";
    bool autoCanceled;

    /// <summary>What the line says while the railway asks for nothing.</summary>
    string quiet = CanStart;

    public void Run(Train train)
    {
        ILimInfo? governing = train.ato.limInfo.LimRef;
        if (governing is { ApplyATS: true })
            Show("cockpit_ats_working", Color.Red, Color.White);
        else if (governing is { Warning: true })
            Show("cockpit_help_approachStop", Color.Yellow, Color.Blue);
        else if (governing is { WarningLim: true })
            Show("cockpit_help_approachLim", Color.Yellow, Color.Blue);
        else
            Show(quiet, baseColor, Color.White);
    }

    /// <summary>While the train stands at its stop, there is time for a hint.</summary>
    public void Stopped() => quiet = stops[Random.Shared.Next(stops.Length)];

    public void Depart() => quiet = autoCanceled ? CanStart : autoText;

    /// <summary>Who has once taken the handle needn't be told again that it can be taken.</summary>
    public void CancelAuto()
    {
        autoCanceled = true;
        if (quiet == autoText)
            quiet = CanStart;
    }

    protected override void Awake()
    {
        base.Awake();
        autoText = text.Value;
    }

    void Show(string key, Color ground, Color ink)
    {
        Set(LTextLocalizerCore.Text(key), ground);
        text.Color = ink;
    }
}
