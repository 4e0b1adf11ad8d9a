using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Railway;

/// <summary>All stations: lets those with an interlocking set their routes, and knows the one nearest the view.</summary>
public sealed class StationManager(LStationManager loaded)
{
    readonly StationHome[] staList = loaded.staList;

    /// <summary>The stations set their routes once in so many steps.</summary>
    public int div => 60;

    public Station[] list { get; } = loaded.list;

    /// <summary>Orders the requests of each station, once the timetable has brought them.</summary>
    public void SortRCI()
    {
        foreach (StationHome station in staList)
            station.SortRCI();
    }

    public void LoadScenario()
    {
        foreach (StationHome station in staList)
            station.Reset();
        foreach (StationHome station in staList)
            station.CheckEx();
    }

    public void Run()
    {
        foreach (StationHome station in staList)
            station.Run();
    }

    /// <summary>Marks the station nearest to a point 100 m ahead of the view, among those with a track diagram.</summary>
    public void FrameUpdate()
    {
        StationHome nearest = staList[0];
        if (Camera.Main is { } camera)
        {
            Vector3 ahead = FloatingOrigin.LI.pos.ToVect(false) + 100 * camera.Transform.Forward;
            float least = float.MaxValue;
            foreach (StationHome station in staList)
            {
                float distance = Vector3.DistanceSquared(station.trans.LocalPosition, ahead);
                if (!station.HasDiagram || distance >= least)
                    continue;
                least = distance;
                nearest = station;
            }
        }
        foreach (StationHome station in staList)
            station.Near = station == nearest;
    }
}
