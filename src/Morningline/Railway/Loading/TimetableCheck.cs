using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>Finds what would leave trains standing, hours later and somewhere else, while the game loads.</summary>
public static class TimetableCheck
{
    /// <summary>Seconds. A train may be timed to go on shortly before it has come, and then leaves late.</summary>
    const float TightTurn = 60;

    /// <summary>Seconds. Trains that run close together may come in another order than that in which their routes are set.</summary>
    const float CloseTrains = 300;

    /// <param name="starts">The runs with which trains begin their day.</param>
    public static void Run(LLStaff timetable, LRailway.LCRailway railway, TrainItemData[] starts)
    {
        RunCheck check = new(railway);
        for (int i = 0; i < timetable.list.Length; i++)
            check.Check(timetable.lList[i], timetable.list[i]);
        for (int i = 0; i < timetable.list.Length; i++)
            CheckNext(timetable, i);
        CheckTrains(timetable.lList, starts);
        CheckSets(timetable.lList, starts);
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
                    throw NextFault(row, $"{nextRow} doesn't wait for another train");
                continue;
            }
            if (next.dep >= 0 && next.dep + TightTurn < run.stopInfoList[^1].arr)
                throw NextFault(row, $"{nextRow} has left at {RowTime.Text(nextRow.stopInfos[0].dep)}, before this run ends at {RowTime.Text(row.stopInfos[^1].arr)}");
            if (next.routeList[0] != run.routeList[^1])
                throw NextFault(row, $"{nextRow} begins on {next.routeList[0]}, but this run ends on {run.routeList[^1]}");
        }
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
                {
                    if (!latest.TryGetValue(conflicting, out var before) || before.Row == row || before.Request.time <= request.time + CloseTrains)
                        continue;
                    // The one that contradicts more of the others is wrong.
                    int overtaken = queue.Count(other => other.Request.index > before.Request.index && other.Request.time + CloseTrains < before.Request.time);
                    int overtaking = queue.Count(other => other.Request.index < request.index && other.Request.time > request.time + CloseTrains);
                    throw overtaken > overtaking
                        ? Fault(before.Row, before.Request, "before", row, request)
                        : Fault(row, request, "behind", before.Row, before.Request);
                }
                if (!latest.TryGetValue(request.rc, out var last) || last.Request.time < request.time)
                    latest[request.rc] = (request, row);
            }
        }

        static RowException Fault(LStaff row, RouteController.RCInfo request, string side, LStaff other, RouteController.RCInfo others) =>
            RunCheck.RequestFault(row, request, nameof(request.index), $"the place {request.index} is {side} that of {other}, whose train comes at {RowTime.Text(others.time)}");
    }

    /// <summary>Follows the trains through their day: each goes on with the sets that it has, and who waits for another train is joined by one.</summary>
    static void CheckSets(LStaff[] rows, TrainItemData[] starts)
    {
        int[] sets = new int[rows.Length];
        LStaff?[] joinedBy = new LStaff?[rows.Length];
        foreach (TrainItemData start in starts)
            Follow(rows[start.staffIdx], start.formIDs.Split(',').Length);
        if (Array.Find(rows, row => row.next?.type == SNType.Waiting && joinedBy[row.number] is null) is { } alone)
            throw NextFault(alone, "no train comes to couple");

        void Follow(LStaff row, int count)
        {
            sets[row.number] = count;
            if (row.next is not { } next)
                return;
            bool divides = next.type == SNType.UnCoupling;
            IEnumerable<int> goingOn = next.elemList.SelectMany(part => part.form).Order();
            if (!goingOn.SequenceEqual(Enumerable.Range(0, divides ? count : 1)) || Array.Exists(next.elemList, part => part.form.Length == 0))
                throw NextFault(row, divides ? $"each of the train's sets, 0 to {count - 1}, goes on with one part" : "a train that isn't divided goes on as [0]");
            foreach (LSNElem part in next.elemList)
                switch (next.type)
                {
                    case SNType.Waiting:
                        FollowJoined(row);
                        break;
                    case SNType.Coupling:
                        if (joinedBy[part.staff] is { } other)
                            throw NextFault(row, $"{other} couples to {rows[part.staff]} already");
                        joinedBy[part.staff] = row;
                        FollowJoined(rows[part.staff]);
                        break;
                    default:
                        Follow(rows[part.staff], divides ? part.form.Length : count);
                        break;
                }
        }

        void FollowJoined(LStaff waiting)
        {
            if (sets[waiting.number] > 0 && joinedBy[waiting.number] is { } other)
                Follow(rows[waiting.next!.elemList[0].staff], sets[waiting.number] + sets[other.number]);
        }
    }

    /// <summary>Each run has one train, which begins its day with it or comes from another run.</summary>
    static void CheckTrains(LStaff[] rows, TrainItemData[] starts)
    {
        int[] trains = new int[rows.Length];
        foreach (TrainItemData start in starts)
            trains[Rows.Pick(rows, start.staffIdx, start, nameof(start.staffIdx)).number]++;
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
            .Concat(starts.Where(start => start.staffIdx == wrong).Select(_ => "a starting position"));
        throw new RowException(rows[wrong], nameof(LStaff.number), trains[wrong] == 0
            ? "no train takes the run up: it must be the next of another run, or have a starting position"
            : $"only one train can take the run up, but there are those of {string.Join(" and ", from)}");
    }

    static RowException NextFault(LStaff row, string fault) => new(row, nameof(row.next), fault);
}
