using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A platform that is being measured, spot by spot.</summary>
sealed class PlatformDraft(PlatformEdge edge)
{
    /// <summary>How far a floor lies beside the middle of its track.</summary>
    public const double Gap = 1.6;

    /// <summary>How far a platform's back stays away from a track without doors.</summary>
    const double Clearance = 2.6;

    /// <summary>How wide it is with a track on one side only.</summary>
    const double Usual = 4.5;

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
        double width = Usual;
        PlatformCut[] cuts = new PlatformCut[Spots.Count];
        for (int i = 0; i < cuts.Length; i++)
        {
            PlatformSpot spot = Spots[i];
            (double sin, double cos) = Math.SinCos(spot.Place.ang.y);
            ZPoint right = new(cos, 0, -sin), up = new(0, Platform.Height, 0);
            ZPoint near = spot.Place.pos + Gap * right + up;
            // Where the track across has ended, an island stays as wide as it was.
            ZPoint far = near + width * right;
            if (!island)
                far = near + Math.Min(Usual, spot.Room - Gap - Clearance) * right;
            else if (spot.Next != null)
            {
                far = spot.NextMiddle - Gap * right + up;
                width = spot.Room - 2 * Gap;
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
                int runs = across.FirstOrDefault(spot => spot.Across != null).Across?.Runs ?? 0;
                yield return new(edge.Station, across.Key.Next!, across.Key.NextSide, across.Min(spot => spot.NextPos), across.Max(spot => spot.NextPos), runs);
            }
    }
}
