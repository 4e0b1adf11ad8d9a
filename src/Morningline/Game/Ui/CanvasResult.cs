using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows how a scenario has ended.</summary>
public sealed class CanvasResult : Component, IBack
{
    const double GlanceSeconds = 0.7;

    Action? callMenu;
    double opened;

    public ZVPointerHandler Menu { get; set; } = null!;

    public ZVPointerHandler Retry { get; set; } = null!;

    public ZVPointerHandler Next { get; set; } = null!;

    public BScorePanel Panel { get; set; } = null!;

    /// <summary>The scenario that has ended.</summary>
    public Scenario scenario { get; private set; } = null!;

    /// <param name="callMenu">Opens the menu.</param>
    /// <param name="loadScenario">Loads a scenario: this one again, or the one after it in the list.</param>
    public void SetActions(ScenarioManager scem, Action callMenu, Action<Scenario> loadScenario)
    {
        Object.Active = false;
        this.callMenu = callMenu;
        Menu.onClick += () => Leave(callMenu);
        Retry.onClick += () => Leave(() => loadScenario(scenario));
        Next.onClick += () => Leave(() => loadScenario(scem.list[(Array.IndexOf(scem.list, scenario) + 1) % scem.list.Length]));
    }

    /// <param name="updated">Whether this is the best score now.</param>
    public void On(ScenarioInfo si, bool updated)
    {
        (scenario, opened) = (si.scenario, Clock.Now);
        Object.Active = true;
        Panel.On(si, updated);
    }

    /// <summary>Whoever wanted to pause just as the drive ended gets to see the result.</summary>
    public bool GoBack()
    {
        if (Clock.Now >= opened + GlanceSeconds)
            Leave(callMenu!);
        return true;
    }

    void Leave(Action act)
    {
        act();
        Object.Active = false;
    }
}
