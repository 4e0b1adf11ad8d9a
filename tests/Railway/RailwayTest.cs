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
        MainScene.Register();
        Result(Scenes.Load("Main"));
        Loaded = new(Scenes.Find("General")!.Get<LBGeneralManager>()!);
        foreach (Track track in Loaded.trackList)
            track.Reset();
        foreach (Point point in Loaded.pointList)
            point.Reset();
    }

    protected LRailway Loaded { get; }

    /// <summary>The runs of a timetable of their own, all of them local trains.</summary>
    protected List<Staff> Timetable(Func<LLStaff, LStaff[]> rows) =>
        new LLStaff(rows, new(new(Loaded), [new("普通", "local", "#173CFD", true)])).list;

    /// <summary>A train of four cars with its front at a place on a track, and a run that asks for nothing unless one is given.</summary>
    protected Train TrainAt(Track track, double pos, LineDir dir, Staff? run = null, int cars = 4) =>
        new(run ?? Timetable(l => [new("1", 0, 0, dir, _ => [], [], _ => [], l)])[0], new(track, pos), dir, length: 20 * cars, cars, new Listener());

    protected Track TrackNamed(string name) => Loaded.trackList.Single(track => track.name == name);
}
