namespace Morningline.Railway;

/// <summary>A station sets conflicting routes in the order of their places. If that isn't the order of the trains, one holds up the others for good.</summary>
static class QueueCheck
{
    /// <summary>Seconds. Trains that come so close together may do so in another order.</summary>
    const float Play = 90;

    public static void Run(LLStaff timetable)
    {
        IEnumerable<Asked> requests = timetable.list.SelectMany((run, number) => run.rcInfo.Select(request => new Asked(timetable.lList[number], request)));
        foreach (var station in requests.GroupBy(asked => asked.Request.rc.station))
            CheckPlaces([.. station.OrderBy(asked => asked.Request.index)]);
    }

    static void CheckPlaces(Asked[] queue)
    {
        Dictionary<RouteController, Asked> last = [];
        foreach (Asked asked in queue)
        {
            foreach (RouteController conflicting in asked.Request.rc.fbList)
                if (last.TryGetValue(conflicting, out Asked? before) && before.Row != asked.Row && before.Due > asked.Due + Play)
                    throw Misplaced(queue, before, asked);
            last[asked.Request.rc] = asked;
        }
    }

    /// <summary>Of two requests in the wrong order, the one that contradicts more of the others is wrong.</summary>
    static RowException Misplaced(Asked[] queue, Asked early, Asked late)
    {
        int overtaken = queue.Count(other => other.Request.index > early.Request.index && other.Due + Play < early.Due);
        int overtaking = queue.Count(other => other.Request.index < late.Request.index && other.Due > late.Due + Play);
        return overtaken > overtaking ? Fault(early, "before", late) : Fault(late, "behind", early);

        static RowException Fault(Asked wrong, string side, Asked other) =>
            RequestCheck.Fault(wrong.Row, wrong.Request, nameof(LRCInfo.index), $"the place {wrong.Request.index} is {side} that of {other.Row}, whose train is due at {RowTime.Text(other.Due)}");
    }

    /// <summary>A request, and when its train comes or leaves by the route.</summary>
    sealed record Asked(LStaff Row, RouteController.RCInfo Request)
    {
        /// <summary>Seconds. So long before it passes a station, a train asks for its way.</summary>
        const float PassingLead = 150;

        public float Due { get; } = Array.Find(Request.staff.stopInfoList, stop => stop.station == Request.rc.station) is { dep: >= 0 } stop
            ? Request.rc.aspd.V == RCASPD.Arrival && stop.arr >= 0 ? stop.arr : stop.dep
            : Request.time + PassingLead;
    }
}
