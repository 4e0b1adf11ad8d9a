using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A scenario's row in the menu: when, what, where to, how long, and the best score.</summary>
public sealed class ScenarioSelector : Component
{
    /// <summary>The row itself.</summary>
    public ZVPointerHandler handler { get; set; } = null!;

    public Text time { get; set; } = null!;

    public Image typeImage { get; set; } = null!;

    public Text type { get; set; } = null!;

    public Text dest { get; set; } = null!;

    public Text carNum { get; set; } = null!;

    /// <summary>The run, and below it where it begins.</summary>
    public Text description { get; set; } = null!;

    /// <summary>The best score. It shines once there is one.</summary>
    public Text record { get; set; } = null!;

    public Color Scored { get; set; }

    public Color Unscored { get; set; }

    /// <summary>Opens the score sheet.</summary>
    public ZVPointerHandler detail { get; set; } = null!;

    /// <summary>Marks the scenario that is running.</summary>
    public SceneObject chosen { get; set; } = null!;

    public Scenario scenario { get; private set; } = null!;

    public static ScenarioSelector Instantiate(ScenarioSelector template, Scenario scenario, UiRect scenarioPanel, Action<Scenario> LoadScenario, Action<Scenario> Score)
    {
        ScenarioSelector row = ZVGameObject.Instantiate(template, scenario.ToString(), scenarioPanel);
        row.scenario = scenario;
        row.time.Value = TimeManager.TimeStrMin(scenario.staff.dep);
        row.typeImage.Color = scenario.staff.type.color;
        row.type.Value = scenario.staff.type.name;
        row.dest.Value = scenario.staff.dest;
        row.carNum.Value = $"{scenario.carNum}";
        row.description.Value = $"{scenario.staff.name}\n{scenario.staff.stopInfoList[0].name}";
        row.UpdateTexts();
        row.handler.onClick += () => LoadScenario(scenario);
        row.detail.onClick += () => Score(scenario);
        return row;
    }

    /// <summary>Shows the best score as it is now.</summary>
    public void UpdateTexts()
    {
        int total = scenario.record.total;
        (record.Value, record.Color) = ($"{total}", total > 0 ? Scored : Unscored);
    }
}
