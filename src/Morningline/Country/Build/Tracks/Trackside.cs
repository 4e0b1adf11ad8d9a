using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up what stands beside the line on the land: the cable duct, boxes of relays, telephones, and fences where people live.</summary>
static class Trackside
{
    const double FencePanelLength = 2.5;
    const float FenceFromTrack = 4.7f, FenceHeight = 1.15f;

    const float DuctFromTrack = 3.25f, HalfDuctWidth = 0.17f, DuctHeight = -0.58f;

    const double BoxSpacing = 430;
    const double TelephoneSpacing = 510;
    const float PathFromTrack = 3.75f;

    /// <summary>Where trains brake harder, a platform is too near for boxes and telephones.</summary>
    const float MostBraking = 0.95f;

    static readonly Color lid = Color.Rgb(184, 183, 176);
    static readonly Color post = Color.Rgb(196, 194, 186);
    static readonly Color pipe = Color.Rgb(132, 152, 142);
    static readonly Color cabinet = Color.Rgb(170, 178, 176);
    static readonly Color yellow = Color.Rgb(226, 182, 44);

    /// <summary>A post, and two pipes to the next one.</summary>
    static readonly Mesh fence = new Shape()
        .Box(new(-0.06f, -0.5f, -0.06f), new(0.06f, FenceHeight, 0.06f), post)
        .Box(new(-0.025f, FenceHeight - 0.15f, 0), new(0.025f, FenceHeight - 0.1f, (float)FencePanelLength), pipe)
        .Box(new(-0.025f, FenceHeight / 2 - 0.05f, 0), new(0.025f, FenceHeight / 2, (float)FencePanelLength), pipe)
        .Mesh();

    static readonly Mesh box = new Shape()
        .Box(new(-0.28f, -2.4f, -0.5f), new(0.28f, -0.5f, 0.5f), lid)
        .Box(new(-0.24f, -0.5f, -0.45f), new(0.24f, 0.85f, 0.45f), cabinet)
        .Box(new(-0.28f, 0.85f, -0.5f), new(0.28f, 0.9f, 0.5f), lid)
        .Mesh();

    static readonly Mesh telephone = new Shape()
        .Box(new(-0.04f, -2.4f, -0.04f), new(0.04f, 0.5f, 0.04f), post)
        .Box(new(-0.11f, 0.45f, -0.13f), new(0.11f, 0.85f, 0.13f), yellow)
        .Mesh();

    public static void Build(Plot plot, in Stretch stretch, int side, TrackDetails details)
    {
        TrackPiece piece = stretch.Piece;
        (Gap from, Gap to) = side < 0 ? stretch.Left : stretch.Right;
        if (Math.Min(from.Half, to.Half) < Bank.FullHalfGap || plot.Survey.Stations.HasPlatform(piece, side))
            return;
        // The duct lies on the left of a line, which is longer than any siding.
        if (side < 0 && piece.Track.length > Sleepers.ShortestLine)
        {
            stretch.Strip(details.Shape, new(-DuctFromTrack - HalfDuctWidth, DuctHeight), new(-DuctFromTrack + HalfDuctWidth, DuctHeight), lid);
            stretch.Strip(details.Shape, new(-DuctFromTrack + HalfDuctWidth, DuctHeight), new(-DuctFromTrack + HalfDuctWidth, DuctHeight - 0.2f), lid);
            StandEvery(BoxSpacing, box);
            StandEvery(TelephoneSpacing, telephone);
        }
        // Nobody fences off one track from the next.
        if (plot.Survey.Cover.Of(piece.Middle) == Cover.Town && plot.Survey.Tracks.IsOutermost(piece, side, 2 * LinesideRow.Reach))
            Fence(plot, piece, side, details);

        void StandEvery(double spacing, Mesh mesh)
        {
            double pos = Math.Ceiling(piece.Begin / spacing) * spacing;
            if (pos > 0 && pos < piece.End && plot.Survey.Stations.Braking(piece.Track, pos) < MostBraking && !IsOnStreet(plot.Survey, piece, pos, -PathFromTrack))
                details.Stand(mesh, plot.Section(piece.PlaceAt(pos)).Standing(-PathFromTrack, 0));
        }
    }

    static void Fence(Plot plot, in TrackPiece piece, int side, TrackDetails details)
    {
        int panels = Math.Max(1, (int)Math.Round((piece.End - piece.Begin) / FencePanelLength));
        Vector3 from = FenceFoot(plot, piece, piece.Begin, side);
        for (int i = 1; i <= panels; i++)
        {
            Vector3 to = FenceFoot(plot, piece, double.Lerp(piece.Begin, piece.End, (double)i / panels), side);
            Vector3 along = (to - from) / (float)FencePanelLength;
            Vector3 right = Vector3.Normalize(new(along.Z, 0, -along.X));
            if (!IsOnStreet(plot.Survey, piece, double.Lerp(piece.Begin, piece.End, (i - 0.5) / panels), side * FenceFromTrack))
                details.Stand(fence, new(right.X, right.Y, right.Z, 0, 0, 1, 0, 0, along.X, along.Y, along.Z, 0, from.X, from.Y, from.Z, 1));
            from = to;
        }
    }

    static bool IsOnStreet(Survey survey, in TrackPiece piece, double pos, double right) =>
        piece.PlaceAt(pos) is var place && LevelCrossing.IsAt(survey, place with { pos = place.Beside(right) });

    static Vector3 FenceFoot(Plot plot, in TrackPiece piece, double pos, int side) =>
        plot.OnGround(plot.Section(piece.PlaceAt(pos)).Upright(side * FenceFromTrack, 0));
}
