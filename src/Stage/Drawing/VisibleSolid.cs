using Stage.World;

namespace Stage.Drawing;

/// <summary>A solid that a camera may see, with its place as seen from the eye.</summary>
/// <param name="Place">Takes the mesh there.</param>
/// <param name="Middle">The ball that holds it.</param>
/// <param name="Fades">Whether one sees something through it.</param>
readonly record struct VisibleSolid(Solid Solid, MeshBuffer Buffer, Matrix4x4 Place, Vector3 Middle, float Radius, bool Glows, bool Glass, bool Fades)
{
    /// <summary>In metres. No vehicle is as large.</summary>
    const float House = 15;

    /// <summary>Whether it is a part of the land that one doesn't see through.</summary>
    public bool Covers => Radius > House && !Glass && !Fades && Buffer.LineWidth == 0;

    public bool In(Group group) => group switch
    {
        Group.Glass => Glass,
        Group.Lines => Buffer.LineWidth != 0,
        _ when Glass || Buffer.LineWidth != 0 => false,
        Group.FadingGround => Fades && Buffer.Material == Material.Ground,
        Group.Fading => Fades && Buffer.Material != Material.Ground,
        _ when Fades => false,
        Group.Ground => Buffer.Material == Material.Ground,
        Group.Treetops => Buffer.Material == Material.Treetops,
        Group.Buried => Buffer.Material == Material.Buried,
        _ when Buffer.Material == Material.Buried => false,
        Group.Land => Radius > House,
        Group.Vehicles => Radius <= House,
        _ => Buffer.Material == Material.Plain,
    };
}
