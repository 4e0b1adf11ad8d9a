using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A cross-section of the track: tells where things stand beside its middle, above the rails' heads, and ahead.</summary>
readonly struct TrackSection
{
    readonly Vector3 middle;
    readonly Vector3 right;
    readonly Vector3 up;
    readonly Vector3 ahead;
    readonly Vector3 level;

    public TrackSection(in ZLocInfo place)
    {
        (double sin, double cos) = Math.SinCos(place.ang.y);
        (double lean, double upright) = Math.SinCos(place.ang.z);
        middle = place.pos.ToVect(false);
        right = new((float)(cos * upright), (float)-lean, (float)(-sin * upright));
        up = new((float)(cos * lean), (float)upright, (float)(-sin * lean));
        ahead = new((float)sin, (float)Math.Tan(place.ang.x), (float)cos);
        level = new((float)cos, 0, (float)-sin);
    }

    /// <summary>What leans in curves as the rails do.</summary>
    public Vector3 At(float x, float y, float z = 0) => middle + x * right + y * up + z * ahead;

    /// <summary>What stands upright, however the rails lean.</summary>
    public Vector3 Upright(float x, float y, float z = 0) => middle + x * level + z * ahead + new Vector3(0, y, 0);

    /// <summary>Upright bodies can be drawn at a section, with the places that count there.</summary>
    public static implicit operator Matrix4x4(in TrackSection at) =>
        new(at.level.X, 0, at.level.Z, 0, 0, 1, 0, 0, at.ahead.X, at.ahead.Y, at.ahead.Z, 0, at.middle.X, at.middle.Y, at.middle.Z, 1);

    /// <summary>Where something stands upright that was made around the middle of the track.</summary>
    public Matrix4x4 Standing(float x, float y, float z = 0)
    {
        Vector3 at = Upright(x, y, z);
        return new(level.X, 0, level.Z, 0, 0, 1, 0, 0, -level.Z, 0, level.X, 0, at.X, at.Y, at.Z, 1);
    }

    /// <summary>Where something stands that was made around the middle of the track, and as long as it is stretched.</summary>
    public Matrix4x4 Leaning(float x, float y, float z, float stretch = 1)
    {
        Vector3 at = At(x, y, z);
        return new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, stretch * ahead.X, stretch * ahead.Y, stretch * ahead.Z, 0, at.X, at.Y, at.Z, 1);
    }
}
