using Morningline.Trains;
using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>Passes on what happens to the train in focus: to the scenario, which scores it, and to the screens.</summary>
sealed class CabWatcher(GeneralManager general, LBGeneralManager scene) : ITrainWatcher
{
    /// <summary>Every train is driven from the first one.</summary>
    readonly CockpitTB cockpit = scene.cockpitCanvas[0];

    public void Ran(Train train, double ds) => general.si?.Run(ds, train.ato.ApplyATS, train.physics.accel);

    public void Held(Train train) => cockpit.Stopped(train);

    public void Arrived(Train train)
    {
        general.si?.Stopped(train.ato.stopOP.calcDist);
        cockpit.Arrived(train);
        scene.canvasSystem.Stopped();
    }

    public void Finished(Train train) => general.si?.Finished();

    public void Closes(Train train) => ToNormalTime();

    public void Departs(Train train)
    {
        cockpit.ProceedSuper(train);
        ToNormalTime();
    }

    public void Prohibited(Train train) => general.si?.Prohibition();

    public void Follow(Train train) => general.SetPremire(train);

    void ToNormalTime()
    {
        scene.canvasSystem.Depart();
        FFManager.SetSpeed(0);
    }
}
