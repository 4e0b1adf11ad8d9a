using Morningline.Data;
using Morningline.Railway;

namespace Morningline.Game;

/// <summary>The scenarios in the order of the menu.</summary>
public sealed class ScenarioManager(Staff[] staffList)
{
    public Scenario[] list { get; } = Array.ConvertAll(LScenarioList.list(), row => new Scenario(row, Rows.Pick(staffList, row.sid, row, nameof(row.sid))));

    /// <summary>The sum of the best scores.</summary>
    public Score score
    {
        get
        {
            Score total = new();
            foreach (Scenario scenario in list)
                total.Add(scenario.record);
            return total;
        }
    }
}
