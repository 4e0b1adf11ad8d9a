using Stage.Scene;

namespace Stage.World;

/// <summary>One corner of a flat piece: its place, the direction that it faces, its colour, and the light that reaches it. A landscape has millions, so it is as small as the graphics card takes it.</summary>
readonly struct MeshVertex(Vector3 position, Vector3 normal, Color color, Exposure exposure)
{
    public readonly Vector3 Position = position;

    /// <summary>Each part from -1 to 1 as a byte, and how much of the sky the corner sees. A slender piece has a shorter normal, and one too thin to throw a shadow the shortest.</summary>
    public readonly Color32 Normal = new(new(normal.X / 2 + 0.5f, normal.Y / 2 + 0.5f, normal.Z / 2 + 0.5f, exposure.Sky));

    /// <summary>With the lamps' light, as a part of the brightest, in place of the alpha.</summary>
    public readonly Color32 Color = new(color.WithAlpha(exposure.Lamps / Exposure.Brightest));
}
