using Morningline.Railway;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds what encloses the tracks of an underground station: the ceiling, and walls where there is no platform.</summary>
static class HallTracks
{
    /// <summary>Just below that of the tunnels on both sides, which reach into the hall.</summary>
    public const float CeilingAboveRails = 6.08f;

    /// <summary>Without it, the sky would show between the ceiling and that of the tunnels.</summary>
    const float Overlap = 0.5f;

    public const float WallFromTrack = 2.6f;
    const float PlatformFromTrack = 2.3f;
    const float WallFoot = -0.4f;
    const double PartLength = 5;

    public static readonly Exposure BedLight = new(0, 0.55f);

    static readonly Color ceiling = Color.Rgb(146, 156, 170);

    public static void Build(Plot plot)
    {
        plot.Far.Exposure = Shelter.Hall.Light();
        foreach (TrackPiece piece in plot.Pieces())
            if (plot.Survey.Stations.HallOf(piece) is { } station)
                foreach (TrackPiece part in plot.Survey.Stations.BetweenEnds(piece).SelectMany(between => between.Parts(PartLength)))
                    Enclose(plot, part, station);
        plot.Far.Exposure = Exposure.Open;
    }

    static void Enclose(Plot plot, in TrackPiece part, Station station)
    {
        Stretch stretch = new(plot, part);
        if (part.Begin == 0 && plot.Survey.Tracks.Ends(part.Track, part.From.pos))
            BuildEndWall(plot.Far, stretch.From, 1, station);
        if (part.End == part.Track.length && plot.Survey.Tracks.Ends(part.Track, part.To.pos))
            BuildEndWall(plot.Far, stretch.To, -1, station);
        EncloseSide(plot, stretch, -1, station);
        EncloseSide(plot, stretch, 1, station);
    }

    /// <summary>One side has a ceiling up to the platform, half way to the next track, or up to a wall.</summary>
    static void EncloseSide(Plot plot, in Stretch stretch, int side, Station station)
    {
        (TrackSection from, TrackSection to) = (stretch.From, stretch.To);
        (Gap begin, Gap end) = side < 0 ? stretch.Left : stretch.Right;
        if (plot.Survey.Stations.HasPlatform(stretch.Piece, side))
        {
            Strip(new(0, CeilingAboveRails), new(PlatformFromTrack, CeilingAboveRails), ceiling, Overlap);
            return;
        }
        if (begin.Half < WallFromTrack && end.Half < WallFromTrack)
        {
            Quad(from.Upright(0, CeilingAboveRails, -Overlap), to.Upright(0, CeilingAboveRails, Overlap), to.Upright(side * (end.Half + Profile.SeamOverlap), CeilingAboveRails + end.Rise, Overlap), from.Upright(side * (begin.Half + Profile.SeamOverlap), CeilingAboveRails + begin.Rise, -Overlap), ceiling);
            return;
        }
        Strip(new(0, CeilingAboveRails), new(WallFromTrack + Profile.SeamOverlap, CeilingAboveRails), ceiling, Overlap);
        float top = CeilingAboveRails;
        foreach ((float low, Color color) in HallTiles.WallStripes(station, WallFoot))
        {
            Strip(new(WallFromTrack, top), new(WallFromTrack, low), color);
            top = low;
        }

        // Seen from the track, from above to below or from the middle outwards.
        void Strip(Vector2 near, Vector2 far, Color color, float overlap = 0) => Quad(
            from.Upright(side * near.X, near.Y, -overlap), to.Upright(side * near.X, near.Y, overlap), to.Upright(side * far.X, far.Y, overlap), from.Upright(side * far.X, far.Y, -overlap), color);

        void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) => plot.Far.Quad(a, b, c, d, color, mirrored: side > 0);
    }

    /// <param name="ahead">Whether the track goes on ahead (1) or back (-1).</param>
    static void BuildEndWall(Shape shape, in TrackSection at, int ahead, Station station)
    {
        float top = CeilingAboveRails;
        foreach ((float low, Color color) in HallTiles.WallStripes(station, WallFoot))
        {
            shape.Quad(at.Upright(ahead * WallFromTrack, low), at.Upright(ahead * WallFromTrack, top), at.Upright(-ahead * WallFromTrack, top), at.Upright(-ahead * WallFromTrack, low), color);
            top = low;
        }
    }
}
