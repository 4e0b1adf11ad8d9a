namespace Morningline.Railway;

/// <summary>The distance from a position to a target on the way ahead of it.</summary>
public sealed class DistOnRoute
{
    /// <summary>Metres still to go.</summary>
    public double absoluteDist { get; private set; }

    /// <summary>The target's height.</summary>
    public double Altitude { get; private set; }

    public RoutePosA Dest { get; private set; }

    /// <summary>Measures along the routes of a run; on one route the distance has no sign.</summary>
    public void SetDest(Route[] routeList, RouteTrailer now, RoutePosA dest)
    {
        Dest = dest;
        Altitude = dest.altitude;
        LinePos<Route> from = now.routePos;
        int here = Array.IndexOf(routeList, from.line);
        int there = Array.IndexOf(routeList, dest.route);
        if (here == there)
        {
            absoluteDist = Math.Abs(from.pos - dest.pos);
            return;
        }
        absoluteDist = ToExit(from, now.vDir) + FromEntrance(dest, now.vDir);
        for (int i = here + 1; i < there; i++)
            absoluteDist += routeList[i].length;
    }

    /// <summary>Measures along the routes that a train may run; a target on its own route lies behind it when the distance is negative.</summary>
    public void SetDest(List<RouteDir> routeList, RouteTrailer now, RoutePosA dest)
    {
        Dest = dest;
        SetSpace(routeList, now);
    }

    /// <summary>Measures the distance to the same target anew.</summary>
    public void SetSpace(List<RouteDir> routeList, RouteTrailer now)
    {
        Altitude = Dest.altitude;
        LinePos<Route> from = now.routePos;
        int here = IndexOf(routeList, from.line);
        int there = IndexOf(routeList, Dest.route);
        if (here == there)
        {
            absoluteDist = (Dest.pos - from.pos) * (int)now.vDir;
            return;
        }
        // A target off the permitted way is measured as if the train reached its route in its present direction.
        absoluteDist = ToExit(from, now.vDir) + FromEntrance(Dest, there < 0 ? now.vDir : routeList[there].dir);
        for (int i = here + 1; i < there; i++)
            absoluteDist += routeList[i].route.length;
    }

    public void Run(double ds) => absoluteDist -= ds;

    public void Reset() => absoluteDist = 0;

    static double ToExit(LinePos<Route> from, LineDir dir) => dir == LineDir.FW ? from.line.length - from.pos : from.pos;

    static double FromEntrance(RoutePosA dest, LineDir dir) => dir == LineDir.FW ? dest.pos : dest.route.length - dest.pos;

    static int IndexOf(List<RouteDir> routeList, Route route)
    {
        for (int i = 0; i < routeList.Count; i++)
            if (routeList[i].route == route)
                return i;
        return -1;
    }
}
