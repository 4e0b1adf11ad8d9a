/*
 * Adds the fixed parts of a cab's front to a shape that the caller owns. Build sets the coupler by
 * the front's middle at height 0, then leaves the lamps, the wipers and, if it has any depth, the
 * skirt to helpers. Depths along the car come from its look, so that the parts follow a front that
 * slopes or curves.
 */
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What is fixed to the front of a cab: lamps without their light, wipers, the coupler and the skirt around it.</summary>
static class CabTrim
{
    static readonly Color black = Color.Rgb(16, 18, 20);
    static readonly Color lampRim = Color.Rgb(158, 162, 166);

    public static void Build(Shape shape, CarLook look, CarFace face)
    {
        float front = look.FrontAt(0, 0);
        shape.Box(new(-0.13f, -0.28f, front - 0.6f), new(0.13f, -0.04f, front + 0.16f), CarPaint.Gear);
        shape.Box(new(-0.2f, -0.34f, front + 0.16f), new(0.2f, 0, front + 0.28f), CarPaint.Gear.Shaded(0.5f));
        foreach (LampSpot lamp in (ReadOnlySpan<LampSpot>)[face.Head, face.Tail])
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                Housing(shape, EndLamps.Middle(look, lamp, side), lamp.Radius);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Wiper(shape, look, side, face.Wiper.Foot, face.Wiper.Tip);
        if (face.SkirtDepth > 0)
            Skirt(shape, look, face);
    }

    /// <summary>The rim and the dark glass of a lamp.</summary>
    static void Housing(Shape shape, Vector3 middle, float radius)
    {
        // The rim lies 0.006 m behind the glass, which covers all but a ring of it: a radius of
        // 0.1 m gives a rim of 0.13 m, so 0.03 m shows.
        float rim = radius * 1.3f;
        shape.Disc(middle with { Z = middle.Z - 0.012f }, Vector3.UnitZ, rim, lampRim);
        shape.Disc(middle with { Z = middle.Z - 0.006f }, Vector3.UnitZ, radius, CarPaint.Glass);
    }

    static void Wiper(Shape shape, CarLook look, int side, Vector2 foot, Vector2 tip)
    {
        const float halfWidth = 0.014f;
        // Foot and tip must differ, or there is no direction to normalize and the corners become
        // NaN.
        Vector2 along = Vector2.Normalize(tip - foot);
        Vector2 beside = halfWidth * new Vector2(-along.Y, along.X);
        Vector3 a = At(foot + beside), b = At(tip + beside), c = At(tip - beside), d = At(foot - beside);
        // Changing the sign of x reverses the order of the corners, so one side needs the flag.
        shape.Quad(a, b, c, d, black, mirrored: side > 0);

        // FrontAt wants a share of the half width, not metres, hence the division.
        Vector3 At(Vector2 place) => new(side * place.X, place.Y, look.FrontAt(place.X / CarSection.HalfWidthAt(place.Y, look.Lean), place.Y) + 0.025f);
    }

    static void Skirt(Shape shape, CarLook look, CarFace face)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The plates begin 0.3 m from the middle, which leaves a gap for the coupler that
            // reaches 0.2 m to each side.
            Vector3 inner = new(side * 0.3f, 0, look.FrontAt(0.3f, 0) - 0.06f), outer = new(side * 1.3f, 0, look.FrontAt(0.95f, 0) - 0.08f), back = new(side * 1.34f, 0, outer.Z - 1.1f);
            Plate(inner, outer, side);
            Plate(outer, back, side);
        }

        void Plate(Vector3 from, Vector3 to, int side)
        {
            Vector3 down = new(0, -face.SkirtDepth, 0);
            shape.Quad(from + down, from, to, to + down, face.SkirtColor, mirrored: side > 0);
        }
    }
}
