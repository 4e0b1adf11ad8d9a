using Morningline.Game;
using Morningline.Trains;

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
public sealed class StopInfo(LStopInfo row)
{
    readonly Stop[] stopList = row.stopList;
    readonly int exStop = row.exStop;

    public string name => station.nameLocalized;

    public Station station { get; } = row.station;

    public StopState state { get; } = row.state;

    /// <summary>Seconds after midnight, -1 when the public isn't told.</summary>
    public float arr { get; } = row.arr;

    /// <inheritdoc cref="arr"/>
    public float dep { get; } = row.dep;

    public string arrStr => TimeManager.TimeStr(arr);

    public string depStr => TimeManager.TimeStr(dep);

    /// <summary>Whether the doors open for passengers.</summary>
    public bool passenger { get; } = row.passenger;

    /// <summary>The mark at which a train stops: the first that is long enough, or the last.</summary>
    public Stop Stop(Train train) =>
        (exStop > 0 ? FirstFor(exStop) : null) ?? FirstFor(train.carNum) ?? stopList[^1];

    Stop? FirstFor(int cars)
    {
        foreach (Stop mark in stopList)
            if (mark.CarNum >= cars)
                return mark;
        return null;
    }
}
