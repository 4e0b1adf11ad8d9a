using Morningline.Railway;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds what encloses the tracks of an underground station: the ceiling, and walls where there is no platform.</summary>
static class HallTracks
{
    /// <summary>Above the rails, and just below that of the tunnels on both sides, which reach into the hall.</summary>
    public const float Ceiling = 6.08f;

    /// <summary>From the middle of the track to a wall, and to a platform with its ceiling.</summary>
    public const float Wall = 2.6f;
    const float Platform = 2.3f;

    /// <summary>Each part of the ceiling reaches so far beyond its ends: below the tunnels', where the sky would show between the two.</summary>
    const float Lap = 0.1f;

    /// <summary>The walls reach into the bed.</summary>
    const float Foot = -0.4f;

    /// <summary>Ceilings and walls follow the track in parts of so many metres.</summary>
    const double Step = 5;

    /// <summary>The light on the tracks themselves.</summary>
    public static readonly Exposure BedLight = new(0, 0.55f);

    static readonly Color ceiling = Color.Rgb(146, 156, 170);

    public static void Build(Plot plot)
    {
        plot.Far.Exposure = Shelter.Hall.Light();
        foreach (TrackPiece piece in plot.Pieces())
            if (plot.Survey.Stations.HallOf(piece) is { } station)
                foreach (TrackPiece part in plot.Survey.Stations.BetweenEnds(piece).SelectMany(between => between.Parts(Step)))
                    Enclose(plot, part, station);
        plot.Far.Exposure = Exposure.Open;
    }

    static void Enclose(Plot plot, in TrackPiece part, Station station)
    {
        Stretch stretch = new(plot, part);
        if (part.Begin == 0 && plot.Survey.Tracks.Ends(part.Track, part.From.pos))
            End(plot.Far, stretch.From, 1, station);
        if (part.End == part.Track.length && plot.Survey.Tracks.Ends(part.Track, part.To.pos))
            End(plot.Far, stretch.To, -1, station);
        Enclose(plot, stretch, -1, station);
        Enclose(plot, stretch, 1, station);
    }

    /// <summary>One side has a ceiling up to the platform, half way to the next track, or up to a wall.</summary>
    static void Enclose(Plot plot, in Stretch stretch, int side, Station station)
    {
        (TrackSection from, TrackSection to) = (stretch.From, stretch.To);
        (Gap begin, Gap end) = side < 0 ? stretch.Left : stretch.Right;
        if (plot.Survey.Stations.HasPlatform(stretch.Piece, side))
            Strip(new(0, Ceiling), new(Platform, Ceiling), ceiling, Lap);
        else if (begin.Half < Wall && end.Half < Wall)
            Quad(from.Upright(0, Ceiling, -Lap), to.Upright(0, Ceiling, Lap), to.Upright(side * end.Half, Ceiling + end.Rise, Lap), from.Upright(side * begin.Half, Ceiling + begin.Rise, -Lap), ceiling);
        else
        {
            Strip(new(0, Ceiling), new(Wall, Ceiling), ceiling, Lap);
            float top = Ceiling;
            foreach ((float low, Color color) in HallTiles.Wall(station, Foot))
            {
                Strip(new(Wall, top), new(Wall, low), color);
                top = low;
            }
        }

        // Seen from the track, from above to below or from the middle outwards.
        void Strip(Vector2 near, Vector2 far, Color color, float lap = 0) => Quad(
            from.Upright(side * near.X, near.Y, -lap), to.Upright(side * near.X, near.Y, lap), to.Upright(side * far.X, far.Y, lap), from.Upright(side * far.X, far.Y, -lap), color);

        void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) => plot.Far.Quad(a, b, c, d, color, mirrored: side > 0);
    }

    /// <summary>Where a track ends, a wall ends the hall.</summary>
    /// <param name="ahead">Whether the track goes on ahead (1) or back (-1).</param>
    static void End(Shape shape, in TrackSection at, int ahead, Station station)
    {
        float top = Ceiling;
        foreach ((float low, Color color) in HallTiles.Wall(station, Foot))
        {
            shape.Quad(at.Upright(ahead * Wall, low), at.Upright(ahead * Wall, top), at.Upright(-ahead * Wall, top), at.Upright(-ahead * Wall, low), color);
            top = low;
        }
    }
}
