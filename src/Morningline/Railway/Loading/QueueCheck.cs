namespace Morningline.Railway;

/// <summary>A station sets conflicting routes in the order of their places. If that isn't the order of the trains, one holds up the others for good.</summary>
static class QueueCheck
{
    /// <summary>Trains that come so close together may do so in another order.</summary>
    const float PlaySeconds = 90;

    public static void Run(LLStaff timetable)
    {
        IEnumerable<Entry> entries = timetable.list.SelectMany((run, number) => run.rcInfo.Select(request => new Entry(timetable.lList[number], request)));
        foreach (var station in entries.GroupBy(entry => entry.Request.rc.station))
            CheckPlaces([.. station.OrderBy(entry => entry.Request.index)]);
    }

    static void CheckPlaces(Entry[] queue)
    {
        Dictionary<RouteController, Entry> last = [];
        foreach (Entry entry in queue)
        {
            foreach (RouteController conflicting in entry.Request.rc.fbList)
                if (last.TryGetValue(conflicting, out Entry? before) && before.Row != entry.Row && before.Due > entry.Due + PlaySeconds)
                    throw Misplaced(queue, before, entry);
            last[entry.Request.rc] = entry;
        }
    }

    /// <summary>Of two requests in the wrong order, the one that contradicts more of the others is wrong.</summary>
    static RowException Misplaced(Entry[] queue, Entry early, Entry late)
    {
        int overtaken = queue.Count(other => other.Request.index > early.Request.index && other.Due + PlaySeconds < early.Due);
        int overtaking = queue.Count(other => other.Request.index < late.Request.index && other.Due > late.Due + PlaySeconds);
        return overtaken > overtaking ? Fault(early, "before", late) : Fault(late, "behind", early);

        static RowException Fault(Entry wrong, string side, Entry other) =>
            RequestCheck.Fault(wrong.Row, wrong.Request, nameof(LRCInfo.index), $"the place {wrong.Request.index} is {side} that of {other.Row}, whose train is due at {RowTime.Text(other.Due)}");
    }

    /// <summary>A request, and when its train comes or leaves by the route.</summary>
    sealed record Entry(LStaff Row, RouteController.RCInfo Request)
    {
        /// <summary>So long before it passes a station, a train asks for its way.</summary>
        const float PassingLeadSeconds = 150;

        public float Due { get; } = Array.Find(Request.staff.stopInfoList, stop => stop.station == Request.rc.station) is { dep: >= 0 } stop
            ? Request.rc.aspd.V == RCASPD.Arrival && stop.arr >= 0 ? stop.arr : stop.dep
            : Request.time + PassingLeadSeconds;
    }
}
