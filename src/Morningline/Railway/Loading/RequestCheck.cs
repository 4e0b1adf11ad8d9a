namespace Morningline.Railway;

/// <summary>The routes that a run asks for lead its train along its whole way, and are set in time.</summary>
sealed class RequestCheck(RunWay way, RouteController[] controllers)
{
    readonly HashSet<RouteController> asked = [];
    readonly HashSet<CircuitHome> covered = [];

    /// <param name="stops">How far along the way the run stops.</param>
    /// <param name="front">How far along it the train's front is as the run begins.</param>
    public void Check(LStaff row, Staff run, double[] stops, double front)
    {
        asked.Clear();
        covered.Clear();
        for (int i = 0; i < row.rcInfo.Length; i++)
        {
            RouteController.RCInfo request = run.rcInfo[i];
            RouteController route = request.rc;
            if (!asked.Add(route))
                throw Fault(row, request, nameof(LRCInfo.id), "the run asks for it twice");
            if (way.Metres(route.keyCir) is null)
                throw Fault(row, request, nameof(LRCInfo.id), $"the route is for trains that come over {route.keyCir}, which isn't on the run's way");
            if (RowTime.Fault(row.rcInfo[i].time) is { } fault)
                throw Fault(row, request, nameof(LRCInfo.time), fault);
            if (route.type == RouteController.RCType.Overrun)
                continue;
            if (WhyUnfit(run, request) is { } reason)
                throw Fault(row, request, nameof(LRCInfo.id), reason);
            if (LateFor(run, request, stops) is { } missed)
                throw Fault(row, request, nameof(LRCInfo.time), $"{RowTime.Text(request.time)} is too late for the {missed}");
            covered.UnionWith(route.taken);
        }
        // A train that couples stops short of its mark.
        CheckCover(row, run, front, run.next is { type: SNType.Coupling } ? way.LastRouteBegin : stops[^1]);
    }

    public static RowException Fault(LStaff row, RouteController.RCInfo request, string field, string fault) =>
        new($"{row}, request for the route {request.id} {request.rc.name}", field, fault);

    /// <summary>What a route locks beside the way of its train, nobody would free.</summary>
    string? WhyUnfit(Staff run, RouteController.RCInfo request)
    {
        RouteController route = request.rc;
        if (request == run.rcInfo[0] && route is { aspd.FirstDepart: false, keyCir: CircuitHome })
            return "a run can't begin with it, since its FirstDepart is false";
        if (Array.Find(route.ppInfo, turnout => way.Position(turnout.point) == !turnout.assign) is { } wrong)
            return $"the route sets the turnout {wrong.Name} {wrong.assign}, but the run's way needs it {!wrong.assign}";
        if (Array.Find(route.taken, circuit => way.Metres(circuit) is null) is { } beside)
            return $"the route leads over {beside}, which isn't on the run's way";
        return way.Dir(route.searchCir.route) == route.LineDir ? null : $"the route's dir is {route.dir}, but the run comes the other way";
    }

    /// <summary>The route is set only after its time.</summary>
    string? LateFor(Staff run, RouteController.RCInfo request, double[] stops)
    {
        RouteController route = request.rc;
        if (route.aspd.V == RCASPD.Departure && Array.Find(run.stopInfoList, stop => stop.station == route.station) is { dep: >= 0 } left)
            return request.time > left.dep ? $"departure from {left.station.name} at {RowTime.Text(left.dep)}" : null;
        double? begin = way.Metres(route.searchCir);
        int next = Array.FindIndex(stops, at => at >= begin);
        return next >= 0 && run.stopInfoList[next] is { arr: >= 0 } after && request.time > after.arr ? $"arrival at {after.station.name} at {RowTime.Text(after.arr)}" : null;
    }

    /// <summary>A train waits for good at a circuit that no route was set over.</summary>
    void CheckCover(LStaff row, Staff run, double front, double end)
    {
        foreach (CircuitHome circuit in run.routeList.SelectMany(route => route.circuitList.FW).OfType<CircuitHome>())
        {
            if (covered.Contains(circuit) || way.Metres(circuit) is not { } begin || begin <= front || begin >= end)
                continue;
            IEnumerable<string> fitting = controllers.Index()
                .Where(route => route.Item.type != RouteController.RCType.Overrun && Array.IndexOf(route.Item.taken, circuit) >= 0)
                .Select(route => $"{route.Index} {route.Item.name}");
            throw new RowException(row, nameof(row.rcInfo), $"the run asks for no route over {circuit}. These would do: {string.Join(", ", fitting)}");
        }
    }
}
