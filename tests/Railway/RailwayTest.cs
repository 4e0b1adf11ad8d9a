using Morningline.Data;
using Morningline.Game;
using Morningline.Railway;
using Morningline.Sets;
using Morningline.Trains;
using Stage.Scene;

namespace Tests.Railway;

/// <summary>A test on the real network, fresh from its tables, with every turnout in its normal position.</summary>
public abstract class RailwayTest : StageTest
{
    protected RailwayTest()
    {
        Loaded = Load(out LBGeneralManager general);
        General = general;
        foreach (Track track in Loaded.trackList)
            track.Reset();
        foreach (Point point in Loaded.pointList)
            point.Reset();
    }

    /// <summary>The screens and templates of the main scene.</summary>
    protected LBGeneralManager General { get; }

    protected LRailway Loaded { get; }

    /// <summary>Loads the main scene, and the network into it.</summary>
    public static LRailway Load(out LBGeneralManager general)
    {
        MainScene.Register();
        Assert.True(Result(Scenes.Load("Main")));
        general = Scenes.Find("General")!.Get<LBGeneralManager>()!;
        return new(general);
    }

    /// <summary>The runs of a timetable of their own, all of them local trains.</summary>
    protected Staff[] Timetable(params LStaff[] rows) => new LLStaff(rows, new(Loaded), [new("普通", "local", "#173CFD", true)]).list;

    /// <summary>A train that rolls on as it is, with its front at a place on a track, and a run that asks for nothing unless one is given.</summary>
    protected Train TrainAt(Track track, double pos, LineDir dir, Staff? run = null, int cars = 4)
    {
        run ??= Timetable(new LStaff(0, "1", "local", dir, [], [], Nowhere))[0];
        FormationModel model = new(LFormationModelList.list().First(model => model.cars.Length == cars));
        return new(new(null), run, new(track, pos), dir, [new(new("Set", model.name, 0), model, General.formations, General.cockpitCanvas[0])]) { Omission = true };
    }

    /// <summary>One stop, for a run that never gets there.</summary>
    protected static LStopInfo[] Nowhere => [new(StopState.ARR, 7, [0], -1, -1)];

    protected Track TrackNamed(string name) => Loaded.trackList.Single(track => track.name == name);
}
