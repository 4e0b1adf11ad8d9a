using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Railway;

/// <summary>A station row. Its sign stands in the scene as soon as the row is written down.</summary>
public sealed class LStation : LRecurred<Station>
{
    static readonly ZPoint SignAbove = new(0, 10, 0);

    readonly Func<LLRC, LRC[]> RCList;

    /// <param name="name">The key of the station's name in the string tables.</param>
    /// <param name="lineIdx">The line that the station lies on, and <paramref name="dist"/> its place there in metres.</param>
    /// <param name="sel">Kept for whoever edits the table.</param>
    /// <param name="passenger">Kept for whoever edits the table.</param>
    /// <param name="exList">The stations whose routes conflict with this one's.</param>
    /// <param name="cirList">The circuits that the station's track diagram shows.</param>
    public LStation(string name, StationType type, int lineIdx, double dist, ZLocInfo li, bool sel, int passenger, int[] exList, int[] cirList, Func<LStation, LStop[]> stopList, Func<LLRC, LRC[]> rcList, LLStation loader)
        : base(name, loader, link: true)
    {
        this.loader = loader;
        this.type = type;
        this.li = li;
        this.exList = exList;
        cirList2 = [.. Rows.PickAll(rl.lCircuitList, cirList, this, nameof(cirList)).Select(circuit =>
            circuit.graph2 ?? throw new RowException(this, nameof(cirList), $"{circuit} has no place in the track diagram"))];
        lp = new(Rows.Pick(rl.lineList, lineIdx, this, nameof(lineIdx)), dist);
        transform = PopGateDistance.Instantiate(loader.any.popGatePrefab, loader.any.transform, SignAbove, li, name, dist).Transform;
        HangDiagram();
        this.stopList = Rows.ByNumber(stopList(this));
        RCList = rcList;
    }

    public LLStation loader { get; }

    public LRailway rl => loader.any.rl;

    public StationType type { get; }

    public ZLocInfo li { get; }

    public LinePos<Line> lp { get; }

    public int[] exList { get; }

    public CircuitLine[] cirList2 { get; }

    public LStop[] stopList { get; }

    public Transform transform { get; }

    /// <summary>The rows of the station's route controllers.</summary>
    public LRC[] LRCList { get; private set; } = [];

    public RouteController[] rcList2 { get; private set; } = [];

    public override Station Instantiate() => type is StationType.Home or StationType.Signal ? new StationHome(this) : new Station(this);

    public override void LoadChild()
    {
        LLRC controllers = new(RCList, this);
        LRCList = controllers.lList;
        rcList2 = [.. controllers.list];
    }

    internal override void Complete() => Loaded.Load(this);

    public override string ToString() => $"[LStation]{name}";

    void HangDiagram()
    {
        if (cirList2.Length == 0)
            return;
        SceneObject circuits = new("Circuits", transform.Object);
        foreach (CircuitLine segment in cirList2)
            segment.Object.MoveUnder(circuits);
    }
}

/// <summary>A stop mark's row.</summary>
public sealed class LStop : INumbered
{
    /// <param name="routeIdx">The route that the mark lies on, and <paramref name="pos"/> its place there in metres.</param>
    /// <param name="carNum">The train lengths in cars that stop at the mark.</param>
    public LStop(int number, int routeIdx, double pos, ZLocInfo li, LineUD dir, Door door, int[]? carNum, LStation lstation)
    {
        this.number = number;
        station = lstation;
        routePos = new(Rows.Pick(lstation.rl.routeList, routeIdx, this, nameof(routeIdx)).Loaded, pos, li.pos.y);
        this.li = li;
        this.dir = dir;
        this.door = door;
        // An empty list says the same as none.
        this.carNum = carNum is [] ? null : carNum;
    }

    public int number { get; }

    public LStation station { get; }

    public RoutePosA routePos { get; }

    public ZLocInfo li { get; }

    public LineUD dir { get; }

    public Door door { get; }

    public int[]? carNum { get; }

    public override string ToString() => $"{station.Place}, Stop {number}";
}

/// <summary>What the station table's rows ask for: where the signs hang, their template, and the railway.</summary>
public readonly record struct LLStationParam(Transform transform, PopGateDistance popGatePrefab, LRailway rl);

/// <summary>Loads the station table.</summary>
public sealed class LLStation : LLRecurred<Station, LStation, LLStationParam>
{
    public LLStation(Func<LLStation, LStation[]> lList, LRailway rl)
        : base(null, new(new SceneObject("Stations").Transform, SignTemplate(), rl)) =>
        Load(lList(this), () => rcList = Rows.ByNumber(this.lList.SelectMany(station => station.LRCList)));

    /// <summary>The route-controller rows of all stations, by number.</summary>
    public LRC[] rcList { get; private set; } = [];

    static PopGateDistance SignTemplate() =>
        Templates.Find("PopGate4Station")?.Get<PopGateDistance>() ?? throw new InvalidOperationException("There is no template \"PopGate4Station\" for the stations' signs.");
}
