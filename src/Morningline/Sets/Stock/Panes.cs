using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The glass in a car's windows.</summary>
static class Panes
{
    /// <summary>All but the doors'.</summary>
    public static Mesh OfWindows(CarLook look)
    {
        Shape shape = new();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            foreach (Opening opening in CarSide.Openings(look))
                if (opening.Kind != OpeningKind.Door)
                    Pane(shape, look, side, opening.From, opening.To, opening.Bottom, opening.Top, opening.Kind == OpeningKind.Dark ? -0.012f : 0.02f);
        CarEnds.Panes(shape, look);
        return shape.Mesh().WithLowerDetail(CarBody.SaloonVisibleMetres, CarBody.Nothing);
    }

    /// <summary>Those of door leaves, which have a frame around them and lie so far within the wall.</summary>
    public static Mesh OfDoorLeaves(CarLook look, int side, (float From, float To)[] leaves, float frame, float within)
    {
        Shape shape = new();
        foreach ((float from, float to) in leaves)
            Pane(shape, look, side, from + frame, to - frame, look.Sill, look.Lintel, within);
        return shape.Mesh().WithLowerDetail(CarBody.SaloonVisibleMetres, CarBody.Nothing);
    }

    static void Pane(Shape shape, CarLook look, int side, float from, float to, float bottom, float top, float within)
    {
        Vector3 a = new(side * (CarSection.HalfWidthAt(bottom, look.Lean) - within), bottom, from), b = new(side * (CarSection.HalfWidthAt(top, look.Lean) - within), top, from);
        Vector3 c = b with { Z = MathF.Min(to, look.FrontAt(1, top)) }, d = a with { Z = MathF.Min(to, look.FrontAt(1, bottom)) };
        shape.Quad(a, b, c, d, Color.White, mirrored: side < 0);
    }
}
