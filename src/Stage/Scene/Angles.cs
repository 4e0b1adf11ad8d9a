namespace Stage.Scene;

/// <summary>Euler angles in degrees: a rotation turns about z first, then about x, then about y.</summary>
public static class Angles
{
    /// <summary>In radians.</summary>
    public const float Degree = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    /// <summary>The angles of a rotation, each in [0, 360).</summary>
    public static Vector3 FromRotation(Quaternion q)
    {
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        Vector3 angles;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            // Looking straight up or down, y and z turn about the same axis; y takes it all.
            angles = new(MathF.CopySign(90, sinX), 2 * MathF.Atan2(q.Y, q.W) / Degree, 0);
        }
        else
        {
            angles = new(
                MathF.Asin(sinX) / Degree,
                MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) / Degree,
                MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) / Degree);
        }
        return new(Turn(angles.X), Turn(angles.Y), Turn(angles.Z));
    }

    static float Turn(float degrees) => degrees < 0 ? degrees + 360 : degrees;
}
