using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A row of the line table: a reference line, by which stations are placed.</summary>
public class LLine : LRecurred<Line>
{
    /// <param name="length">Metres.</param>
    /// <param name="startLI">Where the line starts; its sections say the same again.</param>
    /// <param name="link">Whether the line has routes that refer to other tables.</param>
    public LLine(string name, double length, ZLocInfo startLI, bool link, Func<LLLCS, LLCS[]> llcsList, Func<LLAlignment, LAlignment[]> laliList, Func<LLRoute, LRoute[]> lRouteList, LLLine loader)
        : base(name, loader, link)
    {
        _ = startLI;
        this.length = length;
        this.llcsList = llcsList;
        this.laliList = laliList;
        this.lRouteList = lRouteList;
        rl = loader.any;
    }

    public LRailway rl { get; }

    public double length { get; }

    public Func<LLLCS, LLCS[]> llcsList { get; }

    public Func<LLAlignment, LAlignment[]> laliList { get; }

    public Func<LLRoute, LRoute[]> lRouteList { get; }

    /// <summary>The rows of the line's routes.</summary>
    public LRoute[] lRouteList2 { get; private set; } = [];

    public Route[] routeList { get; private set; } = [];

    public override Line Instantiate() => new(this);

    public override void LoadChild()
    {
        LLRoute routes = new(lRouteList, this);
        lRouteList2 = routes.lList;
        routeList = [.. routes.list];
    }

    internal override void Complete() => Loaded.Load(this);
}

/// <summary>A row of the track table.</summary>
public sealed class LTrack(string name, double length, ZLocInfo li, bool link, Func<LLLCS, LLCS[]> llcsList, Func<LLAlignment, LAlignment[]> laliList, Func<LLRoute, LRoute[]> lRouteList, LLTrack loader)
    : LLine(name, length, li, link, llcsList, laliList, lRouteList, loader)
{
    public override Line Instantiate() => new Track(this);
}

/// <summary>Loads the line table.</summary>
public class LLLine : LLRecurred<Line, LLine, LRailway>
{
    public LLLine(Func<LLLine, LLine[]> lList, LRailway rl) : this(rl) => Load(lList(this));

    protected LLLine(LRailway rl) : base(null, rl) { }
}

/// <summary>Loads the track table.</summary>
public sealed class LLTrack : LLLine
{
    /// <param name="LoadInDeepest">Called when every track, route and circuit exists, before those that refer to other tables are completed.</param>
    public LLTrack(Func<LLTrack, LTrack[]> lList, Action<LLTrack> LoadInDeepest, LRailway rl) : base(rl) =>
        Load(lList(this), () => LoadInDeepest(this));
}
