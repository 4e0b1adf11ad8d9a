namespace Stage.Drawing;

/// <summary>Puts the edges of upright panels between two pixels, where they are sharp.</summary>
static class PixelSnapping
{
    /// <summary>A line keeps its width wherever it lies.</summary>
    const float WidestLine = 4;

    /// <summary>Keeps two panels that share an edge on the same side of a pixel's middle.</summary>
    const float Bias = 1 / 64f;

    public static float Edge(float pixels) => MathF.Floor(pixels + 0.5f + Bias);

    /// <summary>How many whole pixels a line takes; a line never vanishes.</summary>
    public static float Width(float pixels) => pixels > 0 ? MathF.Max(1, Edge(pixels)) : 0;

    /// <summary>The middle and half the width of a panel whose two opposite edges have been moved.</summary>
    public static (float Middle, float Half) Fit(float middle, float half)
    {
        float low = Edge(middle - half);
        float high = half * 2 < WidestLine ? low + Width(half * 2) : Edge(middle + half);
        return ((low + high) / 2, (high - low) / 2);
    }
}
