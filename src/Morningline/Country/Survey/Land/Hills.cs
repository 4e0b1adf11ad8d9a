using Stage.World;

namespace Morningline.Country;

/// <summary>Gives hilly land its smaller hills and valleys, which no list of heights tells; plains and the land along the lines stay as they are.</summary>
static class Hills
{
    /// <summary>How many steps away from the lines the hills begin, and how many more they take to grow.</summary>
    const int Free = 3;
    const int Growth = 10;

    /// <summary>Peaks and pits are rounded off over so many steps each way.</summary>
    const int Round = 5;

    /// <summary>How steep the land is, in metres a step, where small hills begin, and where they are as high as they get.</summary>
    const float Gentle = 1.5f;
    const float Steep = 9;

    /// <summary>Uplands have them in any case, from one height to another.</summary>
    const float Plain = 84;
    const float Upland = 130;

    /// <summary>The length and the height of their waves, in steps and in metres.</summary>
    static readonly (double Length, float Height)[] waves = [(19, 42), (8, 17), (3.3, 4.5f)];

    /// <param name="firm">Where the heights must stay.</param>
    public static void Raise(float[] heights, bool[] firm, int size)
    {
        int[] away = Away(firm, size);
        float[] smooth = Blur(Blur(heights, size), size);
        for (int z = Round; z < size - Round; z++)
            for (int x = Round; x < size - Round; x++)
            {
                int at = z * size + x;
                float free = Math.Clamp((away[at] - Free) / (float)Growth, 0, 1);
                if (free == 0)
                    continue;
                float right = smooth[at + Round] - smooth[at - Round], ahead = smooth[at + Round * size] - smooth[at - Round * size];
                // On a peak it is level too.
                float steep = MathF.Sqrt(right * right + ahead * ahead) / (2 * Round) + Math.Abs(heights[at] - smooth[at]) / 2;
                float hilly = free * Math.Clamp(Math.Max((steep - Gentle) / (Steep - Gentle), (smooth[at] - Plain) / (Upland - Plain)), 0, 1);
                heights[at] = float.Lerp(heights[at], smooth[at], hilly);
                foreach ((double length, float height) in waves)
                    heights[at] += hilly * height * Noise.At(x, z, length);
            }
    }

    /// <summary>How many steps it is to the next firm place, about.</summary>
    static int[] Away(bool[] firm, int size)
    {
        int[] away = Array.ConvertAll(firm, static here => here ? 0 : Free + Growth);
        for (int at = size; at < away.Length; at++)
            away[at] = Math.Min(away[at], Math.Min(away[at - 1], away[at - size]) + 1);
        for (int at = away.Length - size - 1; at >= 0; at--)
            away[at] = Math.Min(away[at], Math.Min(away[at + 1], away[at + size]) + 1);
        return away;
    }

    /// <summary>The mean of the heights around each, along one axis and then the other.</summary>
    static float[] Blur(float[] heights, int size) => BlurRows(BlurRows(heights, size), size);

    /// <summary>Blurs along the rows, and turns them into columns.</summary>
    static float[] BlurRows(float[] heights, int size)
    {
        float[] turned = new float[heights.Length];
        for (int row = 0; row < size; row++)
        {
            double sum = heights[row * size] * Round;
            for (int i = 0; i < Round; i++)
                sum += heights[row * size + i];
            for (int i = 0; i < size; i++)
            {
                sum += heights[row * size + Math.Min(i + Round, size - 1)];
                turned[i * size + row] = (float)(sum / (2 * Round + 1));
                sum -= heights[row * size + Math.Max(i - Round, 0)];
            }
        }
        return turned;
    }
}
