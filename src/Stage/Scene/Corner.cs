using Stage.Ui;

namespace Stage.Scene;

/// <summary>One corner of a flat piece: its place, the direction that it faces, its colour, and the light that reaches it. A landscape has millions, so it is as small as the graphics card takes it.</summary>
readonly struct Corner(Vector3 position, Vector3 normal, Color color, Exposure exposure)
{
    public readonly Vector3 Position = position;

    /// <summary>Each part from -1 to 1 as a byte, and how much of the sky the corner sees. What is too thin to throw a shadow has a normal of half the length.</summary>
    public readonly Tone Normal = new(new(normal.X / 2 + 0.5f, normal.Y / 2 + 0.5f, normal.Z / 2 + 0.5f, exposure.Sky));

    /// <summary>With the lamps' light, as a part of the brightest, in place of the alpha.</summary>
    public readonly Tone Color = new(color.WithAlpha(exposure.Lamps / Exposure.Brightest));
}
