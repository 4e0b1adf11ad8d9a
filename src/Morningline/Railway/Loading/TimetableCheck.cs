using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Finds what would leave trains standing, hours later and somewhere else, while the game loads.</summary>
public static class TimetableCheck
{
    /// <summary>Seconds. A train may be timed to go on shortly before it has come, and then leaves late.</summary>
    const float TightTurn = 60;

    /// <summary>Seconds. Trains that run close together may come in another order than that in which their routes are set.</summary>
    const float CloseTrains = 300;

    /// <param name="starts">The runs with which trains begin their day.</param>
    public static void Run(LLStaff timetable, LRailway.LCRailway railway, int[] starts)
    {
        RunCheck check = new(railway);
        for (int i = 0; i < timetable.list.Length; i++)
            check.Check(timetable.lList[i], timetable.list[i]);
        for (int i = 0; i < timetable.list.Length; i++)
            CheckNext(timetable, i);
        CheckTrains(timetable.lList, starts);
        CheckPlaces(timetable);
    }

    static void CheckNext(LLStaff timetable, int number)
    {
        LStaff row = timetable.lList[number];
        if (row.next is null)
            return;
        Staff run = timetable.list[number];
        foreach (LSNElem part in row.next.elemList)
        {
            LStaff nextRow = timetable.lList[part.staff];
            Staff next = timetable.list[part.staff];
            if (row.next.type == SNType.Coupling)
            {
                if (nextRow.next?.type != SNType.Waiting)
                    throw Fault($"{nextRow} doesn't wait for another train");
                continue;
            }
            if (next.dep >= 0 && next.dep + TightTurn < run.stopInfoList[^1].arr)
                throw Fault($"{nextRow} has left at {RowTime.Text(nextRow.stopInfos[0].dep)}, before this run ends at {RowTime.Text(row.stopInfos[^1].arr)}");
            if (next.routeList[0] != run.routeList[^1])
                throw Fault($"{nextRow} begins on {next.routeList[0]}, but this run ends on {run.routeList[^1]}");
        }
        if (row.next.type == SNType.UnCoupling && !row.next.elemList.SelectMany(part => part.form).Order().SequenceEqual(Enumerable.Range(0, row.next.elemList.Sum(part => part.form.Length))))
            throw Fault("each set of the train goes on with one of its parts");

        RowException Fault(string fault) => new(row, nameof(row.next), fault);
    }

    /// <summary>A station sets conflicting routes in the order of their requests: one that stands behind that of a much later train holds up its own, and all behind it.</summary>
    static void CheckPlaces(LLStaff timetable)
    {
        var requests = timetable.list.SelectMany((run, number) => run.rcInfo.Select(request => (Request: request, Row: timetable.lList[number])));
        foreach (var queue in requests.GroupBy(asked => asked.Request.rc.station))
        {
            Dictionary<RouteController, (RouteController.RCInfo Request, LStaff Row)> latest = [];
            foreach ((RouteController.RCInfo request, LStaff row) in queue.OrderBy(asked => asked.Request.index))
            {
                foreach (RouteController conflicting in request.rc.fbList)
                    if (latest.TryGetValue(conflicting, out var before) && before.Row != row && before.Request.time > request.time + CloseTrains)
                        throw RunCheck.RequestFault(row, request, nameof(request.index), $"the place {request.index} is behind that of {before.Row}, whose train comes only at {TimeManager.TimeStr(before.Request.time).Trim()}");
                if (!latest.TryGetValue(request.rc, out var last) || last.Request.time < request.time)
                    latest[request.rc] = (request, row);
            }
        }
    }

    /// <summary>Each run has one train, which begins its day with it or comes from another run.</summary>
    static void CheckTrains(LStaff[] rows, int[] starts)
    {
        int[] trains = new int[rows.Length];
        foreach (int start in starts)
        {
            _ = Rows.Pick(rows, start, "TrainInit", "staffIdx");
            trains[start]++;
        }
        foreach (LStaff row in rows)
            if (row.next is { type: not SNType.Coupling } next)
                foreach (LSNElem part in next.elemList)
                    trains[part.staff]++;
        int wrong = Array.FindIndex(trains, count => count != 1);
        if (wrong < 0)
            return;
        IEnumerable<string> from = rows
            .Where(row => row.next is { type: not SNType.Coupling } next && next.elemList.Any(part => part.staff == wrong))
            .Select(row => $"{row}")
            .Concat(starts.Where(start => start == wrong).Select(_ => "a starting position"));
        throw new RowException(rows[wrong], nameof(LStaff.number), trains[wrong] == 0
            ? "no train takes the run up: it must be the next of another run, or have a starting position"
            : $"only one train can take the run up, but there are those of {string.Join(" and ", from)}");
    }
}
