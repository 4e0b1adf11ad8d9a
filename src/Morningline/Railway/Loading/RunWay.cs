namespace Morningline.Railway;

/// <summary>Measures along the way of a run, in metres from the beginning of its first route.</summary>
sealed class RunWay
{
    readonly Dictionary<Route, int> numbers = [];
    readonly Dictionary<int, Joint> joints = [];
    readonly List<LineDir> dirs = [];
    readonly List<double> begins = [];
    readonly Dictionary<Point, bool> positions = [];
    Route[] routes = [];

    public RunWay(LRailway.LCRailway railway)
    {
        for (int i = 0; i < railway.routeList.Length; i++)
            numbers.Add(railway.routeList[i], i);
        foreach (Point turnout in railway.pointList)
        {
            Join(turnout, true);
            Join(turnout, false);
        }

        void Join(Point turnout, bool assign)
        {
            (RouteEdge one, RouteEdge other) = (turnout.Path(assign).edge1.edge, turnout.Path(assign).edge2.edge);
            joints[Key(one.route, other.route)] = new(one.be, other.be, turnout, assign);
            joints[Key(other.route, one.route)] = new(other.be, one.be, turnout, assign);
        }
    }

    /// <summary>Where the last route begins.</summary>
    public double LastRoute => begins[^1];

    /// <summary>Follows the way of a run, and finds where no train can.</summary>
    public void Take(LStaff row, Staff run)
    {
        routes = run.routeList;
        dirs.Clear();
        begins.Clear();
        positions.Clear();
        dirs.Add(run.dir);
        begins.Add(0);
        for (int i = 1; i < routes.Length; i++)
        {
            if (!joints.TryGetValue(Key(routes[i - 1], routes[i]), out Joint? joint) || (i > 1 && joint.left != Far(dirs[^1])))
                throw new RowException(row, nameof(row.routeList), $"no train can go on from {row.routeList[i - 1]} {routes[i - 1]} to {row.routeList[i]} {routes[i]}");
            if (joint.left != Far(dirs[^1]))
                throw new RowException(row, nameof(row.dir), $"the run's way begins {run.dir.Reversed()}");
            dirs.Add(joint.entered == BE.B ? LineDir.FW : LineDir.RV);
            begins.Add(begins[^1] + routes[i - 1].length);
            positions[joint.turnout] = joint.assign;
        }
    }

    /// <summary>How far along the way a position is; null beside it.</summary>
    public double? Metres(Route route, double pos)
    {
        int i = Array.IndexOf(routes, route);
        return i < 0 ? null : begins[i] + (dirs[i] == LineDir.FW ? pos : route.length - pos);
    }

    /// <summary>Where a train comes to a circuit.</summary>
    public double? Metres(Circuit circuit)
    {
        int i = Array.IndexOf(routes, circuit.route);
        return i < 0 ? null : begins[i] + (dirs[i] == LineDir.FW ? circuit.begin : circuit.route.length - circuit.end);
    }

    /// <summary>The direction in which the run passes a route of its way.</summary>
    public LineDir Dir(Route route) => dirs[Array.IndexOf(routes, route)];

    /// <summary>Whether a mark on the way is for trains that run as this one does.</summary>
    public bool Faces(Stop mark) => mark.dir == (Dir(mark.routePos.route) == LineDir.FW ? LineUD.DW : LineUD.UP);

    /// <summary>The position in which the run needs a turnout; null beside its way.</summary>
    public bool? Position(Point turnout) => positions.TryGetValue(turnout, out bool assign) ? assign : null;

    /// <summary>The end of a route at which a train leaves it.</summary>
    static BE Far(LineDir dir) => dir == LineDir.FW ? BE.E : BE.B;

    int Key(Route from, Route to) => numbers[from] * numbers.Count + numbers[to];

    /// <summary>Where a train crosses from one route to another: the end at which it leaves, the one at which it enters, and the turnout between them.</summary>
    sealed record Joint(BE left, BE entered, Point turnout, bool assign);
}
