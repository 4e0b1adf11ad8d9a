using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A plain button for a scenario, where there is no room for a row.</summary>
public sealed class ScenarioButton : Component
{
    public ZVPointerHandler button { get; set; } = null!;

    public static ScenarioButton Instantiate(ScenarioButton template, Scenario scenario, Transform parent, Action<Scenario> LoadScenario)
    {
        ScenarioButton made = ZVGameObject.Instantiate(template, scenario.ToString(), parent);
        made.Object.GetDownwards<Text>().First().Value = scenario.ToString();
        made.button.onClick += () => LoadScenario(scenario);
        return made;
    }
}
