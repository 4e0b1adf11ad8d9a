using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>
/// A place in the world and the direction that something faces there. The angles are the pitch (positive looks up),
/// the heading (0 looks along z, a quarter turn along x) and the bank (positive lowers the right side).
/// </summary>
public record struct ZLocInfo(ZPoint pos, ZPoint ang)
{
    public ZPoint pos = pos;
    public ZPoint ang = ang;

    public ZLocInfo(double px, double py, double pz, double ax, double ay, double az)
        : this(new(px, py, pz), new(ax, ay, az)) { }

    /// <summary>The transform's own angles, whose pitch and bank turn the other way than a location's.</summary>
    public ZLocInfo(Transform transform)
        : this(new(transform.Position), new(transform.EulerAngles * Angles.RadiansPerDegree)) { }

    public static ZLocInfo zero => default;

    /// <summary>The squared distance in plan.</summary>
    public static double LevelDist2(in ZLocInfo li1, in ZLocInfo li2) => ZVCoordinateUtil.distXZ2D(li1.pos, li2.pos);

    /// <summary>Faces the other way at the same place.</summary>
    public void Reverse() => ang = new(-ang.x, ang.y + Math.PI, -ang.z);

    public readonly Quaternion ToQt(bool reverse)
    {
        Vector3 radians = ang.ToVect(reverse);
        return Angles.ToRotation(new Vector3(-radians.X, radians.Y, -radians.Z) / Angles.RadiansPerDegree);
    }

    public readonly void SetToTransform(Transform transform, bool reverse) => transform.Place(pos.ToVect(false), ToQt(reverse));
}
