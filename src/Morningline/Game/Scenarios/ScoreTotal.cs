namespace Morningline.Game;

/// <summary>The sum of the best scores.</summary>
public sealed class ScoreTotal : Score
{
    public void Clear() => Array.Clear(counts);

    public void Add(Score other)
    {
        foreach (ScoreItem item in items)
            this[item] += other[item];
    }
}
