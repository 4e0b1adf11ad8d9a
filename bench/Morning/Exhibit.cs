using Morningline.Data;
using Morningline.Railway;
using Morningline.Trains;

namespace Morning;

/// <summary>A train that is put on a track to be looked at: at a stop with its doors open, or anywhere else as it would pass.</summary>
static class Exhibit
{
    /// <param name="model">The name of its formation model.</param>
    /// <param name="near">It stands at the stop nearest to this place where trains of its kind call.</param>
    /// <param name="front">Where its front is instead, with all doors closed.</param>
    public static void Place(LoadedGame world, Track track, string model, double near, double? front)
    {
        Formation[] sets = [.. world.Stock.formList.Where(set => set.model.name == model).DistinctBy(set => set.rid)];
        if (sets.Length == 0)
            throw new ArgumentException($"There is no {model}, only {string.Join(", ", LFormationModelList.list().Select(row => row.name))}");
        (Formation set, Staff run, int count) = sets.SelectMany(set => Calls(world, track, set)).MinBy(call => Math.Abs(TrackPos(call) - near));
        if (set is null)
            throw new ArgumentException($"No {model} stops along {track.name}");
        foreach (Train other in world.Trains.trainList)
            other.transform.Object.Active = false;
        world.Trains.trainList.Clear();
        double pos = front ?? TrackPos((set, run, count));
        set.Reset();
        Train train = new(world.Trains, run, new(track, pos), run.dir, [set]);
        world.Trains.trainList.Add(train);
        while (train.staffInfo.count < count)
            train.staffInfo.Proceed();
        train.clipper.ForceVisible(true);
        if (front is null)
            train.fm.Door(open: true, start: true);
        Console.WriteLine($"{set.name} to {run.dest} has its front at {pos:0.0} m");
    }

    /// <summary>Where passengers get on along a track: on which run, and at which of its stops.</summary>
    static IEnumerable<(Formation Set, Staff Run, int Count)> Calls(LoadedGame world, Track track, Formation set) =>
        from run in Runs(world, set)
        where run.type.passenger
        from count in Enumerable.Range(0, run.stopInfoList.Length)
        where run.stopInfoList[count].passenger && Mark(run.stopInfoList[count], set).routePos.route.line == track
        select (set, run, count);

    /// <summary>What trains with such a set do on this morning.</summary>
    static HashSet<Staff> Runs(LoadedGame world, Formation set)
    {
        HashSet<Staff> runs = [];
        Stack<Staff> open = new(TrainSaveDataManager.Load(world.Stock).Where(train => train.FormIDs.Contains(set.rid)).Select(train => world.Stock.staffList[train.staffIdx]));
        while (open.TryPop(out Staff? run))
            if (runs.Add(run))
                foreach (SNElem part in run.next?.elemList ?? [])
                    open.Push(part.staff);
        return runs;
    }

    static double TrackPos((Formation Set, Staff Run, int Count) call) => Stretch.TrackPos(Mark(call.Run.stopInfoList[call.Count], call.Set));

    static Stop Mark(StopInfo stop, Formation set) => stop.stopList.FirstOrDefault(mark => mark.CarNum >= set.list.Length) ?? stop.stopList[^1];
}
