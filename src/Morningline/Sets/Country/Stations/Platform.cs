using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>A cut through a platform, square to its track: the two edges of its floor, of which the near one is on the left, the direction in which one looks, and how the track crosses the land.</summary>
readonly record struct PlatformCut(ZPoint Near, ZPoint Far, double Heading, Lie Lie);

/// <summary>A platform, in cuts of a few metres from one end to the other. An island has tracks on both sides, others a track on the left and a back on the right.</summary>
/// <param name="Edges">The stretches of track along it.</param>
sealed record Platform(Station Station, bool Island, PlatformCut[] Cuts, PlatformEdge[] Edges);
