using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Steps aside from a place, and tells how far aside others lie.</summary>
static class Sideways
{
    /// <summary>The place so many metres to the right, on the same level.</summary>
    public static ZPoint Beside(this in ZLocInfo place, double right) => place.pos + new ZPoint(right * Math.Cos(place.ang.y), 0, -right * Math.Sin(place.ang.y));

    /// <summary>How far to the right of a place another one lies, and how far ahead.</summary>
    public static (double Right, double Ahead) WayTo(this in ZLocInfo place, in ZPoint other)
    {
        ZPoint there = other - place.pos;
        (double sin, double cos) = Math.SinCos(place.ang.y);
        return (there.x * cos - there.z * sin, there.x * sin + there.z * cos);
    }
}
