namespace Morningline.Railway;

/// <summary>A row of a vertical profile.</summary>
/// <param name="begin">Metres along the line.</param>
/// <param name="nextAng">The gradient in per mille of a straight; of a transition, the gradient's angle at its end.</param>
public sealed class LLCS(AlignmentType type, LCSStartInfo si, double begin, double end, double nextAng, LLLCS loader)
    : LSection<LongitudinalCrossSection>("", begin, end, loader)
{
    public AlignmentType type { get; } = type;

    public LCSStartInfo si { get; } = si;

    public double nextAng { get; } = nextAng;

    public override LongitudinalCrossSection Instantiate() => type switch
    {
        AlignmentType.Straight => new LStraight(this),
        AlignmentType.Transition when nextAng != si.angX => new LTransition(this),
        AlignmentType.Transition => throw new RowException(this, nameof(nextAng), "a Transition leads to another gradient"),
        _ => throw new RowException(this, nameof(type), $"a profile has no {type}"),
    };

    internal override void Complete() => Loaded.LoadNeighbours(this);
}

/// <summary>Loads one line's vertical profile.</summary>
public sealed class LLLCS : LLRecurred<LongitudinalCrossSection, LLCS, LLine>
{
    public LLLCS(Func<LLLCS, LLCS[]> lList, LLine line) : base(null, line)
    {
        Load(lList(this));
        Rows.CheckCover(this.lList, line, line.length);
    }
}
