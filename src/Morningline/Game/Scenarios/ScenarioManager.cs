using Morningline.Data;
using Morningline.Railway;
using Stage.Device;

namespace Morningline.Game;

/// <summary>The scenarios in the order of the menu.</summary>
public sealed class ScenarioManager
{
    public ScenarioManager(Staff[] staffList)
    {
        HashSet<string> names = [];
        list = Array.ConvertAll(LScenarioList.list(), row =>
        {
            Staff run = Rows.Pick(staffList, row.sid, row, nameof(row.sid));
            row.Check(run);
            // A best score is kept under the run's name.
            if (!names.Add(run.name))
                throw new RowException(row, nameof(row.sid), $"there is a scenario of {run.name} already");
            return new Scenario(row, run, CalcTotalScore);
        });
        CalcTotalScore();
    }

    public Scenario[] list { get; }

    public ScoreTotal score { get; } = new();

    /// <summary>Takes over the best scores of another game that runs beside this one.</summary>
    public void Refresh()
    {
        Preferences.Reload();
        foreach (Scenario scenario in list)
            scenario.record.Read();
        CalcTotalScore();
    }

    public void CalcTotalScore()
    {
        score.Clear();
        foreach (Scenario scenario in list)
            score.Add(scenario.record);
        score.Adjust();
    }
}
