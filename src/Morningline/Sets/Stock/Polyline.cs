namespace Morningline.Sets;

/// <summary>What lies between the corners of a line.</summary>
static class Polyline
{
    /// <summary>The line's Y at an X. The corners are listed by their X; beyond them the line goes on level.</summary>
    public static float At(this Vector2[] line, float x)
    {
        if (x <= line[0].X)
            return line[0].Y;
        for (int i = 1; i < line.Length; i++)
            if (x <= line[i].X)
                return line[i - 1].Y + (line[i].Y - line[i - 1].Y) * (x - line[i - 1].X) / (line[i].X - line[i - 1].X);
        return line[^1].Y;
    }
}
