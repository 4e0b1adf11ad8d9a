using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>A location in single precision, for places near their parent.</summary>
public record struct ZLocInfoF(Vector3 pos, Vector3 ang)
{
    public Vector3 pos = pos;
    public Vector3 ang = ang;

    public ZLocInfoF(float px, float py, float pz, float ax, float ay, float az)
        : this(new(px, py, pz), new(ax, ay, az)) { }

    public ZLocInfoF(Transform transform) : this(transform.Position, transform.EulerAngles * Angles.RadiansPerDegree) { }

    /// <summary>Places a transform under its parent, but turns it in the world.</summary>
    public readonly void Set2Transform(Transform transform)
    {
        transform.LocalPosition = pos;
        transform.EulerAngles = ang / Angles.RadiansPerDegree;
    }
}
