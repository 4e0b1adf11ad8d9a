using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows how far the stop mark is, and on which side of it the train is. Once it has stopped, that stays until it leaves. To a train that waits to be coupled, it shows the way that is left.</summary>
public sealed class MarkDistance : Component
{
    double? stoppedAt;
    double left;
    int wordedCm = int.MinValue;

    public LUIDistanceUsingYardText distance { get; set; } = null!;

    /// <summary>Says what the distance is.</summary>
    public Text side { get; set; } = null!;

    /// <summary>How near to its mark a train stands, in a few words.</summary>
    public string Words
    {
        get
        {
            int cm = (int)(left * 100);
            if (cm == wordedCm)
                return field;
            wordedCm = cm;
            string key = cm == 0 ? "cockpit_stop_exact" : cm > 0 ? "cockpit_stop_short" : "cockpit_stop_past";
            cm = Math.Abs(cm);
            return field = string.Format(LTextLocalizerCore.Text(key), cm < 100 ? $"{cm} cm" : $"{cm / 100f:f1} m");
        }
    } = "";

    /// <summary>The first word counts: a train that goes on as another one no longer knows where it has stopped.</summary>
    /// <param name="calcDist">The metres left to the mark.</param>
    public void Stopped(double calcDist) => stoppedAt ??= calcDist;

    public void Depart() => stoppedAt = null;

    /// <param name="couples">Whether the way ends at another train.</param>
    public void Run(double calcDist, bool couples)
    {
        left = stoppedAt ?? calcDist;
        distance.Meter = left;
        side.Value = LTextLocalizerCore.Text(couples ? "cab_ahead" : SideOf(left));
    }

    string SideOf(double left) => left switch
    {
        <= -0.01 => "score_past",
        _ when stoppedAt is null => "cab_mark",
        < 0.01 => "score_exact",
        _ => "score_short",
    };
}
