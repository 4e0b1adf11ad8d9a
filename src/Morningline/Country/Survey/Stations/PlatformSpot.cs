using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A place on a track with room for a platform on the right, up to the next track.</summary>
readonly record struct PlatformSpot(double Pos, ZLocInfo Place, Structure Structure, double Room)
{
    public Track? Next { get; init; }

    /// <summary>Where the next track's middle lies, on which side of it one stands, and the position there.</summary>
    public ZPoint NextMiddle { get; init; }

    public int NextSide { get; init; }

    public double NextPos { get; init; }

    /// <summary>The edge at which the next track's trains open their doors towards here.</summary>
    public PlatformEdge? Across { get; init; }
}
