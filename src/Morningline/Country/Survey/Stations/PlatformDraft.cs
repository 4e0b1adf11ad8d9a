using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A platform that is being measured, spot by spot.</summary>
sealed class PlatformDraft(PlatformEdge edge)
{
    public const double FloorFromTrack = 1.6;

    /// <summary>Where that track's trains don't open their doors.</summary>
    const double BackFromTrack = 2.6;

    /// <summary>With a track on one side only.</summary>
    const double UsualWidth = 4.5;

    /// <summary>What is shorter is only a corner between two tracks.</summary>
    const int FewestSpots = 4;

    public List<PlatformSpot> Spots { get; } = [];

    /// <summary>Adds the platform, unless it is too short for one, and begins anew.</summary>
    public void Finish(List<Platform> platforms)
    {
        if (Spots.Count >= FewestSpots)
        {
            bool island = Spots.Exists(spot => spot.Across != null);
            platforms.Add(new(edge.Station, island, Cuts(island), [.. Edges(island)]));
        }
        Spots.Clear();
    }

    PlatformCut[] Cuts(bool island)
    {
        double width = UsualWidth;
        PlatformCut[] cuts = new PlatformCut[Spots.Count];
        for (int i = 0; i < cuts.Length; i++)
        {
            PlatformSpot spot = Spots[i];
            (double sin, double cos) = Math.SinCos(spot.Place.ang.y);
            ZPoint right = new(cos, 0, -sin), up = new(0, Platform.Height, 0);
            ZPoint near = spot.Place.pos + FloorFromTrack * right + up;
            // Where the track across has ended, an island stays as wide as it was.
            ZPoint far = near + width * right;
            if (!island)
                far = near + Math.Min(UsualWidth, spot.Room - FloorFromTrack - BackFromTrack) * right;
            else if (spot.Next != null)
            {
                far = spot.NextMiddle - FloorFromTrack * right + up;
                width = spot.Room - 2 * FloorFromTrack;
            }
            cuts[i] = new(near, far, spot.Place.ang.y, spot.Structure, island && spot.Next != null);
        }
        return cuts;
    }

    IEnumerable<PlatformEdge> Edges(bool island)
    {
        yield return edge with { Begin = Spots.Min(spot => spot.Pos), End = Spots.Max(spot => spot.Pos) };
        if (island)
            foreach (var across in Spots.Where(spot => spot.Next != null).GroupBy(spot => (spot.Next, spot.NextSide)))
            {
                int runs = across.FirstOrDefault(spot => spot.Across != null).Across?.Direction ?? 0;
                yield return new(edge.Station, across.Key.Next!, across.Key.NextSide, across.Min(spot => spot.NextPos), across.Max(spot => spot.NextPos), runs);
            }
    }
}
