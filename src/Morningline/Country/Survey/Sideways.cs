using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Steps aside from a place.</summary>
static class Sideways
{
    /// <summary>The place so many metres to the right, on the same level.</summary>
    public static ZPoint Beside(this in ZLocInfo place, double right) => place.pos + new ZPoint(right * Math.Cos(place.ang.y), 0, -right * Math.Sin(place.ang.y));
}
