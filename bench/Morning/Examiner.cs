using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Rides with the train in focus, and notes how it is driven.</summary>
sealed class Examiner : ITrainWatcher
{
    readonly TrainManager trains;
    readonly ITrainWatcher? game;

    /// <summary>The accelerations of the last second, one a step.</summary>
    readonly float[] accels = new float[60];
    int step;
    float lastRan;
    bool isUnderWay;
    bool intervened;
    Notch? notch;

    public Examiner(TrainManager trains)
    {
        this.trains = trains;
        game = trains.Watcher;
        trains.Watcher = this;
    }

    /// <summary>Where each stop ended, in centimetres before its mark.</summary>
    public List<double> StopErrors { get; } = [];

    /// <summary>Where the automatic stop has acted.</summary>
    public List<string> Interventions { get; } = [];

    /// <summary>How often the notch has changed.</summary>
    public int NotchChanges { get; private set; }

    /// <summary>The strongest change of the acceleration within a second, in km/h/s.</summary>
    public float StrongestJolt { get; private set; }

    public void Ran(Train train, double ds)
    {
        isUnderWay = true;
        if (train.ato.ApplyATS && !intervened)
            Interventions.Add(Place(train));
        intervened = train.ato.ApplyATS;
        if (notch != train.ato.notch)
            NotchChanges++;
        notch = train.ato.notch;
        // Before a signal at stop a train stands without being run.
        if (TimeManager.Now - lastRan > 0.5f)
            NoteStandstill();
        lastRan = TimeManager.Now;
        NoteAccel(train.physics.accel);
        game?.Ran(train, ds);
    }

    public void BellRings(Train train) => game?.BellRings(train);

    public void Held(Train train)
    {
        NoteStandstill();
        game?.Held(train);
    }

    public void Arrived(Train train)
    {
        // A scenario may begin at a stop.
        if (isUnderWay)
            StopErrors.Add(train.ato.stopOP.calcDist * 100);
        isUnderWay = false;
        game?.Arrived(train);
    }

    public void Finished(Train train) => game?.Finished(train);

    public void DoorsClose(Train train) => game?.DoorsClose(train);

    public void Departs(Train train) => game?.Departs(train);

    public void BacksIntoCircuit(Train train) => game?.BacksIntoCircuit(train);

    public void GoesOnAs(Train before, Train after) => game?.GoesOnAs(before, after);

    void NoteStandstill()
    {
        NoteAccel(0);
        Array.Clear(accels);
    }

    void NoteAccel(float accel)
    {
        ref float before = ref accels[step++ % accels.Length];
        StrongestJolt = Math.Max(StrongestJolt, Math.Abs(accel - before));
        before = accel;
    }

    static string Place(Train train) =>
        $"{train.StaffName}, {train.ato.stopOP.calcDist:0} m before its mark at {train.staffInfo.stopInfo.name}: {train.physics.velocity:0} km/h, stopped by {Intervention.Cause(train.ato)}";
}
