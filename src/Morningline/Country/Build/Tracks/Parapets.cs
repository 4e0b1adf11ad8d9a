using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up what one sees of a viaduct's walls from near: the posts that hold the panels, the joints in the concrete, and a cable.</summary>
static class Parapets
{
    const double PostSpacing = 2.5, JointSpacing = 10;

    const float HalfPostWidth = 0.06f;
    const float CableHeight = 0.16f, CableThickness = 0.1f;

    static readonly Color steel = Color.Rgb(138, 152, 154);
    static readonly Color gap = Color.Rgb(112, 110, 104);
    static readonly Color cable = Color.Rgb(120, 122, 120);

    static readonly Mesh post = new Shape().Box(new(-HalfPostWidth, 0.6f, -0.05f), new(HalfPostWidth, 1.54f, 0.05f), steel).Mesh();
    static readonly Mesh joint = new Shape().Box(new(-0.012f, -0.4f, -0.025f), new(0.012f, 0.59f, 0.025f), gap).Mesh();

    /// <summary>Along one side of a stretch, -1 left or 1 right.</summary>
    public static void Build(Plot plot, in Stretch stretch, int side, bool panels, TrackDetails details)
    {
        (Gap from, Gap to) = side < 0 ? stretch.Left : stretch.Right;
        // Towards a track on another level, the wall stands nearer.
        if (Math.Min(from.Half, to.Half) < Profiles.Bridge.HalfWidth)
            return;
        TrackPiece piece = stretch.Piece;
        float wall = side * Profiles.ParapetFromTrack, face = wall - side * 0.02f, front = face - side * CableThickness;
        Cable(stretch, new(front, CableHeight), new(front, CableHeight + CableThickness));
        Cable(stretch, new(front, CableHeight + CableThickness), new(face, CableHeight + CableThickness));
        if (panels)
            StandEvery(PostSpacing, post, wall - side * HalfPostWidth);
        StandEvery(JointSpacing, joint, wall);

        void Cable(in Stretch stretch, Vector2 inner, Vector2 outer) =>
            stretch.Strip(details.Shape, side < 0 ? outer : inner, side < 0 ? inner : outer, cable);

        void StandEvery(double spacing, Mesh mesh, float x)
        {
            foreach (double pos in piece.Every(spacing))
                details.Stand(mesh, plot.Section(piece.PlaceAt(pos)).Standing(x, 0));
        }
    }
}
