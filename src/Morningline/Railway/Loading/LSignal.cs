using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A signal row. As it is written down it takes the next lamps of the scene's pool.</summary>
public sealed class LSignal : LRecurred<AbsSignal>
{
    readonly IB[]? ppList;
    readonly LRailway rl;

    /// <param name="dir">The direction that the signal governs.</param>
    /// <param name="positions">One place a lamp.</param>
    /// <param name="ppList">The turnouts, and their positions, without which the signal shows stop.</param>
    public LSignal(string name, SigType type, LineDir dir, ZLocInfo[] positions, IB[]? ppList, LLSignal lCir)
        : base(name, lCir, ppList is not null)
    {
        this.type = type;
        this.dir = dir;
        this.ppList = ppList;
        rl = lCir.any.rl;
        sigLights = Lamps(positions);
    }

    public LSignal(string name, SigType type, LineDir dir, ZLocInfo[] positions, LLSignal lCir)
        : this(name, type, dir, positions, null, lCir) { }

    public LSignal(string name, SigType type, ZLocInfo[] positions, IB[]? ppList, LLSignal lCir)
        : this(name, type, LineDir.NT, positions, ppList, lCir) { }

    public LSignal(string name, SigType type, ZLocInfo[] positions, LLSignal lCir)
        : this(name, type, LineDir.NT, positions, null, lCir) { }

    public SigType type { get; }

    public LineDir dir { get; }

    public SigLight[] sigLights { get; }

    /// <summary>The turnouts that the signal depends on; known once the point table is loaded.</summary>
    public PPInfo[]? ppiList => ppList is null ? null : PPInfo.List(ppList, rl.pointList, this, nameof(ppList));

    public override AbsSignal Instantiate() => type <= SigType.T_6 ? new Signal(this) : new Shunting(this);

    internal override void Complete()
    {
        if (link)
            CheckLinksAbove();
        Loaded.Load(this);
    }

    SigLight[] Lamps(ZLocInfo[] positions)
    {
        Stage.Scene.Transform[] lamps = rl.generalBehaviour.SigLights(type).Light;
        if (positions.Length < lamps.Length)
            throw new RowException(this, nameof(positions), $"a {type} has {lamps.Length} lamps, but only {positions.Length} places");
        SigLight[] lights = new SigLight[lamps.Length];
        for (int i = 0; i < lights.Length; i++)
            lights[i] = new(positions[i], lamps[i]);
        return lights;
    }
}

/// <summary>Loads the signals of one circuit.</summary>
public sealed class LLSignal : LLRecurred<AbsSignal, LSignal, LCircuit>
{
    public LLSignal(Func<LLSignal, LSignal[]> lList, LCircuit parent) : base(parent, parent) => Load(lList(this));
}
