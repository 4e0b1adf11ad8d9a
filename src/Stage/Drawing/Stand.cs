namespace Stage.Drawing;

/// <summary>Where a solid is in the picture being drawn, as seen from the eye.</summary>
/// <param name="Place">Takes the mesh there.</param>
/// <param name="Middle">The ball that holds it.</param>
readonly record struct Stand(MeshPrint Print, Matrix4x4 Place, Vector3 Middle, float Radius, bool Glows)
{
    /// <summary>In metres. No vehicle is as large.</summary>
    const float House = 15;

    public Group Group => Radius > House ? Group.Land : Group.Vehicles;
}
