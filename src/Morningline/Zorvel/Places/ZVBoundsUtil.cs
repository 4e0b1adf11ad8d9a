namespace Morningline.Zorvel;

/// <summary>Finds the box that a turned box needs.</summary>
public static class ZVBoundsUtil
{
    public static void CalcAxisFromQuaternion(Quaternion q, out Vector3 axisX, out Vector3 axisY, out Vector3 axisZ)
    {
        axisX = Vector3.Transform(Vector3.UnitX, q);
        axisY = Vector3.Transform(Vector3.UnitY, q);
        axisZ = Vector3.Transform(Vector3.UnitZ, q);
    }

    /// <summary>The box around <paramref name="bounds"/> once it is turned about the origin and then moved by <paramref name="center"/>.</summary>
    public static Bounds TransformBounds(Vector3 center, Quaternion rotation, in Bounds bounds)
    {
        CalcAxisFromQuaternion(rotation, out Vector3 axisX, out Vector3 axisY, out Vector3 axisZ);
        Vector3 size = bounds.size.X * Vector3.Abs(axisX) + bounds.size.Y * Vector3.Abs(axisY) + bounds.size.Z * Vector3.Abs(axisZ);
        return new(center + Vector3.Transform(bounds.center, rotation), size);
    }
}
