using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>A row of the timetable: one run.</summary>
public sealed class LStaff : LRecurred<Staff>
{
    readonly Func<LStaff, LStopInfo[]> stopInfos;

    /// <param name="name">The train number.</param>
    /// <param name="type">The index of the service type.</param>
    /// <param name="everyFrom">Kept for whoever edits the table.</param>
    /// <param name="rcInfo">The routes that the run asks for.</param>
    /// <param name="routeList">The routes that it runs over, in their order.</param>
    /// <param name="next">What the train does afterwards; none when its day ends.</param>
    public LStaff(string name, int type, int everyFrom, LineDir dir, Func<LStaff, LRCInfo[]> rcInfo, int[] routeList, Func<LStaff, LStopInfo[]> stopInfos, Func<LLStaff, LStaffNext>? next, LLStaff loader)
        : base(name, loader, next is not null)
    {
        this.loader = loader;
        this.type = Rows.Pick(loader.any.typeList, type, this, nameof(type));
        this.dir = dir;
        this.routeList = Rows.PickAll(loader.any.rl.routeList, routeList, this, nameof(routeList));
        this.rcInfo = rcInfo(this);
        this.stopInfos = stopInfos;
        this.next = next?.Invoke(loader);
    }

    /// <summary>A run after which the train's day ends.</summary>
    public LStaff(string name, int type, int everyFrom, LineDir dir, Func<LStaff, LRCInfo[]> rcInfo, int[] routeList, Func<LStaff, LStopInfo[]> stopInfos, LLStaff loader)
        : this(name, type, everyFrom, dir, rcInfo, routeList, stopInfos, null, loader) { }

    public LLStaff loader { get; }

    public TrainType type { get; }

    public LineDir dir { get; }

    public Route[] routeList { get; }

    public LRCInfo[] rcInfo { get; }

    public LStaffNext? next { get; }

    /// <summary>The run's stops, built anew.</summary>
    public StopInfo[] Stops() => [.. stopInfos(this).Select(stop => new StopInfo(stop))];

    public override Staff Instantiate() => new(this);

    internal override void Complete() => Loaded.Load(this);
}

/// <summary>A route that a run asks for.</summary>
/// <param name="id">The controller's index among those of all stations.</param>
/// <param name="index">The request's place among those of its station.</param>
/// <param name="time">The time of day from which the route may be set.</param>
public sealed class LRCInfo(int id, int index, float time, LStaff staff)
{
    public int id { get; } = id;

    public int index { get; } = index;

    public float time { get; } = time;

    public LStaff staff { get; } = staff;

    public RouteController rc { get; } = Rows.Pick(staff.loader.any.rl.lsm.rcList, id, staff, "rcInfo");
}

/// <summary>A stop of a run.</summary>
public sealed class LStopInfo
{
    /// <param name="exStop">A number of cars that chooses the mark in place of the train's own; -1 for none.</param>
    /// <param name="stopList">The marks of the station that the run may stop at.</param>
    /// <param name="arr">Seconds after midnight, -1 when the public isn't told; so is <paramref name="dep"/>.</param>
    public LStopInfo(StopState state, int staID, int exStop, int[] stopList, float arr, float dep, LStaff staff)
    {
        this.state = state;
        station = Rows.Pick(staff.loader.any.rl.lsm.list, staID, staff, nameof(staID));
        this.stopList = Rows.PickAll(station.stopList, stopList, staff, nameof(stopList));
        this.exStop = exStop;
        this.arr = arr;
        this.dep = dep;
        passenger = staff.type.passenger && this.stopList.Length > 0 && this.stopList[0].door != Door.N;
    }

    public StopState state { get; }

    public Station station { get; }

    public int exStop { get; }

    public Stop[] stopList { get; }

    public float arr { get; }

    public float dep { get; }

    public bool passenger { get; }
}

/// <summary>What follows a run.</summary>
public sealed class LStaffNext(SNType type, Func<LLStaff, LSNElem[]> lSNElem, LLStaff lls)
{
    public SNType type { get; } = type;

    public LSNElem[] elemList { get; } = lSNElem(lls);
}

/// <summary>The formations of the train that go on, and the run that they go on as.</summary>
public sealed record LSNElem(int[] form, int staff, LLStaff lls);

/// <summary>Loads the timetable.</summary>
public sealed class LLStaff : LLRecurred<Staff, LStaff, LTrainManager>
{
    public LLStaff(Func<LLStaff, LStaff[]> lList, LTrainManager rl) : base(null, rl) => Load(lList(this));
}
