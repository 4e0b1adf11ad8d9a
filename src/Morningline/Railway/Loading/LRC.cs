using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A route-controller row.</summary>
public sealed class LRC : LRecurred<RouteController>
{
    /// <param name="keyCir">The circuit that asks for the route when its train enters.</param>
    /// <param name="searchCir">The circuit from which the route's signals clear.</param>
    /// <param name="ppList">The turnouts of the route and their positions.</param>
    /// <param name="clearCirList">The circuits that the route needs free, and locks.</param>
    /// <param name="exCirList">The circuits that must only be free.</param>
    /// <param name="fbList">The conflicting route controllers, by their numbers.</param>
    public LRC(int number, RouteController.RCType type, string name, LineUD dir, ASPDInfo aspd, int keyCir, int searchCir, IB[] ppList, int[] routeList, int[] clearCirList, int[] exCirList, int[] fbList, LLRC llrc)
        : base(name, llrc, true)
    {
        this.number = number;
        station = llrc.any;
        this.type = type;
        this.dir = dir;
        this.aspd = aspd;
        this.keyCir = keyCir;
        this.searchCir = searchCir;
        this.ppList = ppList;
        this.routeList = routeList;
        this.clearCirList = clearCirList;
        this.exCirList = exCirList;
        this.fbList = fbList;
    }

    public override int number { get; }

    public LStation station { get; }

    public RouteController.RCType type { get; }

    public LineUD dir { get; }

    public ASPDInfo aspd { get; }

    public int keyCir { get; }

    public int searchCir { get; }

    public IB[] ppList { get; }

    public int[] routeList { get; }

    public int[] clearCirList { get; }

    public int[] exCirList { get; }

    public int[] fbList { get; }

    public override RouteController Instantiate() => new(this);

    internal override void Complete()
    {
        Loaded.Load(this);
        if (type != RouteController.RCType.Overrun && Array.IndexOf(Loaded.taken, Loaded.searchCir) < 0)
            throw new RowException(this, nameof(searchCir), $"{searchCir} isn't on the route, which leads over {string.Join(", ", Loaded.taken.Select(circuit => circuit.name))}");
        if (aspd.FirstDepart)
            Rows.As<CircuitHome>(Loaded.keyCir, this, nameof(keyCir));
    }
}

/// <summary>Loads the route controllers of one station.</summary>
public sealed class LLRC : LLRecurred<RouteController, LRC, LStation>
{
    public LLRC(Func<LLRC, LRC[]> lList, LStation station) : base(station, station) => Load(lList(this));
}
