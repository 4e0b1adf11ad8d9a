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
        StationMap stations = plot.Survey.Stations;
        Stretch stretch = new(plot, part);
        if (part.Begin == 0 && plot.Survey.Tracks.Ends(part.Track, part.From.pos))
            End(stretch.From, 1);
        if (part.End == part.Track.length && plot.Survey.Tracks.Ends(part.Track, part.To.pos))
            End(stretch.To, -1);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            (Gap from, Gap to) = side < 0 ? stretch.Left : stretch.Right;
            if (stations.HasPlatform(part, side))
                Strip(new(0, Ceiling), new(Platform, Ceiling), ceiling, Lap);
            else if (from.Half < Wall && to.Half < Wall)
                Quad(stretch.From.Upright(0, Ceiling, -Lap), stretch.To.Upright(0, Ceiling, Lap), stretch.To.Upright(side * to.Half, Ceiling + to.Rise, Lap), stretch.From.Upright(side * from.Half, Ceiling + from.Rise, -Lap), ceiling);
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
                stretch.From.Upright(side * near.X, near.Y, -lap), stretch.To.Upright(side * near.X, near.Y, lap), stretch.To.Upright(side * far.X, far.Y, lap), stretch.From.Upright(side * far.X, far.Y, -lap), color);

            void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) => plot.Far.Quad(a, b, c, d, color, mirrored: side > 0);
        }

        // Where a track ends, a wall ends the hall.
        void End(in TrackSection at, int ahead)
        {
            float top = Ceiling;
            foreach ((float low, Color color) in HallTiles.Wall(station, Foot))
            {
                plot.Far.Quad(at.Upright(ahead * Wall, low), at.Upright(ahead * Wall, top), at.Upright(-ahead * Wall, top), at.Upright(-ahead * Wall, low), color);
                top = low;
            }
        }
    }
}
