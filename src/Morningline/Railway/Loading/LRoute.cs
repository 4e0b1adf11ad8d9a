namespace Morningline.Railway;

/// <summary>A route row: a stretch of a track between two turnouts, or between a turnout and an open end.</summary>
public sealed class LRoute : LSection<Route>
{
    readonly Func<LLLimit, LLimit[]> FLimList;
    readonly Func<LLCircuit, LCircuit[]> FCircuitList;

    /// <param name="name">The track's name and, in brackets, the marks of the route's two ends.</param>
    /// <param name="begin">Metres along the track.</param>
    /// <param name="hasExElem">Whether a circuit or a signal of the route refers to other tables.</param>
    /// <param name="prevJC">Always -1, like <paramref name="nextJC"/>: turnouts join the routes.</param>
    public LRoute(int number, string name, double begin, double end, bool hasExElem, int prevJC, int nextJC, Func<LLLimit, LLimit[]> limList, Func<LLCircuit, LCircuit[]> circuitList, LLRoute loader)
        : base(name, begin, end, loader, hasExElem)
    {
        this.number = number;
        line = loader.any;
        FLimList = limList;
        FCircuitList = circuitList;
    }

    public override int number { get; }

    public LLine line { get; }

    public Limit[] limList { get; private set; } = [];

    /// <summary>The rows of the route's speed limits.</summary>
    public LLimit[] LLimitList { get; private set; } = [];

    public Circuit[] circuitList { get; private set; } = [];

    /// <summary>The rows of the route's circuits.</summary>
    public LCircuit[] LCircuitList { get; private set; } = [];

    public override Route Instantiate() => new(this);

    public override void LoadChild()
    {
        LLLimit limits = new(FLimList, this);
        LLimitList = limits.lList;
        limList = [.. limits.list];
        LLCircuit circuits = new(FCircuitList, this);
        LCircuitList = circuits.lList;
        circuitList = [.. circuits.list];
    }

    internal override void Complete() => Loaded.Load(this);
}

/// <summary>Loads one track's routes.</summary>
public sealed class LLRoute : LLRecurred<Route, LRoute, LLine>
{
    public LLRoute(Func<LLRoute, LRoute[]> lList, LLine line) : base(line, line) => Load(lList(this));
}
