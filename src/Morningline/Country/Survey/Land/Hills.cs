using Stage.World;

namespace Morningline.Country;

/// <summary>Gives hilly land its smaller hills and valleys, which no list of heights tells; plains and the land along the lines stay as they are.</summary>
static class Hills
{
    /// <summary>From a line to where the hills begin, and from there to where they have grown.</summary>
    const int FreeSteps = 3, GrowthSteps = 10;

    /// <summary>Each way, over which peaks and pits are rounded off.</summary>
    const int BlurSteps = 5;

    /// <summary>In metres a step. From one to the other, small hills grow.</summary>
    const float GentleSlope = 1.5f, SteepSlope = 9;

    /// <summary>Uplands have small hills in any case.</summary>
    const float PlainHeight = 84, UplandHeight = 130;

    /// <summary>The length and the height of their waves, in steps and in metres.</summary>
    static readonly (double Length, float Height)[] waves = [(19, 42), (8, 17), (3.3, 4.5f)];

    /// <param name="firm">Where the heights must stay.</param>
    public static void Raise(float[] heights, bool[] firm, int size)
    {
        int[] away = StepsToFirm(firm, size);
        float[] smooth = Blur(Blur(heights, size), size);
        for (int z = BlurSteps; z < size - BlurSteps; z++)
            for (int x = BlurSteps; x < size - BlurSteps; x++)
            {
                int at = z * size + x;
                float free = Math.Clamp((away[at] - FreeSteps) / (float)GrowthSteps, 0, 1);
                if (free == 0)
                    continue;
                float right = smooth[at + BlurSteps] - smooth[at - BlurSteps], ahead = smooth[at + BlurSteps * size] - smooth[at - BlurSteps * size];
                // On a peak it is level too.
                float steep = MathF.Sqrt(right * right + ahead * ahead) / (2 * BlurSteps) + Math.Abs(heights[at] - smooth[at]) / 2;
                float hilly = free * Math.Clamp(Math.Max((steep - GentleSlope) / (SteepSlope - GentleSlope), (smooth[at] - PlainHeight) / (UplandHeight - PlainHeight)), 0, 1);
                heights[at] = float.Lerp(heights[at], smooth[at], hilly);
                foreach ((double length, float height) in waves)
                    heights[at] += hilly * height * Noise.Waves(x, z, length);
            }
    }

    /// <summary>About, and no farther than the hills take to grow.</summary>
    static int[] StepsToFirm(bool[] firm, int size)
    {
        int[] away = Array.ConvertAll(firm, static here => here ? 0 : FreeSteps + GrowthSteps);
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
            double sum = heights[row * size] * BlurSteps;
            for (int i = 0; i < BlurSteps; i++)
                sum += heights[row * size + i];
            for (int i = 0; i < size; i++)
            {
                sum += heights[row * size + Math.Min(i + BlurSteps, size - 1)];
                turned[i * size + row] = (float)(sum / (2 * BlurSteps + 1));
                sum -= heights[row * size + Math.Max(i - BlurSteps, 0)];
            }
        }
        return turned;
    }
}
