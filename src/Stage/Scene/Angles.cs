namespace Stage.Scene;

/// <summary>Euler angles in degrees: a rotation turns about z first, then about x, then about y.</summary>
public static class Angles
{
    public const float RadiansPerDegree = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * RadiansPerDegree, degrees.X * RadiansPerDegree, degrees.Z * RadiansPerDegree);

    /// <summary>The angles of a rotation, each in [0, 360).</summary>
    public static Vector3 FromRotation(Quaternion q)
    {
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        Vector3 angles;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            // Looking straight up or down, y and z turn about the same axis; y takes it all.
            angles = new(MathF.CopySign(90, sinX), 2 * MathF.Atan2(q.Y, q.W) / RadiansPerDegree, 0);
        }
        else
        {
            angles = new(
                MathF.Asin(sinX) / RadiansPerDegree,
                MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) / RadiansPerDegree,
                MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) / RadiansPerDegree);
        }
        return new(Positive(angles.X), Positive(angles.Y), Positive(angles.Z));
    }

    static float Positive(float degrees) => degrees < 0 ? degrees + 360 : degrees;
}
