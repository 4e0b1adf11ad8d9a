using Morningline.Trains;
using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>What a run does at a station.</summary>
public enum StopState
{
    ARR,
    STOP,
    DEP,
    PASS,
    COUPLING,
}

/// <summary>One stop of a run.</summary>
public sealed class StopInfo
{
    readonly int exStop;

    internal StopInfo(LStopInfo row, LStaff run, IReadOnlyList<Station> stations, TrainType type)
    {
        state = row.state;
        station = Rows.Pick(stations, row.staID, run, nameof(row.staID));
        stopList = Rows.PickAll(station.stopList, row.stopList, new StopPlace(run, row, station), nameof(stopList));
        exStop = row.exStop;
        arr = TimeManager.Seconds(row.arr);
        dep = TimeManager.Seconds(row.dep);
        passenger = type.passenger && stopList.Length > 0 && stopList[0].door != Door.N;
    }

    public string name => station.nameLocalized;

    public Station station { get; }

    public StopState state { get; }

    /// <summary>The marks that the run may stop at.</summary>
    public Stop[] stopList { get; }

    /// <summary>Seconds after midnight, -1 when the public isn't told.</summary>
    public float arr { get; }

    /// <inheritdoc cref="arr"/>
    public float dep { get; }

    public string arrStr => TimeManager.TimeStr(arr);

    public string depStr => TimeManager.TimeStr(dep);

    /// <summary>Whether the doors open for passengers.</summary>
    public bool passenger { get; }

    /// <summary>The mark at which a train stops: the first that is long enough, or the last. Only where a run begins there may be none.</summary>
    public Stop? Stop(Train train) => Stop(train.fm.carNum);

    internal Stop? Stop(int cars) => (exStop > 0 ? FirstFor(exStop) : null) ?? FirstFor(cars) ?? stopList.LastOrDefault();

    Stop? FirstFor(int cars)
    {
        foreach (Stop mark in stopList)
            if (mark.CarNum >= cars)
                return mark;
        return null;
    }
}
