using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the hall of an underground station over a platform: a low ceiling with strips of light, columns, and tiles on the walls.</summary>
static class PlatformHall
{
    public const float CeilingAboveFloor = 3.5f;
    const float TrackCeilingAboveFloor = HallTracks.CeilingAboveRails - Platform.Height;

    /// <summary>Behind the edge, which trains pass. The walls at the ends lie just before those that begin there beside the tracks.</summary>
    const float CeilingSetback = 0.15f, WallSetback = HallTracks.WallFromTrack - (float)PlatformDraft.FloorFromTrack - 0.02f;

    const float BandHeight = 0.4f;
    const float LightFromEdge = 1, HalfLightWidth = 0.09f;

    static readonly Color ceiling = Color.Rgb(220, 232, 248);
    static readonly Color fascia = Color.Rgb(194, 206, 222);
    static readonly Color lamp = Color.Rgb(255, 255, 250);

    static readonly PlatformProp column = new(shape => shape
        .Box(new(-0.28f, 0, -0.28f), new(0.28f, CeilingAboveFloor, 0.28f), ceiling)
        .Box(new(-0.3f, 0, -0.3f), new(0.3f, 0.3f, 0.3f), Color.Rgb(118, 120, 120)));

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        Shape shape = plot.Far;
        Color band = HallTiles.BandColor(stretch.Platform.Station);
        PlatformPlace nearEdge = new(0, CeilingSetback, CeilingAboveFloor), nearBandTop = nearEdge.Moved(0, BandHeight);
        stretch.Strip(shape, new(1, 0, CeilingAboveFloor), nearEdge, ceiling);
        stretch.Strip(shape, nearEdge, nearBandTop, band);
        stretch.Strip(shape, nearBandTop, nearEdge with { Up = TrackCeilingAboveFloor }, fascia);
        if (stretch.FarTrack)
        {
            PlatformPlace farEdge = new(1, -CeilingSetback, CeilingAboveFloor), farBandTop = farEdge.Moved(0, BandHeight);
            stretch.Strip(shape, farBandTop, farEdge, band);
            stretch.Strip(shape, farEdge with { Up = TrackCeilingAboveFloor }, farBandTop, fascia);
        }
        else
            BuildBackWall(shape, stretch);
        if (stretch.Platform.Island && stretch.HasPosts)
            foreach (float across in stretch.PostsAcross)
                column.Stand(plot, stretch, new(across), near: false);
        Exposure inside = shape.Exposure;
        shape.Exposure = new(0, Exposure.Brightest);
        stretch.Strip(shape, new(0, LightFromEdge + HalfLightWidth, CeilingAboveFloor - 0.02f), new(0, LightFromEdge - HalfLightWidth, CeilingAboveFloor - 0.02f), lamp);
        stretch.Strip(shape, new(1, -LightFromEdge + HalfLightWidth, CeilingAboveFloor - 0.02f), new(1, -LightFromEdge - HalfLightWidth, CeilingAboveFloor - 0.02f), lamp);
        shape.Exposure = inside;
        if (stretch.First)
            BuildEnd(plot, stretch.From, stretch.To, stretch.Platform.Island);
        if (stretch.Last)
            BuildEnd(plot, stretch.To, stretch.From, stretch.Platform.Island);
    }

    static void BuildBackWall(Shape shape, in PlatformStretch stretch)
    {
        // Where the track across has just ended, the wall stays out of its way.
        float away = stretch.Platform.Island ? -WallSetback : 0;
        float top = CeilingAboveFloor;
        foreach ((float above, Color color) in HallTiles.WallStripes(stretch.Platform.Station, Platform.Height))
        {
            float low = above - Platform.Height;
            if (low < top)
                stretch.Strip(shape, new(1, away, low), new(1, away, top), color);
            top = Math.Min(top, low);
        }
    }

    /// <summary>A wall just behind the end of the platform, with a corner beside each track.</summary>
    static void BuildEnd(Plot plot, in PlatformSection at, in PlatformSection inner, bool island)
    {
        // The fence at the end and who leans on it need a little room.
        const float roomShare = 0.08f;
        PlatformPlace left = new(0, WallSetback), right = new(1, island ? -WallSetback : 0);
        (Vector3 nearLeft, Vector3 nearRight) = (at.At(left), at.At(right));
        (Vector3 beyondLeft, Vector3 beyondRight) = (roomShare * (nearLeft - inner.At(left)), roomShare * (nearRight - inner.At(right)));
        (Vector3 endLeft, Vector3 endRight) = (nearLeft + beyondLeft, nearRight + beyondRight);
        Wall(endLeft, endRight);
        // The corners begin so early that one doesn't see past them to the walls beside the tracks.
        Wall(nearLeft - beyondLeft, endLeft);
        Wall(nearRight - beyondRight, endRight);
        Vector3 top = new(0, TrackCeilingAboveFloor + 0.02f, 0);
        plot.Far.Sheet(nearLeft + top, endLeft + top, endRight + top, nearRight + top, ceiling);
        // Above the platform's ceiling there is nothing behind its edge.
        Wall(at.At(new(0, CeilingSetback)), nearLeft, CeilingAboveFloor);
        if (island)
            Wall(nearRight, at.At(new(1, -CeilingSetback)), CeilingAboveFloor);

        void Wall(Vector3 from, Vector3 to, float foot = PlatformFloor.FootOnLand)
        {
            Vector3 up = new(0, TrackCeilingAboveFloor, 0), down = new(0, foot, 0);
            plot.Far.Sheet(from + down, from + up, to + up, to + down, fascia);
        }
    }
}
