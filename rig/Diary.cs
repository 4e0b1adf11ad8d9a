using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Rig;

/// <summary>A train that has come to stand at a stop of its run.</summary>
public readonly record struct Call(Staff Run, int Stop, float Time)
{
    public StopInfo Info => Run.stopInfoList[Stop];

    public float SecondsLate => Time - Info.arr;
}

/// <summary>Notes which runs have begun and ended, and when each train has come to its stops.</summary>
public sealed class Diary
{
    /// <summary>When no train has moved for so long, none will.</summary>
    public const float JamSeconds = 600;

    readonly TrainManager trains;
    readonly HashSet<Train> onTheirWay = [];

    public Diary(TrainManager trains)
    {
        this.trains = trains;
        NoteRuns(trains.trainList);
        trains.TrainRefreshed += NoteRuns;
    }

    /// <summary>The runs that have begun, each with the number of its cars.</summary>
    public Dictionary<Staff, int> Cars { get; } = [];

    public List<Call> Calls { get; } = [];

    /// <summary>When each train has left its stops.</summary>
    public List<Call> Departures { get; } = [];

    public float LastMoved { get; private set; } = TimeManager.Now;

    /// <summary>The runs that have ended: a train that isn't there any more has gone on as another run.</summary>
    public HashSet<Staff> Finished()
    {
        HashSet<Staff> finished = [.. Cars.Keys];
        finished.ExceptWith(trains.trainList.Where(train => !IsOver(train)).Select(train => train.staffInfo.staff));
        return finished;
    }

    /// <summary>Looks at every train, once a step.</summary>
    public void NoteStep()
    {
        foreach (Train train in trains.trainList)
        {
            if (train.physics.velocity > 0)
                LastMoved = TimeManager.Now;
            if (train.conductor.State is Conductor.RunState.Run or Conductor.RunState.CallOn)
            {
                if (onTheirWay.Add(train))
                    Departures.Add(new(train.staffInfo.staff, train.staffInfo.count - 1, TimeManager.Now));
            }
            else if (onTheirWay.Remove(train))
                Calls.Add(new(train.staffInfo.staff, train.staffInfo.count, TimeManager.Now));
        }
    }

    void NoteRuns(IEnumerable<Train> list)
    {
        foreach (Train train in list)
            Cars[train.staffInfo.staff] = train.fm.carNum;
    }

    static bool IsOver(Train train) => train.conductor.State is Conductor.RunState.Fin or Conductor.RunState.Waiting;
}
