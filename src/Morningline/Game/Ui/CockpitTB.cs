using Morningline.Trains;
using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The cab screen, from which the player drives.</summary>
public sealed class CockpitTB : Component
{
    public MasconTBStandard mascon { get; set; } = null!;

    public Reverser reverser { get; set; } = null!;

    public HornPedal hornPedal { get; set; } = null!;

    public KTCockpitSounds sounds { get; set; } = null!;

    /// <summary>The running scenario, whose distance and score the screen shows.</summary>
    public ScenarioInfo? scenarioInfo { get; set; }

    /// <summary>Shows a train that has taken the focus.</summary>
    public void SetPremire(Train train) => Object.Active = true;

    /// <summary>Shows its state, once a frame.</summary>
    public void Run(Train train) { }

    /// <summary>The train is held at its stop.</summary>
    public void Stopped(Train train) { }

    /// <summary>Its stop counts.</summary>
    public void Arrived(Train train) { }

    /// <summary>It departs; the run has moved on to its next stop.</summary>
    public void ProceedSuper(Train train) { }

    /// <summary>The player has taken the handle from automatic operation.</summary>
    public void CancelAuto() { }

    /// <summary>Moves the controls to the right hand's side in landscape right, and to the left otherwise.</summary>
    public void Layout(Orientation orientation, float duration) { }
}
