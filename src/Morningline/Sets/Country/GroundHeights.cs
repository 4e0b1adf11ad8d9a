using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>How high the ground lies: just below the tracks, and evenly between them.</summary>
sealed class GroundHeights
{
    /// <summary>Metres from one known height to the next.</summary>
    public const int Step = 25;

    const int Size = 40 * 1000 / Step + 1;

    /// <summary>How far below the rails the ground stays, and how far beside them.</summary>
    const double Depth = 1.1;
    const double Beside = 4;

    /// <summary>The heights at the tracks; the others are unknown.</summary>
    readonly float[] heights = new float[Size * Size];

    /// <summary>The heights of the surroundings, half as many each way.</summary>
    readonly float[] around;

    public GroundHeights(TrackMap tracks)
    {
        Array.Fill(heights, float.NaN);
        foreach (TrackPiece piece in tracks.All)
            KeepBelow(piece.From.pos, piece.To.pos);
        around = Around(heights, Size);
    }

    public float At(int x, int z)
    {
        float known = heights[z * Size + x];
        return float.IsNaN(known) ? Between(around, Half(Size), x, z) : known;
    }

    /// <summary>How deep below a place the ground lies.</summary>
    public double Below(in ZPoint place) => place.y - At(Corner(place.x), Corner(place.z));

    /// <summary>Lowers all corners of the squares that a track touches, so that no slope between them covers it.</summary>
    void KeepBelow(in ZPoint from, in ZPoint to)
    {
        float height = (float)(Math.Min(from.y, to.y) - Depth);
        int right = Corner(Math.Max(from.x, to.x) + Beside) + 1;
        int far = Corner(Math.Max(from.z, to.z) + Beside) + 1;
        for (int z = Corner(Math.Min(from.z, to.z) - Beside); z <= far; z++)
            for (int x = Corner(Math.Min(from.x, to.x) - Beside); x <= right; x++)
                if ((uint)x < Size && (uint)z < Size && !(heights[z * Size + x] <= height))
                    heights[z * Size + x] = height;
    }

    static int Corner(double metres) => (int)Math.Floor((metres - TrackMap.Origin) / Step);

    static int Half(int size) => (size + 1) / 2;

    /// <summary>The means of the known heights, half as many each way. Where there are none, those of the wider surroundings count.</summary>
    static float[] Around(float[] fine, int size)
    {
        int half = Half(size);
        float[] coarse = new float[half * half];
        for (int z = 0; z < half; z++)
            for (int x = 0; x < half; x++)
                coarse[z * half + x] = Mean(fine, size, 2 * x, 2 * z);
        if (half == 1)
            return coarse;
        float[] wider = Around(coarse, half);
        for (int z = 0; z < half; z++)
            for (int x = 0; x < half; x++)
                if (float.IsNaN(coarse[z * half + x]))
                    coarse[z * half + x] = Between(wider, Half(half), x, z);
        return coarse;
    }

    /// <summary>The mean of the known ones among four heights; unknown if there are none.</summary>
    static float Mean(float[] heights, int size, int left, int near)
    {
        float sum = 0;
        int known = 0;
        for (int z = near; z < Math.Min(near + 2, size); z++)
            for (int x = left; x < Math.Min(left + 2, size); x++)
                if (heights[z * size + x] is var height && !float.IsNaN(height))
                {
                    sum += height;
                    known++;
                }
        return sum / known;
    }

    /// <summary>The height among the surroundings of a corner that is numbered twice as finely.</summary>
    static float Between(float[] heights, int size, int fineX, int fineZ)
    {
        if (size == 1)
            return heights[0];
        float x = Math.Clamp((fineX - 0.5f) / 2, 0, size - 1);
        float z = Math.Clamp((fineZ - 0.5f) / 2, 0, size - 1);
        int left = Math.Min((int)x, size - 2), near = Math.Min((int)z, size - 2);
        int at = near * size + left;
        return float.Lerp(
            float.Lerp(heights[at], heights[at + 1], x - left),
            float.Lerp(heights[at + size], heights[at + size + 1], x - left),
            z - near);
    }
}
