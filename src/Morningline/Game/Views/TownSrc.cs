using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>A named place in the landscape.</summary>
public readonly record struct TownSrc(string name, ZLocInfoF li)
{
    /// <param name="px">The position in metres, and from <paramref name="ax"/> on the angles.</param>
    public TownSrc(string name, float px, float py, float pz, float ax, float ay, float az)
        : this(name, new(new(px, py, pz), new(ax, ay, az)))
    {
    }
}
