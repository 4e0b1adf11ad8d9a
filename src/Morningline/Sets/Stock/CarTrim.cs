using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What a car carries on its roof, below its floor and at its ends.</summary>
static class CarTrim
{
    static readonly Color cooler = Color.Rgb(166, 170, 172);

    static readonly Color black = Color.Rgb(16, 18, 20);
    static readonly Color lampRim = Color.Rgb(158, 162, 166);

    /// <summary>The boxes below the floor: from where to where, how far down, and how far out.</summary>
    static readonly (float From, float To, float Depth, float Width)[] boxes =
    [
        (-4.9f, -3.5f, 0.5f, 1.22f), (-3.3f, -1.3f, 0.62f, 1.28f), (-1.1f, -0.4f, 0.4f, 1.15f), (-0.2f, 2.1f, 0.58f, 1.28f), (2.3f, 3.1f, 0.36f, 1.2f), (3.3f, 4.9f, 0.55f, 1.25f),
    ];

    public static void Build(Shape shape, CarLook look, Detail detail)
    {
        const float half = 1.39f;
        (float back, float front) = (-look.Rear + 0.01f, look.FrontAt(1, 0) - 0.01f);
        foreach ((float from, float to) in look.Coolers)
            Hump(shape, from, to, look.CoolerHeight, cooler);
        // The floor keeps the sun from the ground below.
        shape.Quad(new(-half, 0, back), new(half, 0, back), new(half, 0, front), new(-half, 0, front), CarPaint.Gear);
        if (look.Well > 0)
            shape.Box(new(-1.3f, -look.Well, -CarSide.WellEnd), new(1.3f, 0, CarSide.WellEnd), look.Livery(-1));
        else if (detail == Detail.Outline)
            shape.Box(new(-1.2f, -0.5f, -4.9f), new(1.2f, 0, 4.9f), CarPaint.Gear);
        else
            foreach ((float from, float to, float depth, float width) in boxes)
                shape.Box(new(-width, -depth, from), new(width, 0, to), CarPaint.Gear);
        if (detail == Detail.Outline)
            return;
        Passage(shape, -look.Rear, -1);
        if (look.Face is { } face)
            Bumper(shape, look, face);
        else
            Passage(shape, look.Front, 1);
    }

    /// <summary>A cover on the roof with sloping sides.</summary>
    static void Hump(Shape shape, float from, float to, float height, Color color)
    {
        const float foot = 1, top = 0.82f, slant = 0.12f;
        float low = 2.45f, high = CarSection.Roof[0].Y + height;
        Vector3 a = new(-foot, low, from), b = new(-top, high, from + slant), c = new(top, high, from + slant), d = new(foot, low, from);
        Vector3 e = a with { Z = to }, f = b with { Z = to - slant }, g = c with { Z = to - slant }, h = d with { Z = to };
        shape.Quad(a, b, c, d, color).Quad(h, g, f, e, color);
        shape.Quad(b, f, g, c, color).Quad(e, f, b, a, color).Quad(d, c, g, h, color);
    }

    /// <summary>The bellows to the next car, and the coupler below them.</summary>
    static void Passage(Shape shape, float end, int facing)
    {
        const float reach = 0.26f;
        (float from, float to) = facing < 0 ? (end - reach, end) : (end, end + reach);
        shape.Box(new(-0.5f, 0.1f, from), new(0.5f, 2.1f, to), Color.Rgb(52, 54, 58));
        shape.Box(new(-0.14f, -0.25f, from), new(0.14f, 0, to), CarPaint.Gear);
    }

    /// <summary>The rim and the dark glass of a lamp.</summary>
    static void Housing(Shape shape, Vector3 middle, float radius)
    {
        float rim = radius * 1.3f;
        shape.Disc(middle with { Z = middle.Z - 0.012f }, new(-rim, 0, 0), new(0, rim, 0), lampRim);
        shape.Disc(middle with { Z = middle.Z - 0.006f }, new(-radius, 0, 0), new(0, radius, 0), CarPaint.Glass);
    }

    static void Wiper(Shape shape, CarLook look, int side, Vector2 foot, Vector2 tip)
    {
        const float half = 0.014f;
        Vector2 along = Vector2.Normalize(tip - foot);
        Vector2 beside = half * new Vector2(-along.Y, along.X);
        Vector3 a = At(foot + beside), b = At(tip + beside), c = At(tip - beside), d = At(foot - beside);
        if (side > 0)
            shape.Quad(d, c, b, a, black);
        else
            shape.Quad(a, b, c, d, black);

        Vector3 At(Vector2 place) => new(side * place.X, place.Y, look.FrontAt(place.X / CarSection.Wall(place.Y, look.Lean), place.Y) + 0.025f);
    }

    /// <summary>What is below a cab: the coupler, the skirt around it, and the guards before the wheels.</summary>
    static void Bumper(Shape shape, CarLook look, CarFace face)
    {
        float front = look.FrontAt(0, 0);
        shape.Box(new(-0.13f, -0.28f, front - 0.6f), new(0.13f, -0.04f, front + 0.16f), CarPaint.Gear);
        shape.Box(new(-0.2f, -0.34f, front + 0.16f), new(0.2f, 0, front + 0.28f), CarPaint.Gear.Shaded(0.5f));
        foreach (LampSpot lamp in (ReadOnlySpan<LampSpot>)[face.Head, face.Tail])
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                Housing(shape, EndLamps.Middle(look, lamp, side), lamp.Radius);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Wiper(shape, look, side, face.Wiper.Foot, face.Wiper.Tip);
        if (face.Skirt == 0)
            return;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 inner = new(side * 0.3f, 0, look.FrontAt(0.3f, 0) - 0.06f), outer = new(side * 1.3f, 0, look.FrontAt(0.95f, 0) - 0.08f), back = new(side * 1.34f, 0, outer.Z - 1.1f);
            Plate(inner, outer, side);
            Plate(outer, back, side);
        }

        void Plate(Vector3 from, Vector3 to, int side)
        {
            Vector3 down = new(0, -face.Skirt, 0);
            if (side > 0)
                shape.Quad(to + down, to, from, from + down, face.SkirtColor);
            else
                shape.Quad(from + down, from, to, to + down, face.SkirtColor);
        }
    }
}
