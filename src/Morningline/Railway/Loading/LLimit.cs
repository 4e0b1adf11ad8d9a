namespace Morningline.Railway;

/// <summary>A speed-limit row: metres from the route's start, the altitudes there, and kilometres an hour.</summary>
public sealed class LLimit(double begin, double beginA, double end, double endA, float velocity, LLLimit loader)
    : LLimAbs<Limit>("", loader.route, begin, beginA, end, endA, loader)
{
    /// <summary>Up to here the trains' braking curves reach.</summary>
    const float FastestKmh = 160;

    public float velocity { get; } = velocity;

    public override Limit Instantiate() => new(this);

    internal override void Complete()
    {
        if (velocity > FastestKmh)
            throw new RowException(this, nameof(velocity), $"no train runs faster than {FastestKmh} km/h");
        Loaded.LoadNeighbours(this);
    }
}

/// <summary>Loads one route's speed limits. They refer to nothing else, so they never wait for the route.</summary>
public sealed class LLLimit : LLRecurred<Limit, LLimit, LRoute>
{
    public LLLimit(Func<LLLimit, LLimit[]> lList, LRoute parent) : base(null, parent)
    {
        Load(lList(this));
        Rows.CheckCover(this.lList, parent, parent.end - parent.begin);
    }

    public Route route => any.Loaded;
}
