using Stage.World;

namespace Stage.Drawing;

/// <summary>A solid that a camera may see, with its place as seen from the eye.</summary>
/// <param name="Place">Takes the mesh there.</param>
/// <param name="Middle">The ball that holds it.</param>
readonly record struct VisibleSolid(Solid Solid, MeshBuffer Buffer, Matrix4x4 Place, Vector3 Middle, float Radius)
{
    /// <summary>A house: what is larger never moves.</summary>
    const float LargestMovable = 15;

    /// <summary>The sun's pictures have others.</summary>
    readonly SolidGroup cameraGroup = GroupOf(Solid, Buffer);

    /// <summary>Whether it is a part of the land that one doesn't see through.</summary>
    public bool IsLand => Radius > LargestMovable && (Sunlit || cameraGroup == SolidGroup.Buried);

    public bool IsIn(SolidGroup group) => group switch
    {
        SolidGroup.Fixed => Sunlit && Radius > LargestMovable,
        SolidGroup.Movable => Sunlit && Radius <= LargestMovable,
        _ => cameraGroup == group,
    };

    bool Sunlit => cameraGroup is SolidGroup.Ground or SolidGroup.Treetops or SolidGroup.Bodies;

    static SolidGroup GroupOf(Solid solid, MeshBuffer buffer)
    {
        if (solid.Glass)
            return SolidGroup.Glass;
        if (buffer.LineWidth != 0)
            return SolidGroup.Lines;
        if (solid.Opacity < 1)
            return buffer.Material == Material.Ground ? SolidGroup.FadingGround : SolidGroup.FadingBodies;
        return buffer.Material switch
        {
            Material.Ground => SolidGroup.Ground,
            Material.Treetops => SolidGroup.Treetops,
            Material.Buried => SolidGroup.Buried,
            _ => SolidGroup.Bodies,
        };
    }
}
