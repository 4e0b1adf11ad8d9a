using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows how far the stop mark is, and on which side of it the train is. Once it has stopped, that stays until it leaves.</summary>
public sealed class MarkDistance : Component
{
    double? stopped;

    public LUIDistanceUsingYardText distance { get; set; } = null!;

    /// <summary>Says what the distance is.</summary>
    public Text side { get; set; } = null!;

    /// <summary>The metres left to the mark, or those at which the train has stopped; negative beyond it.</summary>
    public double Left { get; private set; }

    /// <summary>The first word counts: a train that goes on as another one no longer knows where it has stopped.</summary>
    /// <param name="calcDist">The metres left to the mark.</param>
    public void Stopped(double calcDist) => stopped ??= calcDist;

    public void Depart() => stopped = null;

    public void Run(double calcDist)
    {
        Left = stopped ?? calcDist;
        distance.Meter = Left;
        side.Value = LTextLocalizerCore.Text(SideOf(Left));
    }

    string SideOf(double left) => left switch
    {
        <= -0.01 => "score_past",
        _ when stopped is null => "cab_mark",
        < 0.01 => "score_exact",
        _ => "score_short",
    };
}
