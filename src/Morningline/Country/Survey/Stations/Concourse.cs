using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The building over the tracks of a station, from which stairs lead down to its platforms.</summary>
/// <param name="Place">Its middle, on the platforms' floor, and the direction of the tracks.</param>
/// <param name="Left">How far it reaches to the left of there; <paramref name="Right"/> likewise.</param>
/// <param name="Half">Half its length along the tracks.</param>
/// <param name="Columns">How far to the right the columns stand, on the platforms.</param>
/// <param name="Outwards">Where the line begins, the direction in which its tracks end, ahead (1) or back (-1): a large building stands there.</param>
sealed record Concourse(StationName Name, ZLocInfo Place, float Left, float Right, float Half, float[] Columns, int Outwards)
{
    /// <summary>It reaches so far beyond the outermost platforms; and where tracks lie there, across them to the street, if that isn't too far.</summary>
    const float Overhang = 5, Farthest = 32;

    /// <summary>There the way in keeps so far from the tracks, and from the building's edge.</summary>
    public const float FromTracks = 7.4f;
    const float FromEdge = 2.1f;

    /// <summary>Columns stand beside the stairs in the middle of an island, and at the back of another platform.</summary>
    const float BesideStairs = 1.5f, FromBack = 0.4f;

    /// <summary>Half its length: over two platforms, over more, and where the line begins.</summary>
    const float Small = 8, Large = 15, Head = 19;

    /// <summary>How many cuts lie between the middle of a building at the head and the ends of the tracks.</summary>
    const int FromHead = 1;

    /// <summary>As long as its platform must be for a building over the tracks.</summary>
    const int Cuts = 34;

    /// <summary>The building of a station that is large enough for one, if its platforms are on the land or where the line begins.</summary>
    public static Concourse? Of(StationName name, IReadOnlyCollection<Platform> platforms, TrackMap tracks)
    {
        Platform main = platforms.MaxBy(platform => platform.Cuts.Length)!;
        PlatformCut middle = main.Cuts[main.Cuts.Length / 2];
        bool head = middle.Structure == Structure.Bridge && platforms.All(platform => platform.Edges[0].Begin == 0);
        int outwards = !head ? 0 : main.EndsAtHead(first: true) ? -1 : 1;
        if (head)
            middle = main.Cuts[outwards < 0 ? FromHead : ^(FromHead + 1)];
        else if (middle.Structure != Structure.Earthwork || main.Cuts.Length < Cuts)
            return null;
        (double sin, double cos) = Math.SinCos(middle.Heading);
        (float left, float right) = (float.PositiveInfinity, float.NegativeInfinity);
        List<float> columns = [];
        foreach (Platform platform in platforms)
        {
            PlatformCut cut = platform.Cuts.MinBy(cut => ZVCoordinateUtil.distXZ2D(cut.Near, middle.Near));
            (float near, float far) = (Away(cut.Near), Away(cut.Far));
            (left, right) = (Math.Min(left, Math.Min(near, far)), Math.Max(right, Math.Max(near, far)));
            if (platform.Island)
                columns.AddRange([(near + far) / 2 - BesideStairs, (near + far) / 2 + BesideStairs]);
            else
                columns.Add(far + Math.Sign(near - far) * FromBack);
        }
        ZLocInfo place = new(middle.Near, new(0, middle.Heading, 0));
        return new(name, place, Reach(left, -1), Reach(right, 1), head ? Head : platforms.Count > 2 ? Large : Small, [.. columns], outwards);

        float Reach(float platform, int side)
        {
            if (!head)
                for (float beyond = Overhang; beyond < Farthest; beyond++)
                    if (tracks.IsFree(place.Beside(platform + side * (beyond - FromEdge)), FromTracks))
                        return platform + side * beyond;
            return platform + side * Overhang;
        }

        float Away(ZPoint place) => (float)((place.x - middle.Near.x) * cos - (place.z - middle.Near.z) * sin);
    }
}
