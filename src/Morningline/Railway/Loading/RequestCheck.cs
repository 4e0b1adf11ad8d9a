namespace Morningline.Railway;

/// <summary>Compares the routes that trains ask for at each station: when they do, and in which places.</summary>
static class RequestCheck
{
    /// <summary>Seconds. Trains that come so close together may do so in another order than that of their places.</summary>
    const float Play = 50;

    public static void Run(LLStaff timetable)
    {
        Asked[] requests = [.. timetable.list.SelectMany((run, number) => run.rcInfo.Select(request => new Asked(timetable.lList[number], request)))];
        foreach (var route in requests.Where(asked => asked.Stops).GroupBy(asked => asked.Request.rc))
            CheckTimes([.. route]);
        foreach (var station in requests.GroupBy(asked => asked.Request.rc.station))
            CheckPlaces([.. station.OrderBy(asked => asked.Request.index)]);
    }

    /// <summary>All runs ask for a route equally long before their time.</summary>
    static void CheckTimes(Asked[] route)
    {
        Array.Sort(route, static (one, other) => one.Lead.CompareTo(other.Lead));
        Asked usual = route[(route.Length - 1) / 2];
        foreach (Asked asked in (ReadOnlySpan<Asked>)[route[0], route[^1]])
            if (Math.Abs(asked.Lead - usual.Lead) > Play)
                throw asked.Fault(nameof(LRCInfo.time),
                    $"{RowTime.Text(asked.Request.time)} doesn't fit {RowTime.Text(asked.Due)}, the run's time at {asked.Request.rc.station.name}. As {usual.Row} asks for the route, {RowTime.Text(asked.Due - usual.Lead)} would");
    }

    /// <summary>A station sets conflicting routes in the order of their places. If that isn't the order of the trains, one holds up the others for good.</summary>
    static void CheckPlaces(Asked[] queue)
    {
        Dictionary<RouteController, int> last = [];
        Dictionary<RouteController.RCInfo, int> places = [];
        for (int i = 0; i < queue.Length; i++)
        {
            Asked asked = queue[i];
            RouteController.RCInfo request = asked.Request;
            int begin = places[request] = i;
            foreach (RouteController.RCInfo part in request.staff.rcInfo)
                if (request.BelongsTo(part) && places.TryGetValue(part, out int place) && place < begin)
                    begin = place;
            foreach (RouteController conflicting in request.rc.fbList)
            {
                if (!last.TryGetValue(conflicting, out int place) || queue[place] is var before && before.Request.staff == request.staff)
                    continue;
                if (before.Due > asked.Due + Play)
                    throw Misplaced(queue, place, i);
                if (place > begin)
                    throw asked.Fault(nameof(LRCInfo.index), $"the place {before.Request.index} of {before.Row} lies between it and {queue[begin].Request.index}, the first of this train's way");
            }
            last[request.rc] = i;
        }
    }

    /// <summary>Of two requests in the wrong order, the one that contradicts more of the others is wrong.</summary>
    static RowException Misplaced(Asked[] queue, int early, int late)
    {
        Asked before = queue[early], behind = queue[late];
        return queue[early..].Count(other => other.Due + Play < before.Due) > queue[..late].Count(other => other.Due > behind.Due + Play)
            ? Fault(before, "before", behind)
            : Fault(behind, "behind", before);

        static RowException Fault(Asked wrong, string side, Asked other) =>
            wrong.Fault(nameof(LRCInfo.index), $"the place {wrong.Request.index} is {side} that of {other.Row}, whose train is due at {RowTime.Text(other.Due)}");
    }

    /// <summary>A request, and when its train comes or leaves by the route.</summary>
    sealed class Asked
    {
        /// <summary>Seconds. So long before it passes a station, a train asks for its way.</summary>
        const float PassingLead = 150;

        public Asked(LStaff row, RouteController.RCInfo request)
        {
            (Row, Request) = (row, request);
            RouteController route = request.rc;
            StopInfo? stop = Array.Find(request.staff.stopInfoList, stop => stop.station == route.station);
            if (stop is null && route.aspd.V == RCASPD.Departure)
                throw Fault(nameof(LRCInfo.id), $"trains leave {route.station.name} by it, but the run doesn't stop there");
            Stops = stop is { dep: >= 0 };
            Due = !Stops ? request.time + PassingLead : route.aspd.V == RCASPD.Arrival ? stop!.arr : stop!.dep;
        }

        public LStaff Row { get; }

        public RouteController.RCInfo Request { get; }

        /// <summary>Whether the run stops at the station, at a time that the timetable knows.</summary>
        public bool Stops { get; }

        public float Due { get; }

        public float Lead => Due - Request.time;

        public RowException Fault(string field, string fault) => RunCheck.RequestFault(Row, Request, field, fault);
    }
}
