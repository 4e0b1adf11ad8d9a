using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>A row of the table of scenarios.</summary>
/// <param name="sid">The number of the run that the player drives.</param>
/// <param name="num">How many runs the train has to complete, this one and those that follow it.</param>
/// <param name="carNum">The length of the train, as the menu tells it.</param>
/// <param name="time">When the player takes over, as the timetable writes times; -1 for the run's departure.</param>
public sealed record LScenario(int sid, int num, int carNum, int time = -1);

/// <summary>A run of the timetable that the player can drive.</summary>
/// <param name="updateTotal">Called when there is a new best score.</param>
public sealed class Scenario(LScenario row, Staff staff, Action updateTotal)
{
    public Staff staff { get; } = staff;

    /// <summary>In seconds after midnight.</summary>
    public float StartTime { get; } = row.time < 0 ? staff.dep : TimeManager.Seconds(row.time);

    /// <summary>The stop from which the player's way begins: the train stands there, or comes to it next.</summary>
    public Stop Mark => (Array.Find(staff.stopInfoList, stop => stop.dep >= StartTime) ?? staff.stopInfoList[^1]).stopList[0];

    public int num { get; } = row.num;

    public int carNum { get; } = row.carNum;

    public ScoreStorage record { get; } = new(staff.name);

    /// <summary>Takes a score as the best one.</summary>
    public void UpdateRecord(Score score)
    {
        record.Update(score);
        updateTotal();
    }

    public override string ToString() => staff.ToString();
}
