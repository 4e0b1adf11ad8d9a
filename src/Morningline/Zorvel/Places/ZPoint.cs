using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>A place in metres (y up, x and z level), or the three angles of a location in radians.</summary>
public record struct ZPoint(double x, double y, double z)
{
    // Fields, so that a single coordinate can be handed on by reference.
    public double x = x;
    public double y = y;
    public double z = z;

    public ZPoint(Vector3 position) : this(position.X, position.Y, position.Z) { }

    public static ZPoint zero => default;

    public static ZPoint operator +(in ZPoint p1, in ZPoint p2) => new(p1.x + p2.x, p1.y + p2.y, p1.z + p2.z);

    public static ZPoint operator -(in ZPoint p1, in ZPoint p2) => new(p1.x - p2.x, p1.y - p2.y, p1.z - p2.z);

    public static ZPoint operator *(double d, in ZPoint a) => new(d * a.x, d * a.y, d * a.z);

    /// <summary>The scene's vector; reversed, it holds the angles of the opposite direction.</summary>
    public readonly Vector3 ToVect(bool reverse)
    {
        Vector3 vector = new((float)x, (float)y, (float)z);
        return reverse ? new(-vector.X, vector.Y + MathF.PI, -vector.Z) : vector;
    }

    public readonly void SetToTransform(Transform transform) => transform.Position = ToVect(false);
}
