using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A cut through a platform, square to its track: the two edges of its floor, of which the near one is on the left, the direction in which one looks, how the track crosses the land, and whether there is a track at the far edge too.</summary>
readonly record struct PlatformCut(ZPoint Near, ZPoint Far, double Heading, Structure Structure, bool FarTrack)
{
    public double Width { get; } = Math.Sqrt(ZVCoordinateUtil.distXZ2D(Near, Far));
}

/// <summary>A platform, in cuts of a few metres from one end to the other. An island has tracks on both sides, others a track on the left and a back on the right.</summary>
/// <param name="Edges">The stretches of track along it.</param>
sealed record Platform(Station Station, bool Island, PlatformCut[] Cuts, PlatformEdge[] Edges)
{
    /// <summary>Of the floor above the rails.</summary>
    public const float Height = 1.1f;

    /// <summary>With fewer, on the land and with two platforms, a station is a small one.</summary>
    const int FewestCutsOfLarge = 32;

    /// <summary>Where it is narrower, a roof's posts would stand in everybody's way.</summary>
    const double LeastRoofedWidth = 3.4;

    /// <summary>Whether it is so wide in the middle that its roof needs two rows of posts.</summary>
    public bool Wide { get; } = Cuts[Cuts.Length / 2].Width > 8.5;

    /// <summary>What is above the stretch from one cut to the next.</summary>
    public Shelter ShelterAt(int cut)
    {
        if (Cuts[cut].Structure == Structure.Tunnel)
            return Shelter.Hall;
        bool small = Cuts.Length < FewestCutsOfLarge && !Island && Cuts[cut].Structure == Structure.Earthwork;
        int open = Cuts.Length / (small ? 4 : 8);
        return cut >= open && cut < Cuts.Length - 1 - open && Cuts[cut].Width > LeastRoofedWidth && Cuts[cut + 1].Width > LeastRoofedWidth ? Shelter.Roof : Shelter.Sky;
    }

    /// <summary>Where the trains at an edge come from: from ahead (1), from behind (-1), or from both sides (0).</summary>
    public int Arrivals(bool far) => far ? Edges[1].Direction * Edges[1].Side : -Edges[0].Direction * Edges[0].Side;

    /// <summary>Whether an end lies where its track ends, so that people walk on from there.</summary>
    public bool EndsAtHead(bool first)
    {
        PlatformEdge edge = Edges[0];
        return edge.Side > 0 == first ? edge.Begin == 0 : edge.End == edge.Line.length;
    }
}
