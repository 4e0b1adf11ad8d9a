using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What a car carries on its roof and between it and the next.</summary>
static class CarTrim
{
    static readonly Color cooler = Color.Rgb(166, 170, 172);

    public static void Build(Shape shape, CarLook look, Detail detail)
    {
        const float halfWidth = 1.39f;
        (float back, float front) = (-look.Rear + 0.01f, look.FrontAt(1, 0) - 0.01f);
        foreach ((float from, float to) in look.Coolers)
            Hump(shape, from, to, look.CoolerHeight, cooler);
        // The floor keeps the sun from the ground below.
        shape.Quad(new(-halfWidth, 0, back), new(halfWidth, 0, back), new(halfWidth, 0, front), new(-halfWidth, 0, front), CarPaint.Gear);
        if (look.WellDepth > 0)
            shape.Box(new(-1.3f, -look.WellDepth, -CarSide.WellHalfLength), new(1.3f, 0, CarSide.WellHalfLength), look.LiveryAt(-1));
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
