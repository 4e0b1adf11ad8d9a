using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What a car carries on its roof, below its floor and between it and the next.</summary>
static class CarTrim
{
    static readonly Color cooler = Color.Rgb(166, 170, 172);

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
            CabTrim.Build(shape, look, face);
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
}
