namespace Morningline.Railway;

/// <summary>Measures along the way of a run, in metres from the beginning of its first route.</summary>
sealed class RunWay
{
    readonly Dictionary<Route, int> numbers = [];
    readonly Dictionary<int, Joint> joints = [];

    /// <summary>How far along the way each of its routes begins, and the direction in which the run passes it.</summary>
    readonly Dictionary<Route, (double Begin, LineDir Dir)> passed = [];

    readonly Dictionary<Point, bool> positions = [];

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

    public double LastRouteBegin { get; private set; }

    /// <summary>Follows the way of a run, and finds where no train can.</summary>
    public void Follow(LStaff row, Staff run)
    {
        Route[] routes = run.routeList;
        (double begin, LineDir dir) = (0, run.dir);
        passed.Clear();
        positions.Clear();
        passed.Add(routes[0], (begin, dir));
        for (int i = 1; i < routes.Length; i++)
        {
            if (!joints.TryGetValue(Key(routes[i - 1], routes[i]), out Joint? joint) || (i > 1 && joint.left != ExitEnd(dir)))
                throw new RowException(row, nameof(row.routeList), $"no train can go on from {row.routeList[i - 1]} {routes[i - 1]} to {row.routeList[i]} {routes[i]}");
            if (joint.left != ExitEnd(dir))
                throw new RowException(row, nameof(row.dir), $"the run's way begins {run.dir.Reversed()}");
            begin += routes[i - 1].length;
            dir = joint.entered == BE.B ? LineDir.FW : LineDir.RV;
            passed.TryAdd(routes[i], (begin, dir));
            positions[joint.turnout] = joint.assign;
        }
        LastRouteBegin = begin;
    }

    /// <summary>How far along the way a position is; null beside it.</summary>
    public double? Metres(Route route, double pos) =>
        passed.TryGetValue(route, out var way) ? way.Begin + (way.Dir == LineDir.FW ? pos : route.length - pos) : null;

    /// <summary>Where a train comes to a circuit.</summary>
    public double? Metres(Circuit circuit) =>
        passed.TryGetValue(circuit.route, out var way) ? way.Begin + (way.Dir == LineDir.FW ? circuit.begin : circuit.route.length - circuit.end) : null;

    /// <summary>The direction in which the run passes a route of its way.</summary>
    public LineDir Dir(Route route) => passed[route].Dir;

    /// <summary>Whether a mark on the way is for trains that run as this one does.</summary>
    public bool Faces(Stop mark) => mark.dir == (Dir(mark.routePos.route) == LineDir.FW ? LineUD.DW : LineUD.UP);

    /// <summary>The position in which the run needs a turnout; null beside its way.</summary>
    public bool? Position(Point turnout) => positions.TryGetValue(turnout, out bool assign) ? assign : null;

    static BE ExitEnd(LineDir dir) => dir == LineDir.FW ? BE.E : BE.B;

    int Key(Route from, Route to) => numbers[from] * numbers.Count + numbers[to];

    /// <summary>Where a train crosses from one route to another: the end at which it leaves, the one at which it enters, and the turnout between them.</summary>
    sealed record Joint(BE left, BE entered, Point turnout, bool assign);
}
