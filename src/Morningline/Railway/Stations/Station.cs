using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Railway;

/// <summary>What a station row stands for: Home and Signal stations have an interlocking.</summary>
public enum StationType
{
    Home,
    Stop,
    Signal,
    Storage,
}

/// <summary>A station, with the marks at which trains stop.</summary>
public class Station(LStation row) : Recurred(row)
{
    public string nameLocalized { get; } = LTextLocalizerCore.Text(row.name);

    /// <summary>The name as signs show it.</summary>
    public string sign { get; } = LTextLocalizerCore.Japanese(row.name);

    public StationType type { get; } = row.type;

    public ZLocInfo li { get; } = row.li;

    /// <summary>The station's place on its line.</summary>
    public LinePos<Line> lp { get; } = row.lp;

    /// <summary>The station's sign in the scene.</summary>
    public Transform trans { get; } = row.transform;

    public Stop[] stopList { get; private set; } = [];

    internal virtual void Load(LStation row) => stopList = [.. row.stopList.Select(stop => new Stop(stop))];

    public override string ToString() => $"[Station] {name} {lp.line}";
}

/// <summary>The side on which a train's doors open: left, right, both or none.</summary>
public enum Door
{
    L,
    R,
    B,
    N,
}

/// <summary>A mark at which the front of a train stops.</summary>
public sealed class Stop(LStop row)
{
    const float AnyLength = 2147483648;

    public Station station { get; } = row.station.Loaded;

    public RoutePosA routePos { get; } = row.routePos;

    public ZLocInfo li { get; } = row.li;

    /// <summary>The direction of the trains that use the mark.</summary>
    public LineUD dir { get; } = row.dir;

    public Door door { get; } = row.door;

    /// <summary>The lengths in cars of the trains that stop here; none for any length.</summary>
    public int[]? carNum { get; } = row.carNum;

    /// <summary>The number of cars that the mark is meant for.</summary>
    public float CarNum => carNum is { Length: > 0 } ? carNum[0] : AnyLength;

    /// <summary>The doors that open on a train that runs in a direction: some begin their run at a mark of those that come the other way.</summary>
    public Door DoorFor(LineDir travel) => (door, (int)travel == (int)dir) switch
    {
        (Door.L, false) => Door.R,
        (Door.R, false) => Door.L,
        _ => door,
    };
}
