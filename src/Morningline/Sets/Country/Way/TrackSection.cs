using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>A cross-section of the track: tells where things stand beside its middle, above the rails' heads, and ahead.</summary>
readonly struct TrackSection
{
    readonly Vector3 middle;
    readonly Vector3 right;
    readonly Vector3 up;
    readonly Vector3 ahead;

    public TrackSection(in ZLocInfo place)
    {
        (double sin, double cos) = Math.SinCos(place.ang.y);
        (double lean, double upright) = Math.SinCos(place.ang.z);
        middle = place.pos.ToVect(false);
        right = new((float)(cos * upright), (float)-lean, (float)(-sin * upright));
        up = new((float)(cos * lean), (float)upright, (float)(-sin * lean));
        ahead = new((float)sin, (float)Math.Tan(place.ang.x), (float)cos);
    }

    public Vector3 At(float x, float y, float z = 0) => middle + x * right + y * up + z * ahead;
}
