using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>Follows the trains through their day: each run has one, which begins its day with it or comes from another run, and goes on with the sets that it has.</summary>
sealed class TrainDay
{
    readonly LStaff[] rows;
    readonly Staff[] runs;
    readonly Dictionary<int, SetSize> sizes = SetSize.ByKind();
    readonly Consist[] trains;
    readonly LStaff?[] joinedBy;

    public TrainDay(LLStaff timetable, TrainItemData[] starts)
    {
        (rows, runs) = (timetable.lList, timetable.list);
        (trains, joinedBy) = (new Consist[rows.Length], new LStaff?[rows.Length]);
        CheckTrains(starts);
        foreach (TrainItemData start in starts)
        {
            SetSize[] sets = Array.ConvertAll(start.FormIDs, id => sizes[id]);
            if (start.staffDir > 0)
                Array.Reverse(sets);
            Follow(start.staffIdx, new(sets, start));
        }
        if (Array.Find(rows, row => row.next?.type == SNType.Waiting && joinedBy[row.number] is null) is { } alone)
            throw NextFault(alone, "no train comes to couple");
    }

    /// <summary>The train that takes up a run.</summary>
    public Consist this[int run] => trains[run];

    public static RowException NextFault(LStaff row, string fault) => new(row, nameof(row.next), fault);

    void Follow(int number, Consist train)
    {
        LStaff row = rows[number];
        trains[number] = train;
        runs[number].cars = train.Cars;
        if (row.next is not { } next)
            return;
        bool divides = next.type == SNType.UnCoupling;
        int count = train.Sets.Length;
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
                    GoOn(number, part.staff, divides ? [.. part.form.Select(set => train.Sets[set])] : train.Sets);
                    break;
            }
    }

    void FollowJoined(LStaff waiting)
    {
        if (trains[waiting.number] is { } front && joinedBy[waiting.number] is { } other && trains[other.number] is { } rear)
            GoOn(waiting.number, waiting.next!.elemList[0].staff, [.. front.Sets, .. rear.Sets]);
    }

    void GoOn(int from, int to, SetSize[] sets)
    {
        if (rows[to].dir != rows[from].dir)
            Array.Reverse(sets = [.. sets]);
        Follow(to, new(sets, trains[from].Start));
    }

    void CheckTrains(TrainItemData[] starts)
    {
        int[] count = new int[rows.Length];
        foreach (TrainItemData start in starts)
            count[start.staffIdx]++;
        foreach (LStaff row in rows)
            if (row.next is { type: not SNType.Coupling } next)
                foreach (LSNElem part in next.elemList)
                    count[part.staff]++;
        int wrong = Array.FindIndex(count, trains => trains != 1);
        if (wrong < 0)
            return;
        IEnumerable<string> from = rows
            .Where(row => row.next is { type: not SNType.Coupling } next && next.elemList.Any(part => part.staff == wrong))
            .Select(row => $"{row}")
            .Concat(starts.Where(start => start.staffIdx == wrong).Select(_ => "a starting position"));
        throw new RowException(rows[wrong], nameof(LStaff.number), count[wrong] == 0
            ? "no train takes the run up: it must be the next of another run, or have a starting position"
            : $"only one train can take the run up, but there are those of {string.Join(" and ", from)}");
    }
}
