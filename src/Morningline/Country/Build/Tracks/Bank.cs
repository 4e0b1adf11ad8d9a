using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Lays the bed of a track on the land. Near tracks share the ballast; as they part, each gets a side of its own: a shoulder, a path, and a bank into the ground.</summary>
static class Bank
{
    /// <summary>Half-way to the next track: up to here both share one bed, and from there on each has a whole side of its own.</summary>
    const float SharedHalfGap = 2.6f;
    public const float FullHalfGap = 4.6f;

    /// <summary>Below a higher track, a side of its own begins too; two metres above that it is whole.</summary>
    const float SharedRise = 1;

    /// <summary>A wall holds what is steeper, down to below the lower track's path.</summary>
    const float BallastSlope = 0.5f;
    public const float WallFootBelowRails = 1.4f;

    public static readonly Color WallColor = Color.Rgb(168, 164, 154);

    /// <summary>Draws one side of a stretch, -1 left or 1 right.</summary>
    public static void Draw(Plot plot, in Stretch stretch, int side)
    {
        (Gap from, Gap to) = side < 0 ? stretch.Left : stretch.Right;
        float ownShare = (OwnShare(from) + OwnShare(to)) / 2;
        Vector3 nearFrom = stretch.From.At(side * Math.Min(Sleepers.HalfLength, from.Half), Profile.BedHeight), nearTo = stretch.To.At(side * Math.Min(Sleepers.HalfLength, to.Half), Profile.BedHeight);
        for (int i = 0; i < Profiles.Land.Length; i++)
        {
            Vector3 farFrom = EdgeAt(stretch.From, from, side, i), farTo = EdgeAt(stretch.To, to, side, i);
            Profile.Strip(plot.Ground, stretch, side, nearFrom, nearTo, farFrom, farTo, Color.Lerp(Profiles.Land[0].Color, Profiles.Land[i].Color, ownShare));
            (nearFrom, nearTo) = (farFrom, farTo);
        }
        if (from.Rise >= 0 && to.Rise >= 0)
            return;
        Profile.Strip(plot.Far, stretch, side, nearFrom, nearTo, WallFoot(stretch.From, from, nearFrom), WallFoot(stretch.To, to, nearTo), WallColor);
        // Where a track begins or ends beside others, its wall leads back to theirs.
        if (stretch.Piece.Begin == 0)
            Close(stretch.From, from, nearFrom);
        if (stretch.Piece.End == stretch.Piece.Track.length)
            Close(stretch.To, to, nearTo);

        void Close(in TrackSection at, in Gap gap, Vector3 edge)
        {
            Vector3 middle = at.At(0, Profile.BedHeight - Profile.SeamOverlap);
            plot.Far.Sheet(WallFoot(at, gap, middle), middle, edge, WallFoot(at, gap, edge), WallColor);
        }
    }

    /// <summary>Whether the bed changes so much along a gap that it is drawn in short parts.</summary>
    public static bool Changes(in (Gap From, Gap To) side) => Math.Abs(OwnShare(side.From) - OwnShare(side.To)) > 0.1f;

    /// <summary>How much of a side of its own a track has: none between near ones, all where it is as if alone.</summary>
    static float OwnShare(in Gap gap) =>
        Math.Clamp(Math.Max((gap.Half - SharedHalfGap) / (FullHalfGap - SharedHalfGap), gap.Rise - SharedRise / 2), 0, 1);

    static Vector3 EdgeAt(in TrackSection at, in Gap gap, int side, int edge)
    {
        (float away, float height, _) = Profiles.Land[edge];
        if (away <= Profile.FlatHalfWidth && gap.Half > away)
            return at.At(side * away, height);
        float ownShare = OwnShare(gap);
        if (ownShare < 1 && away > gap.Half)
            (away, height) = (gap.Half + Profile.SeamOverlap, HeightAt(gap.Half));
        float beyond = Math.Max(0, away - Profile.FlatHalfWidth);
        height = float.Lerp(Profile.BedHeight - Profile.Dip(away), height, ownShare);
        if (gap.Rise < 0)
            height = Math.Min(height, Profile.BedHeight + Math.Max(2 * gap.Rise, -BallastSlope * beyond));
        return at.Upright(side * away, height);
    }

    /// <summary>How high a side of its own lies at a distance from the middle of the track.</summary>
    static float HeightAt(float away)
    {
        ProfileEdge last = new(0, Profile.BedHeight, default);
        foreach (ProfileEdge edge in Profiles.Land)
        {
            if (edge.Away >= away)
                return float.Lerp(last.Height, edge.Height, (away - last.Away) / (edge.Away - last.Away));
            last = edge;
        }
        return last.Height;
    }

    static Vector3 WallFoot(in TrackSection at, in Gap gap, Vector3 place) =>
        place with { Y = Math.Min(place.Y, at.Upright(0, 2 * Math.Min(0, gap.Rise) - WallFootBelowRails).Y) };
}
