using Morningline.Data;

namespace Morningline.Railway;

/// <summary>Loads the whole railway from its tables. Rows name those of other tables by number, which is the place in these lists.</summary>
public sealed class LRailway
{
    static readonly string[] mainLines = ["本線", "難波線", "大阪線", "奈良線", "京都線", "橿原線"];

    LPoint[] turnouts = [];
    LStation[] stations = [];

    public LRailway(IRailwayScene generalBehaviour)
    {
        this.generalBehaviour = generalBehaviour;
        lineList.AddRange(new LLLine(LLineList.list, this).list);
        mainLineList = [.. lineList.Where(line => mainLines.Contains(line.name))];
        _ = new LLTrack(LTrackList.list, LoadInDeepest, this);
        // Only now every track knows where it lies.
        foreach (LPoint turnout in turnouts)
            PlaceCheck.Check(turnout);
        foreach (LStation station in stations)
            PlaceCheck.Check(station);
        foreach (LStop mark in stations.SelectMany(station => station.stopList))
            PlaceCheck.Check(mark);
        NameCheck.Run(stations, mainLineList);
    }

    /// <summary>Where the railway's objects in the scene come from.</summary>
    public IRailwayScene generalBehaviour { get; }

    /// <summary>The reference lines, then the tracks.</summary>
    public List<Line> lineList { get; } = [];

    public Line[] mainLineList { get; }

    public List<Track> trackList { get; } = [];

    /// <summary>The route rows of all tracks.</summary>
    public List<LRoute> routeList { get; } = [];

    /// <summary>The circuit rows of all routes.</summary>
    public List<LCircuit> lCircuitList { get; } = [];

    public List<Circuit> circuitList { get; } = [];

    public Point[] pointList { get; private set; } = [];

    public LStationManager lsm { get; private set; }

    internal Clearance clearance => field ??= new(circuitList);

    /// <summary>Every track, route and circuit exists: now come the tables that refer to them. What refers to these in turn is completed afterwards.</summary>
    void LoadInDeepest(LLTrack tracks)
    {
        lineList.AddRange(tracks.list);
        trackList.AddRange(tracks.list.Cast<Track>());
        routeList.AddRange(Rows.ByNumber(tracks.lList.SelectMany(track => track.lRouteList2)));
        lCircuitList.AddRange(Rows.ByNumber(routeList.SelectMany(route => route.LCircuitList)));
        circuitList.AddRange(lCircuitList.Select(circuit => circuit.Loaded));
        LLPoint points = new(LPointList.list, this);
        (turnouts, pointList) = (points.lList, points.list);
        LLStation stationRows = new(LStationList.list, this);
        stations = stationRows.lList;
        lsm = new(stationRows);
    }

    /// <summary>What the trains and the game need of the railway; the rows can go.</summary>
    public readonly struct LCRailway(LRailway rl)
    {
        public Line[] mainLineList { get; } = rl.mainLineList;

        public Track[] trackList { get; } = [.. rl.trackList];

        public Route[] routeList { get; } = [.. rl.routeList.Select(route => route.Loaded)];

        public AbsSignal[] signalList { get; } = [.. rl.trackList.SelectMany(track => track.routeList).SelectMany(route => route.circuitList.FW).SelectMany(circuit => circuit.Signals)];

        public Point[] pointList { get; } = rl.pointList;

        public LStationManager lsm { get; } = rl.lsm;
    }
}

/// <summary>The stations and their route controllers, by number.</summary>
public readonly struct LStationManager(LLStation lls)
{
    public Station[] list { get; } = [.. lls.list];

    /// <summary>The stations with an interlocking.</summary>
    public StationHome[] staList { get; } = [.. lls.list.OfType<StationHome>()];

    public RouteController[] rcList { get; } = [.. lls.rcList.Select(controller => controller.Loaded)];

    /// <summary>Finds out beside which routes nobody may stand. That takes a while, and never changes.</summary>
    public void FindTightSpots()
    {
        foreach (RouteController route in rcList)
            _ = route.TightSpots;
    }
}
