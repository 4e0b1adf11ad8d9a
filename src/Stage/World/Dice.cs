namespace Stage.World;

/// <summary>Throws that follow from a first number alone, so that a place looks the same on every journey.</summary>
public struct Dice(uint seed)
{
    uint state = seed;

    /// <summary>A number from 0 up to, but not including, 1.</summary>
    public float Part() => (Next() >> 8) / 16777216f;

    public float Between(float least, float most) => least + (most - least) * Part();

    public int Below(int count) => (int)(Part() * count);

    public bool Chance(float part) => Part() < part;

    public T Of<T>(T[] choices) => choices[Below(choices.Length)];

    uint Next()
    {
        state = state * 747796405 + 2891336453;
        uint word = (state >> ((int)(state >> 28) + 4) ^ state) * 277803737;
        return word >> 22 ^ word;
    }
}
