using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up what a tunnel holds besides its tracks: cables and a pipe along the walls, and the columns that carry the roof between two tracks.</summary>
static class TunnelFittings
{
    /// <summary>From the middle of every track.</summary>
    const double ColumnClearance = 1.75;
    const float HalfColumnWidth = 0.04f, ColumnLength = 0.5f;
    const double WidestTrackGap = 6;

    /// <summary>Along the left wall, and along the right one.</summary>
    static readonly (float Height, float Thickness, Color Color)[] cables =
        [(2.62f, 0.07f, Color.Rgb(70, 72, 76)), (2.4f, 0.07f, Color.Rgb(70, 72, 76)), (2.18f, 0.05f, Color.Rgb(112, 92, 70)), (0.75f, 0.05f, Color.Rgb(176, 176, 168))];
    static readonly (float Height, float Thickness, Color Color)[] pipes =
        [(2.4f, 0.07f, Color.Rgb(70, 72, 76)), (1.1f, 0.14f, Color.Rgb(150, 84, 66)), (0.75f, 0.05f, Color.Rgb(176, 176, 168))];

    static readonly Color bracket = Color.Rgb(136, 138, 136);

    /// <summary>Along the wall on one side of a stretch, -1 left or 1 right.</summary>
    /// <param name="bracketed">Whether a bracket holds them where the stretch begins.</param>
    public static void LayCables(Shape shape, in Stretch stretch, int side, Profile profile, bool bracketed)
    {
        (TrackSection from, TrackSection to) = (stretch.From, stretch.To);
        (Gap begin, Gap end) = side < 0 ? stretch.Left : stretch.Right;
        (float wall, float next) = (profile.WallFromTrack(begin), profile.WallFromTrack(end));
        foreach ((float height, float thickness, Color color) in side < 0 ? cables : pipes)
        {
            float away = 0.06f + thickness, top = height + thickness;
            Vector3 a = from.Upright(side * (wall - away), top), b = to.Upright(side * (next - away), top), down = new(0, thickness, 0);
            shape.Quad(a - down, a, b, b - down, color, stretch.LightFrom, stretch.LightTo, mirrored: side > 0);
            shape.Quad(a, from.Upright(side * wall, top), to.Upright(side * next, top), b, color, stretch.LightFrom, stretch.LightTo, mirrored: side > 0);
        }
        if (!bracketed)
            return;
        shape.Exposure = stretch.LightFrom;
        shape.Box(from, new(side * (wall - 0.09f), 2.05f, -0.04f), new(side * wall, 2.75f, 0.04f), bracket);
        shape.Exposure = Exposure.Open;
    }

    /// <summary>Puts a column half way to the next track on one side, if this track leads the other.</summary>
    public static void SetUpColumn(Plot plot, in Stretch stretch, int side, float roof)
    {
        TrackPiece piece = stretch.Piece;
        if (plot.Survey.Tracks.Next(piece.From, side, WidestTrackGap) is not { } next || !piece.Track.Leads(next.Piece.Track))
            return;
        float x = next.Away / 2;
        foreach (float end in (ReadOnlySpan<float>)[0, ColumnLength])
            if (!plot.Survey.Tracks.IsFree(plot.ToWorld(stretch.From.Upright(x, 0, end)), ColumnClearance + HalfColumnWidth))
                return;
        plot.Far.Exposure = stretch.LightFrom;
        plot.Far.Walls(stretch.From, new(x - HalfColumnWidth, Profile.BedHeight - Profile.BedSlope, 0), new(x + HalfColumnWidth, roof, ColumnLength), Profiles.LiningColor);
        plot.Far.Exposure = Exposure.Open;
    }
}
