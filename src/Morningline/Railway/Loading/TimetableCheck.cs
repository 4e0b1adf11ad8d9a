using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>Finds what would leave trains standing, hours later and somewhere else, while the game loads.</summary>
public static class TimetableCheck
{
    /// <param name="starts">The runs with which trains begin their day.</param>
    public static void Run(LLStaff timetable, LRailway.LCRailway railway, TrainItemData[] starts)
    {
        for (int i = 0; i < timetable.list.Length; i++)
            CheckWhole(timetable.lList[i], timetable.list[i], railway.routeList);
        for (int i = 0; i < timetable.list.Length; i++)
            CheckNext(timetable, i);
        TrainDay trains = new(timetable, starts);
        RunCheck check = new(railway);
        for (int i = 0; i < timetable.list.Length; i++)
            check.Check(timetable.lList[i], timetable.list[i], trains[i]);
        QueueCheck.Run(timetable);
    }

    /// <summary>A run has a way that trains can run over, and stops with marks.</summary>
    static void CheckWhole(LStaff row, Staff run, Route[] routes)
    {
        if (run.routeList.Length == 0)
            throw new RowException(row, nameof(row.routeList), "the run has no way");
        if (run.stopInfoList.Length == 0)
            throw new RowException(row, nameof(row.stopInfos), "the run has no stop");
        for (int i = 1; i < run.stopInfoList.Length; i++)
            if (run.stopInfoList[i].stopList.Length == 0)
                throw RunCheck.StopFault(row, run, i, nameof(LStopInfo.stopList), "there is no mark to stop at");
        foreach (Route route in run.routeList)
            for (int i = 0; i < route.limits.Length; i++)
                if (route.limits[i].Velocity <= 0)
                    throw new RowException($"Route {Array.IndexOf(routes, route)} \"{route.name}\", Limit {i}", "velocity", $"{route.limits[i].Velocity} km/h would hold up {row} for good");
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
                    throw TrainDay.NextFault(row, $"{nextRow} doesn't wait for another train");
                continue;
            }
            if (next.dep >= 0 && next.dep + RowTime.MostOverdueSeconds < run.stopInfoList[^1].arr)
                throw TrainDay.NextFault(row, $"{nextRow} has left at {RowTime.Text(nextRow.stopInfos[0].dep)}, before this run ends at {RowTime.Text(row.stopInfos[^1].arr)}");
            if (next.routeList[0] != run.routeList[^1])
                throw TrainDay.NextFault(row, $"{nextRow} begins on {next.routeList[0]}, but this run ends on {run.routeList[^1]}");
        }
    }
}
