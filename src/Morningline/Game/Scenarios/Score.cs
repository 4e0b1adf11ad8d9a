namespace Morningline.Game;

/// <summary>What a score counts: points, and stops by how far from the mark they ended.</summary>
public enum ScoreItem
{
    /// <summary>Points for punctuality, which nothing awards.</summary>
    Time,
    Stop,
    Accel,
    Safely,
    Excellent,
    GreatUnder,
    GreatOver,
    GoodUnder,
    GoodOver,
    OtherUnder,
    OtherOver,
}

/// <summary>The points and stops of a drive.</summary>
public class Score
{
    /// <summary>Braking more gently than this at the end of a stop earns points, in km/h/s.</summary>
    const float GentleBraking = 1.5f;

    /// <summary>Everything that a score counts, in the order of the enumeration.</summary>
    protected static readonly ScoreItem[] items = Enum.GetValues<ScoreItem>();

    protected readonly int[] counts = new int[items.Length];

    public int total { get; private set; }

    /// <summary>How many stops ended 10 cm from the mark or more.</summary>
    public int stopNum { get; private set; }

    /// <summary>For averages over those stops: the metres short of the mark and past it, and the last accelerations. The game doesn't rate by them, and sums up none.</summary>
    public float underDiff { get; set; }

    public float overDiff { get; set; }

    public float totalLA { get; set; }

    public float aveStop { get; private set; }

    public float aveAccel { get; private set; }

    public int this[ScoreItem item]
    {
        get => counts[(int)item];
        set => counts[(int)item] = value;
    }

    /// <summary>Rates a stop.</summary>
    /// <param name="calcDist">How many metres before the mark the train stands; negative beyond it.</param>
    /// <param name="lastAccel">The last acceleration before it stood, in km/h/s.</param>
    public void Stopped(double calcDist, float lastAccel)
    {
        int cm = (int)Math.Abs(calcDist * 100);
        this[ScoreItem.Stop] += Math.Max(100 - cm, 0);
        if (Math.Abs(lastAccel) < GentleBraking)
            this[ScoreItem.Accel] += 30;
        this[Rank(cm, under: calcDist >= 0)]++;
        Adjust();
    }

    /// <param name="safely">All the points for the way driven so far.</param>
    public void Run(int safely)
    {
        this[ScoreItem.Safely] = safely;
        AdjustLite();
    }

    /// <summary>Brings all that follows from the counts up to date.</summary>
    public void Adjust()
    {
        stopNum = this[ScoreItem.OtherUnder] + this[ScoreItem.OtherOver] + this[ScoreItem.GoodUnder] + this[ScoreItem.GoodOver];
        aveStop = stopNum == 0 ? 0 : (MathF.Abs(underDiff) + MathF.Abs(overDiff)) / stopNum;
        aveAccel = stopNum == 0 ? 0 : totalLA / stopNum;
        AdjustLite();
    }

    /// <summary>Sums up the points alone.</summary>
    public void AdjustLite() => total = this[ScoreItem.Time] + this[ScoreItem.Stop] + this[ScoreItem.Accel] + this[ScoreItem.Safely];

    static ScoreItem Rank(int cm, bool under) => cm switch
    {
        0 => ScoreItem.Excellent,
        < 10 => under ? ScoreItem.GreatUnder : ScoreItem.GreatOver,
        < 35 => under ? ScoreItem.GoodUnder : ScoreItem.GoodOver,
        _ => under ? ScoreItem.OtherUnder : ScoreItem.OtherOver,
    };
}
