namespace Morningline.Railway;

/// <summary>A track-circuit row.</summary>
public class LCircuit : LLimAbs<Circuit>
{
    readonly Func<LLSignal, LSignal[]> fSignals;
    readonly Vector2[]? graph;

    /// <param name="station">The number of the station that the circuit belongs to, -1 for none.</param>
    /// <param name="begin">Metres from the route's start.</param>
    /// <param name="isHome">Whether a station's interlocking locks the circuit.</param>
    /// <param name="graph">The ends of the circuit's segment in the track diagram.</param>
    public LCircuit(int number, string name, int station, double begin, double beginA, double end, double endA, bool isHome, LAspInfoList[] aspInfos, Func<LLSignal, LSignal[]> signals, Vector2[]? graph, LLCircuit loader)
        : base(name, loader.route, begin, beginA, end, endA, loader)
    {
        this.number = number;
        this.station = station;
        this.isHome = isHome;
        this.aspInfos = aspInfos;
        fSignals = signals;
        this.graph = graph;
        rl = loader.any.line.rl;
    }

    /// <summary>A circuit that the track diagram doesn't show.</summary>
    public LCircuit(int number, string name, int station, double begin, double beginA, double end, double endA, bool isHome, LAspInfoList[] aspInfos, Func<LLSignal, LSignal[]> signals, LLCircuit loader)
        : this(number, name, station, begin, beginA, end, endA, isHome, aspInfos, signals, null, loader) { }

    public override int number { get; }

    public LRailway rl { get; }

    public int station { get; }

    public bool isHome { get; }

    public LAspInfoList[] aspInfos { get; }

    public AbsSignal[] signals { get; private set; } = [];

    /// <summary>The circuit's segment in the track diagram, if it has one.</summary>
    public CircuitLine? graph2 { get; private set; }

    public override Circuit Instantiate() => isHome ? new CircuitHome(this) : new Circuit(this);

    public override void LoadChild()
    {
        if (graph is not null)
            graph2 = CircuitLine.Create(Loaded, graph, rl.generalBehaviour);
        signals = [.. new LLSignal(fSignals, this).list];
    }

    internal override void Complete()
    {
        if (aspInfos.Length > 0)
            CheckLinksAbove();
        Loaded.Load(this);
    }
}

/// <summary>A circuit row that also gives each direction of travel a mode.</summary>
public sealed class LCircuit<M> : LCircuit where M : struct
{
    readonly Func<LCircuit<M>, Circuit> instanciate;

    public LCircuit(int number, Func<LCircuit<M>, Circuit> instantiate, string name, int station, double begin, double beginA, double end, double endA, bool isHome, LORSP<M>[] driveMode, LAspInfoList[] aspInfos, Func<LLSignal, LSignal[]> signals, Vector2[]? graph, LLCircuit loader)
        : base(number, name, station, begin, beginA, end, endA, isHome, aspInfos, signals, graph, loader)
    {
        instanciate = instantiate;
        this.driveMode = driveMode;
    }

    /// <summary>A circuit that the track diagram doesn't show.</summary>
    public LCircuit(int number, Func<LCircuit<M>, Circuit> instantiate, string name, int station, double begin, double beginA, double end, double endA, bool isHome, LORSP<M>[] driveMode, LAspInfoList[] aspInfos, Func<LLSignal, LSignal[]> signals, LLCircuit loader)
        : this(number, instantiate, name, station, begin, beginA, end, endA, isHome, driveMode, aspInfos, signals, null, loader) { }

    public LORSP<M>[] driveMode { get; }

    public override Circuit Instantiate() => instanciate(this);

    /// <summary>The mode of each direction; a later entry counts before an earlier one.</summary>
    public ByDir<M> Modes(M otherwise)
    {
        return new(Last(LineDir.FW), Last(LineDir.RV));

        M Last(LineDir dir)
        {
            int last = Array.FindLastIndex(driveMode, entry => entry.dir == dir);
            return last < 0 ? otherwise : driveMode[last].type;
        }
    }
}

/// <summary>The mode that a circuit gives the trains of one direction.</summary>
public readonly record struct LORSP<M>(LineDir dir, M type);

/// <summary>An aspect table as a row writes it; NT serves both directions.</summary>
public readonly record struct LAspInfoList(LineDir dir, LAspInfo[] infos);

/// <summary>The aspect that the circuit with a number shows.</summary>
public readonly record struct LAspInfo(int cir, SigState state);

/// <summary>Loads one route's circuits.</summary>
public sealed class LLCircuit : LLRecurred<Circuit, LCircuit, LRoute>
{
    public LLCircuit(Func<LLCircuit, LCircuit[]> lList, LRoute parent) : base(parent, parent)
    {
        Load(lList(this));
        // Six routes are there for the map only.
        if (this.lList.Length > 0)
            Rows.CheckCover(this.lList, parent, parent.end - parent.begin);
    }

    public Route route => any.Loaded;
}
