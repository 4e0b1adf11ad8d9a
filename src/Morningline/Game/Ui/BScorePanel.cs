using Morningline.Zorvel;
using Stage.Ui;
using static Morningline.Game.ScoreItem;

namespace Morningline.Game;

/// <summary>The score sheet: the points, and how far from the mark the stops ended.</summary>
public sealed class BScorePanel : PanelSheet
{
    public Text Title { get; set; } = null!;

    /// <summary>The layout writes the unit behind it, smaller.</summary>
    public Text Total { get; set; } = null!;

    public Text Time { get; set; } = null!;

    public Text Stop { get; set; } = null!;

    public Text Accel { get; set; } = null!;

    public Text Safely { get; set; } = null!;

    /// <summary>How many stops ended 10 cm from the mark or more.</summary>
    public Text StopAnalysis { get; set; } = null!;

    /// <summary>The stops on the mark. Those short of it and those past it stand at its sides, the farthest ones outermost.</summary>
    public Text StopZone { get; set; } = null!;

    public Text Short { get; set; } = null!;

    public Text Past { get; set; } = null!;

    /// <summary>Shows a drive that has just ended.</summary>
    public void On(ScenarioInfo si) => On(si.scenario.ToString(), si.score);

    /// <summary>Shows the best drive of a scenario.</summary>
    public void On(Scenario scenario) => On(scenario.ToString(), scenario.record);

    /// <summary>Shows the sum of the best drives.</summary>
    public void OnTotal(Score score) => On(LTextLocalizerCore.Text("score_title"), score);

    void On(string title, Score score)
    {
        Object.Active = true;
        Title.Value = title;
        Total.Value = $"{score.total}";
        Time.Value = $"{score[ScoreItem.Time]}pts";
        Stop.Value = $"{score[ScoreItem.Stop]}pts";
        Accel.Value = $"{score[ScoreItem.Accel]}pts";
        Safely.Value = $"{score[ScoreItem.Safely]}pts";
        StopAnalysis.Value = $"{score.stopNum}";
        Short.Value = $"{score[OtherUnder]}|{score[GoodUnder]}|{score[GreatUnder]}";
        StopZone.Value = $"[{score[Excellent]}]";
        Past.Value = $"{score[GreatOver]}|{score[GoodOver]}|{score[OtherOver]}";
    }
}
