using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Motion;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Owns the game: moves the world on, begins and ends scenarios, and keeps the point of view from which the world is drawn.</summary>
public sealed class GeneralManager : ITrainWatcher
{
    /// <summary>A long step is worth so many fixed ones.</summary>
    const int CoarseSteps = 60;

    /// <summary>A scenario begins so many seconds before its time.</summary>
    const float LeadIn = 5;

    /// <summary>The floating origin: whatever moves is placed relative to it, so that nothing trembles far out.</summary>
    public static ZLocInfo LI;

    readonly LBGeneralManager scene;
    readonly LTrainManager loaded;
    readonly TrackManager tkm;
    readonly StationManager stm;
    int frame;

    public GeneralManager(LBGeneralManager scene, LTrainManager loaded)
    {
        this.scene = scene;
        this.loaded = loaded;
        tkm = new(loaded.rl.trackList);
        stm = new(loaded.rl.lsm);
        stm.SortRCI();
        tnm = new(scene.frustum) { Watcher = this };
        srm = new(loaded.staffList);
    }

    public TrainManager tnm { get; }

    public ScenarioManager srm { get; }

    /// <summary>The running scenario; none when the last one has ended.</summary>
    public ScenarioInfo? si { get; private set; }

    public bool paused { get; set; }

    /// <summary>Places a transform at a world location as seen from the floating origin.</summary>
    public static void SetTrans(ZLocInfo li, Transform transform, bool reverse)
    {
        li.pos -= LI.pos;
        li.SetToTransform(transform, reverse);
    }

    /// <summary>Begins the railway's day: every track is free, and every train stands where it begins.</summary>
    public void BeginDay()
    {
        TimeManager.Reset();
        tkm.LoadScenario();
        stm.LoadScenario();
        foreach (Point turnout in loaded.rl.pointList)
            turnout.Reset();
        tnm.LoadScenario(loaded);
        tkm.LoadSignal();
    }

    /// <summary>Moves the world on to a few seconds before the scenario's time, and puts the player into its train.</summary>
    public async Task LoadScenario(Scenario scenario)
    {
        scene.textLoading.Text = "Scenario Loading...";
        Clock.FrameRate = 15;
        await MainThread.Delay(100);
        si = new(scenario, this);
        BeginDay();
        tnm.ForceUnvisible(true);
        Clock.Scale = 0;
        await Skip(scenario.StartTime - LeadIn);
        tnm.ForceUnvisible(false);
        FFManager.mode = FFManager.Mode.Single;
        Clock.Scale = 1;
        Clock.FrameRate = 60;
        if (tnm.trainList.Find(train => train.staffInfo.staff == scenario.staff) is { } train)
            Follow(train);
        paused = false;
    }

    public void FixedStep()
    {
        if (paused)
            return;
        if (FFManager.view)
        {
            for (int i = 0; i < FFManager.Speed; i++)
            {
                TimeManager.FixedStep(Clock.Step);
                if (frame++ % stm.div == 0)
                    stm.Run();
                tnm.FixedStep(Clock.Step);
            }
            return;
        }
        for (int i = 0; i < FFManager.Speed; i++)
            CoarseStep(CoarseSteps * Clock.Step);
    }

    /// <summary>A step in which the stations work too.</summary>
    public void CoarseStep(float dt)
    {
        TimeManager.FixedStep(dt);
        stm.Run();
        tnm.FixedStep(dt);
    }

    /// <summary>A step of the hours before a scenario, once the clock has been set on.</summary>
    public void LightStep()
    {
        stm.Run();
        tnm.FixedStepLite();
    }

    public void FrameUpdate()
    {
        if (paused)
            return;
        stm.FrameUpdate();
        tnm.FrameUpdate();
    }

    /// <summary>Ends the running scenario.</summary>
    /// <param name="updated">Whether its score is the best one now.</param>
    public void Finished(bool updated)
    {
        si = null;
        paused = true;
        tnm.Paused(true);
    }

    public void Follow(Train train)
    {
        tnm.trainList.Find(other => other.isPremire)?.SetPremire(false);
        train.SetPremire(true);
    }

    void ITrainWatcher.Ran(Train train, double ds) => si?.Run(ds, train.ato.ApplyATS, train.physics.accel);

    void ITrainWatcher.Held(Train train) { }

    void ITrainWatcher.Arrived(Train train) => si?.Stopped(train.ato.stopOP.calcDist);

    void ITrainWatcher.Finished(Train train) => si?.Finished();

    void ITrainWatcher.Closes(Train train) => FFManager.SetSpeed(0);

    void ITrainWatcher.Departs(Train train) => FFManager.SetSpeed(0);

    void ITrainWatcher.Prohibited(Train train) => si?.Prohibition();

    /// <summary>Lets the hours pass without anyone watching, in ever shorter steps.</summary>
    async Task Skip(float target)
    {
        FFManager.mode = FFManager.Mode.Skipping;
        float dt = 8.2f;
        while (TimeManager.Skip(target, dt))
        {
            LightStep();
            if (frame++ % 11 != 0)
                continue;
            await MainThread.Delay(1);
            if (target - TimeManager.Now < 1800)
            {
                FFManager.mode = FFManager.Mode.SkippingLastHour;
                dt = target - TimeManager.Now < 20 ? 1 : 4.1f;
            }
            scene.textLoading.Text = TimeManager.NowStr;
        }
    }
}
