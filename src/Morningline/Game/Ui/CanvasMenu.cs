using Stage.Scene;

namespace Morningline.Game;

/// <summary>The main menu: the scenarios, the total score, the settings and the information.</summary>
public sealed class CanvasMenu : Component
{
    /// <summary>Makes a row for each scenario, and tells what the buttons do.</summary>
    public void SetAction(ScenarioManager scem, Action resume, Action<Scenario> loadScenario) { }

    /// <summary>Opens the menu. Without a running scenario there is nothing to go back to.</summary>
    /// <param name="fault">What went wrong, if that is why the menu opens.</param>
    public void On(ScenarioManager scem, ScenarioInfo? si, string? fault = null) => Object.Active = true;
}
