using Stage.Scene;

namespace Morningline.Game;

/// <summary>Shows how a scenario has ended.</summary>
public sealed class CanvasResult : Component
{
    /// <param name="callMenu">Opens the menu.</param>
    /// <param name="loadScenario">Loads a scenario: this one again, or the one after it in the list.</param>
    public void SetActions(ScenarioManager scem, Action callMenu, Action<Scenario> loadScenario) { }

    /// <param name="updated">Whether this is the best score now.</param>
    public void On(ScenarioInfo si, bool updated) => Object.Active = true;
}
