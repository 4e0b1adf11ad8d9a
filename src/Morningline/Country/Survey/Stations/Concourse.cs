using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The building over the tracks of a station, from which stairs lead down to its platforms.</summary>
/// <param name="Place">Its middle, on the platforms' floor, and the direction of the tracks.</param>
/// <param name="Left">How far it reaches to the left of there; <paramref name="Right"/> likewise.</param>
/// <param name="HalfLength">Along the tracks.</param>
/// <param name="Columns">How far to the right the columns stand, on the platforms.</param>
/// <param name="Outwards">Where the line begins, the direction in which its tracks end, ahead (1) or back (-1): a large building stands there.</param>
/// <param name="WaysIn">Where one comes in from the street, and the direction in which one leaves.</param>
sealed record Concourse(StationName Name, ZLocInfo Place, float Left, float Right, float HalfLength, float[] Columns, int Outwards, ZLocInfo[] WaysIn)
{
    /// <summary>It reaches so far beyond the outermost platforms; and where tracks lie there, across them to the street, if that isn't too far.</summary>
    const float Overhang = 5, Farthest = 32;

    /// <summary>There the way in lies at the building's edge, so far from the tracks, and no others follow for as long as a street with its houses takes.</summary>
    public const float HalfEntranceDepth = 2.1f;
    const float FromTracks = 7.4f, StreetWidth = 46;

    /// <summary>Columns stand beside the stairs in the middle of an island, and at the back of another platform.</summary>
    const float BesideStairs = 1.5f, FromBack = 0.4f;

    /// <summary>Over two platforms, over more, and where the line begins.</summary>
    const float SmallHalfLength = 8, LargeHalfLength = 15, HeadHalfLength = 19;

    /// <summary>From the ends of the tracks to the middle of a building there.</summary>
    const int CutsFromHead = 1;

    /// <summary>A shorter platform has no building over its tracks.</summary>
    const int FewestCuts = 34;

    /// <summary>The building of a station that is large enough for one, if its platforms are on the land or where the line begins.</summary>
    public static Concourse? Of(StationName name, IReadOnlyCollection<Platform> platforms, TrackMap tracks)
    {
        Platform main = platforms.MaxBy(platform => platform.Cuts.Length)!;
        PlatformCut middle = main.Cuts[main.Cuts.Length / 2];
        bool head = middle.Structure == Structure.Bridge && platforms.All(platform => platform.Edges[0].Begin == 0);
        if (!head && (middle.Structure != Structure.Earthwork || main.Cuts.Length < FewestCuts))
            return null;
        int outwards = !head ? 0 : main.EndsAtHead(first: true) ? -1 : 1;
        if (head)
            middle = main.Cuts[outwards < 0 ? CutsFromHead : ^(CutsFromHead + 1)];
        ZLocInfo place = new(middle.Near, new(0, middle.Heading, 0));
        (float Near, float Far, bool Island)[] across = [.. platforms.Select(platform => Across(platform, place))];
        float left = across.Min(platform => Math.Min(platform.Near, platform.Far)), right = across.Max(platform => Math.Max(platform.Near, platform.Far));
        (left, right) = head ? (left - Overhang, right + Overhang) : (ReachTo(tracks, place, left, -1), ReachTo(tracks, place, right, 1));
        float halfLength = head ? HeadHalfLength : platforms.Count > 2 ? LargeHalfLength : SmallHalfLength;
        ZLocInfo[] ends = head ? [WayIn(place, (left + right) / 2, outwards * (halfLength + HalfEntranceDepth), outwards > 0 ? 0 : Math.PI)] : [WayInAtSide(place, left, -1), WayInAtSide(place, right, 1)];
        return new(name, place, left, right, halfLength, [.. across.SelectMany(ColumnsOn)], outwards, Array.FindAll(ends, end => IsAtStreet(tracks, end)));
    }

    /// <summary>How far to the right of the building's middle a platform has its near and its far edge.</summary>
    static (float Near, float Far, bool Island) Across(Platform platform, ZLocInfo place)
    {
        (double sin, double cos) = Math.SinCos(place.ang.y);
        PlatformCut cut = platform.Cuts.MinBy(cut => ZVCoordinateUtil.distXZ2D(cut.Near, place.pos));
        return (Away(cut.Near), Away(cut.Far), platform.Island);

        float Away(ZPoint edge) => (float)((edge.x - place.pos.x) * cos - (edge.z - place.pos.z) * sin);
    }

    /// <summary>Where the columns stand on a platform.</summary>
    static float[] ColumnsOn((float Near, float Far, bool Island) platform)
    {
        (float near, float far, bool island) = platform;
        return island ? [(near + far) / 2 - BesideStairs, (near + far) / 2 + BesideStairs] : [far + Math.Sign(near - far) * FromBack];
    }

    /// <summary>How far the building reaches on one side, from the edge of the last platform on.</summary>
    static float ReachTo(TrackMap tracks, in ZLocInfo place, float platform, int side)
    {
        for (float beyond = Overhang; beyond < Farthest; beyond++)
            if (IsAtStreet(tracks, WayInAtSide(place, platform + side * beyond, side)))
                return platform + side * beyond;
        return platform + side * Overhang;
    }

    /// <param name="edge">How far to the right of its middle the building ends on that side.</param>
    static ZLocInfo WayInAtSide(in ZLocInfo place, float edge, int side) => WayIn(place, edge - side * HalfEntranceDepth, 0, side * Math.PI / 2);

    static ZLocInfo WayIn(in ZLocInfo place, float right, float ahead, double turn) =>
        new(place.Beside(right) + ahead * new ZPoint(Math.Sin(place.ang.y), 0, Math.Cos(place.ang.y)), new(0, place.ang.y + turn, 0));

    static bool IsAtStreet(TrackMap tracks, in ZLocInfo wayIn) =>
        tracks.IsFree(wayIn.pos, FromTracks) && tracks.Next(wayIn with { ang = wayIn.ang - new ZPoint(0, Math.PI / 2, 0) }, 1, StreetWidth) is null;
}
