namespace Morningline.Railway;

/// <summary>A stretch of a track between two turnouts, or between a turnout and an open end; it carries speed limits and circuits.</summary>
public sealed class Route(LRoute row) : Section<Route>(row)
{
    public Line line { get; } = row.line.Loaded;

    /// <summary>Positions on the route run from 0 to its length.</summary>
    public double length { get; } = row.end - row.begin;

    /// <summary>Every speed limit, in the order of the route.</summary>
    public Limit[] limits { get; private set; } = [];

    /// <summary>What a train running in a direction must slow down for: the first limit, and each that is lower than the one before it.</summary>
    public ByDir<Limit[]> limList { get; private set; }

    /// <summary>The circuits as a train running in a direction meets them.</summary>
    public ByDir<Circuit[]> circuitList { get; private set; }

    /// <summary>The route end across the turnout at this route's beginning; none at an open end.</summary>
    public RouteEdgeInfo? ActPrev { get; set; }

    /// <summary>The route end across the turnout at this route's end; none at an open end.</summary>
    public RouteEdgeInfo? ActNext { get; set; }

    /// <summary>The direction that the route was last set for.</summary>
    public LineDir actDir { get; set; } = LineDir.RV;

    public Limit? firstLim => limits.FirstOrDefault();

    public Limit? lastLim => limits.LastOrDefault();

    public Circuit? firstCir => circuitList.FW.FirstOrDefault();

    public Circuit? lastCir => circuitList.FW.LastOrDefault();

    internal void Load(LRoute row)
    {
        LoadNeighbours(row);
        limits = row.limList;
        limList = new(Falling(limits), Falling([.. limits.Reverse()]));
        circuitList = new(row.circuitList, [.. row.circuitList.Reverse()]);
    }

    public RouteEdgeInfo? ActNext2(LineDir dir) => dir == LineDir.FW ? ActNext : ActPrev;

    public Circuit? Circuit(double pos) => LineUtil.Section(circuitList.FW, pos);

    public Limit? Limit(double pos) => LineUtil.Section(limits, pos);

    public void Reset()
    {
        foreach (Circuit circuit in circuitList.FW)
            circuit.Reset();
    }

    public void LoadSignal()
    {
        foreach (Circuit circuit in circuitList.FW)
            circuit.LoadSignal();
    }

    public override string ToString() => name;

    static Limit[] Falling(Limit[] limits) =>
        [.. limits.Where((limit, i) => i == 0 || limit.Velocity < limits[i - 1].Velocity)];
}
