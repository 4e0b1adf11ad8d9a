using Stage.World;

namespace Stage.Drawing;

/// <summary>A solid that a camera may see, with its place as seen from the eye.</summary>
/// <param name="Place">Takes the mesh there.</param>
/// <param name="Middle">The ball that holds it.</param>
readonly record struct VisibleSolid(Solid Solid, MeshBuffer Buffer, Matrix4x4 Place, Vector3 Middle, float Radius)
{
    /// <summary>In metres. What is larger never moves.</summary>
    const float House = 15;

    /// <summary>As what the camera's picture shows it.</summary>
    readonly Group look = Look(Solid, Buffer);

    /// <summary>Whether it is a part of the land that one doesn't see through.</summary>
    public bool Covers => Radius > House && (Sunlit || look == Group.Buried);

    public bool In(Group group) => group switch
    {
        Group.Fixed => Sunlit && Radius > House,
        Group.Movable => Sunlit && Radius <= House,
        _ => look == group,
    };

    bool Sunlit => look is Group.Ground or Group.Treetops or Group.Bodies;

    static Group Look(Solid solid, MeshBuffer buffer)
    {
        if (solid.Glass)
            return Group.Glass;
        if (buffer.LineWidth != 0)
            return Group.Lines;
        if (solid.Opacity < 1)
            return buffer.Material == Material.Ground ? Group.FadingGround : Group.FadingBodies;
        return buffer.Material switch
        {
            Material.Ground => Group.Ground,
            Material.Treetops => Group.Treetops,
            Material.Buried => Group.Buried,
            _ => Group.Bodies,
        };
    }
}
