namespace Morningline.Zorvel;

/// <summary>Rotation, angles, distance in plan, and speed under resistance.</summary>
public static class ZVCoordinateUtil
{
    /// <summary>Turns a point by a location's angles: about z, then x, then y.</summary>
    public static void pointRotation(ref ZPoint pos, in ZPoint ang)
    {
        (double sin, double cos) = Math.SinCos(ang.z);
        (pos.x, pos.y) = (pos.x * cos + pos.y * sin, pos.y * cos - pos.x * sin);
        (sin, cos) = Math.SinCos(ang.x);
        (pos.y, pos.z) = (pos.y * cos + pos.z * sin, pos.z * cos - pos.y * sin);
        pointRotationIgnoreAxz(ref pos, ang);
    }

    /// <summary>Turns a point by the heading alone.</summary>
    public static void pointRotationIgnoreAxz(ref ZPoint pos, in ZPoint ang)
    {
        (double sin, double cos) = Math.SinCos(ang.y);
        (pos.x, pos.z) = (pos.x * cos + pos.z * sin, pos.z * cos - pos.x * sin);
    }

    /// <summary>Turns a point seen from a location into a point of the world.</summary>
    public static void pointTransform(ref ZPoint local, in ZLocInfo global)
    {
        pointRotation(ref local, global.ang);
        local += global.pos;
    }

    /// <summary>Moves a location by an offset that was measured looking back: its height counts upwards, the rest is reversed.</summary>
    public static void pointTransform(ZPoint local, ref ZLocInfo global)
    {
        pointRotation(ref local, global.ang);
        global.pos = new(global.pos.x - local.x, global.pos.y + local.y, global.pos.z - local.z);
    }

    /// <summary>Turns a location seen from another into one of the world. The angles are added, which is exact on the level.</summary>
    public static void LITransform(ref ZLocInfo local, in ZLocInfo global)
    {
        pointTransform(ref local.pos, global);
        local.ang += global.ang;
    }

    /// <summary>The squared distance in plan.</summary>
    public static double distXZ2D(in ZPoint point1, in ZPoint point2)
    {
        double x = point1.x - point2.x;
        double z = point1.z - point2.z;
        return x * x + z * z;
    }

    /// <summary>The angle from the x axis towards the z axis, in [0, 2 pi).</summary>
    public static double Atan2(double x, double z)
    {
        double ang = Math.Atan2(z, x);
        return ang < 0 ? ang + Math.Tau : ang;
    }

    public static void AngAdjust(ref double ang) => ang = Wrap(ang, Math.PI);

    public static void AngAdjustf(ref float ang) => ang = Wrap(ang, MathF.PI);

    public static double AngSubtract(double y, double y2) => Wrap(y - y2, Math.PI);

    public static void AngAdjustDeg(ref double ang) => ang = AdjustedAngDeg(ang);

    public static void AngAdjustDegf(ref float ang) => ang = AdjustedAngDegf(ang);

    public static double AdjustedAngDeg(double ang) => Wrap(ang, 180);

    public static float AdjustedAngDegf(float ang) => Wrap(ang, 180);

    /// <summary>A response against an angle, which has no effect within its play.</summary>
    public static float AngWithPlayPow(float ang, float k, float play, float pow)
    {
        float beyond = MathF.Abs(ang) - play;
        if (beyond <= 0)
            return 0;
        float response = k * MathF.Pow(beyond, pow);
        return ang < 0 ? response : -response;
    }

    public static void lowPassFilter(float dest, ref float real, float filtering) =>
        real = dest * filtering + (1 - filtering) * real;

    public static void UpdateVelocity(ref float velocity, float power, ref float resintance, float deltaTime)
    {
        velocity += power * deltaTime;
        Resist(ref velocity, ref resintance, deltaTime);
    }

    /// <summary>Slows a motion down, to rest at the most. The resistance comes in as a magnitude and leaves with the sign that it acted with.</summary>
    public static void Resist(ref float velocity, ref float resintance, float deltaTime)
    {
        if (velocity > 0)
        {
            resintance = -resintance;
            velocity = MathF.Max(velocity + resintance * deltaTime, 0);
        }
        else if (velocity < 0)
        {
            velocity = MathF.Min(velocity + resintance * deltaTime, 0);
        }
        else if (velocity == 0)
        {
            resintance = 0;
        }
    }

    /// <summary>Reads a location from its six numbers, separated by commas; whatever follows them is ignored.</summary>
    public static void LIFromStr(ref ZLocInfo startLI, string str)
    {
        string[] fields = str.Split(',');
        if (fields.Length < 6)
            throw new FormatException($"A location has six numbers, not \"{str}\".");
        startLI = new(Number(0), Number(1), Number(2), Number(3), Number(4), Number(5));

        double Number(int field) => double.Parse(fields[field]);
    }

    /// <summary>The same angle within half a turn, the positive end included.</summary>
    static T Wrap<T>(T ang, T half) where T : IFloatingPointIeee754<T>
    {
        T wrapped = T.Ieee754Remainder(ang, half + half);
        return wrapped <= -half ? half : wrapped;
    }
}
