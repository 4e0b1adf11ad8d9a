using Stage.Scene;

namespace Stage.World;

/// <summary>What shaders know of a piece besides its colours and its light.</summary>
enum Trait
{
    /// <summary>What ground is made of, as <see cref="Surface"/> has it; whatever isn't ground is rough.</summary>
    Rough,
    Planted,
    Flooded,
    Water,

    /// <summary>Throws a shadow only near the eye.</summary>
    Slender,

    /// <summary>Throws none.</summary>
    Thin,
}

/// <summary>One corner of a flat piece: its place, the direction that it faces, its colour, and the light that reaches it. A landscape has millions, so it is as small as the graphics card takes it.</summary>
readonly struct MeshVertex(Vector3 position, Vector3 normal, Color color, Exposure exposure)
{
    public readonly Vector3 Position = position;

    /// <summary>Each part from -1 to 1 as a byte, and how much of the sky the corner sees.</summary>
    public readonly Color32 Normal = new(new(normal.X / 2 + 0.5f, normal.Y / 2 + 0.5f, normal.Z / 2 + 0.5f, exposure.Skylight));

    /// <summary>With the lamps' light, as a part of the brightest, in place of the alpha.</summary>
    public readonly Color32 Color = new(color.WithAlpha(exposure.Lamplight / Exposure.Brightest));

    /// <summary>Hides a trait in the length of a normal: each takes another eighth off its square.</summary>
    public static Vector3 WithTrait(Vector3 normal, Trait trait) => normal * MathF.Sqrt(1 - (int)trait / 8f);
}
