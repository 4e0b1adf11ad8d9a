using Morningline.Trains;
using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>Passes on what happens to the trains: that of the scenario is scored, and the one in focus is shown.</summary>
sealed class CabWatcher(GeneralManager general, LBGeneralManager scene) : ITrainWatcher
{
    /// <summary>Every train is driven from the first one.</summary>
    readonly CockpitTB cockpit = scene.cockpitCanvas[0];

    public void Ran(Train train, double ds) => ScenarioOf(train)?.Run(ds, train.ato.ApplyATS, train.Accel);

    public void BellRings(Train train) => cockpit.sounds.KO_ATCBell.Play();

    public void Held(Train train) => cockpit.Stopped(train);

    public void Arrived(Train train)
    {
        ScenarioOf(train)?.Stopped(train.ato.stopOP.calcDist);
        cockpit.Arrived(train);
        scene.canvasSystem.Stopped();
    }

    public void DoorsClose(Train train) => ToNormalTime();

    public void Departs(Train train)
    {
        cockpit.ProceedSuper(train);
        ToNormalTime();
    }

    public void Finished(Train train) => ScenarioOf(train)?.Finished();

    public void BacksIntoCircuit(Train train) => general.si?.Prohibition();

    public void GoesOnAs(Train before, Train after) => general.Follow(before, after);

    /// <summary>The running scenario, if that train is its own. Of any other train the player is only a guest.</summary>
    ScenarioInfo? ScenarioOf(Train train) => train == general.ownTrain ? general.si : null;

    void ToNormalTime()
    {
        scene.canvasSystem.Depart();
        FFManager.SetSpeed(0);
    }
}
