using Morningline.Data;
using Morningline.Railway;

namespace Morningline.Game;

/// <summary>The scenarios in the order of the menu.</summary>
public sealed class ScenarioManager
{
    public ScenarioManager(Staff[] staffList)
    {
        list = Array.ConvertAll(LScenarioList.list(), row => new Scenario(row, Rows.Pick(staffList, row.sid, row, nameof(row.sid)), CalcTotalScore));
        CalcTotalScore();
    }

    public Scenario[] list { get; }

    public ScoreTotal score { get; } = new();

    public void CalcTotalScore()
    {
        score.Clear();
        foreach (Scenario scenario in list)
            score.Add(scenario.record);
        score.Adjust();
    }
}
