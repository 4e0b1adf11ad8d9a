using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A row of a line's plan.</summary>
public sealed class LAlignment : LSection<Alignment>
{
    /// <summary>A straight.</summary>
    /// <param name="begin">Metres along the line; <paramref name="beginOh"/> the same in plan.</param>
    /// <param name="beginLI">Where the stretch starts, and its heading there.</param>
    public LAlignment(AlignmentType type, double begin, double beginOh, double end, double endOh, ZLocInfo beginLI, LLAlignment loader)
        : this(type, begin, beginOh, end, endOh, beginLI, 0, 0, loader) { }

    /// <summary>A curve.</summary>
    /// <param name="radius">Metres, negative to the left.</param>
    /// <param name="startAngZ">The cant as an angle.</param>
    public LAlignment(AlignmentType type, double begin, double beginOh, double end, double endOh, ZLocInfo beginLI, double radius, float startAngZ, LLAlignment loader)
        : this(type, begin, beginOh, end, endOh, beginLI, radius, startAngZ, startAngZ, loader) { }

    /// <summary>A piece of the way into a curve or out of it.</summary>
    public LAlignment(AlignmentType type, double begin, double beginOh, double end, double endOh, ZLocInfo beginLI, double radius, float startAngZ, float endAngZ, LLAlignment loader)
        : base("", begin, end, loader)
    {
        this.type = type;
        this.beginOh = beginOh;
        this.endOh = endOh;
        this.beginLI = beginLI;
        this.radius = radius;
        this.startAngZ = startAngZ;
        this.endAngZ = endAngZ;
    }

    public AlignmentType type { get; }

    public double beginOh { get; }

    public double endOh { get; }

    public ZLocInfo beginLI { get; }

    public double radius { get; }

    public float startAngZ { get; }

    public float endAngZ { get; }

    public override Alignment Instantiate() => type switch
    {
        AlignmentType.Straight => new AStraight(this),
        _ when radius == 0 => throw new RowException(this, nameof(radius), $"a {type} has a radius"),
        AlignmentType.Transition => new ATransition(this),
        AlignmentType.Curve => new ACurve(this),
        _ => throw new RowException(this, nameof(type), $"a plan has no {type}"),
    };

    internal override void Complete() => Loaded.LoadNeighbours(this);
}

/// <summary>Loads one line's plan.</summary>
public sealed class LLAlignment : LLRecurred<Alignment, LAlignment, LLine>
{
    public LLAlignment(Func<LLAlignment, LAlignment[]> lList, LLine line) : base(null, line)
    {
        Load(lList(this));
        Rows.CheckCover(this.lList, line, line.length);
    }
}
