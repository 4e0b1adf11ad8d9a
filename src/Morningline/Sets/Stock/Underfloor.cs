using Morningline.Trains;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds what hangs below the floors of all cars between their bogies: on motor cars what feeds the motors, on trailers what feeds everything else.</summary>
static class Underfloor
{
    const float HalfWidth = 1.27f;

    /// <summary>Farther away, there is one dark box.</summary>
    const float BoxesVisibleMetres = 70;

    static readonly Color grey = Color.Rgb(104, 108, 110);
    static readonly Color pale = Color.Rgb(132, 136, 136);
    static readonly Color dark = Color.Rgb(66, 68, 70);
    static readonly Color tank = Color.Rgb(90, 94, 98);

    static readonly Dictionary<MT, Mesh> meshes = [];

    public static Mesh Of(MT kind)
    {
        if (!meshes.TryGetValue(kind, out Mesh? mesh))
            meshes[kind] = mesh = (kind == MT.M ? MotorCar() : Trailer()).Mesh().WithLowerDetail(BoxesVisibleMetres, Plain());
        return mesh;
    }

    static Mesh Plain() => new Shape { Exposure = CarPaint.Outside }.Box(new(-1.2f, -0.52f, -4.7f), new(1.2f, 0, 4.7f), dark).Mesh();

    static Shape MotorCar()
    {
        Shape shape = Pipes();
        // The inverter with its cooling fins, and the line breakers.
        Cabinet(shape, 1, -2.1f, 1.5f, 0.62f, grey, 4);
        Fins(shape, 1, -3.9f, -2.3f, 0.56f);
        Cabinet(shape, 1, 1.8f, 2.9f, 0.45f, pale, 1);
        Cabinet(shape, 1, 3.2f, 4.6f, 0.5f, grey, 2);
        Cabinet(shape, -1, -4.6f, -3.1f, 0.5f, grey, 2);
        Fins(shape, -1, -2.8f, -0.6f, 0.58f);
        Cabinet(shape, -1, -0.3f, 1.2f, 0.55f, pale, 2);
        Tank(shape, -1, 1.5f, 2.6f, 0.19f);
        Cabinet(shape, -1, 2.9f, 4.6f, 0.42f, grey, 1);
        // A motor for each axle.
        foreach (int end in (ReadOnlySpan<int>)[-1, 1])
            foreach (int axle in (ReadOnlySpan<int>)[-1, 1])
                shape.Rod(new(-0.42f, -0.5f, end * 7.05f + axle * 0.6f), new(0.42f, -0.5f, end * 7.05f + axle * 0.6f), 0.26f, dark, 6);
        return shape;
    }

    static Shape Trailer()
    {
        Shape shape = Pipes();
        // What makes the current for lamps and air-conditioning, the batteries, and the compressor with its tanks.
        Cabinet(shape, 1, -1.5f, 1.3f, 0.6f, pale, 3);
        Cabinet(shape, 1, 2.2f, 4f, 0.48f, grey, 4);
        Tank(shape, 1, -4.4f, -3.3f, 0.2f);
        Tank(shape, 1, -3.1f, -2f, 0.2f);
        Cabinet(shape, -1, -4.2f, -2.4f, 0.48f, grey, 4);
        Fins(shape, -1, -1.2f, 0.4f, 0.5f);
        Tank(shape, -1, 0.8f, 2.3f, 0.23f);
        Cabinet(shape, -1, 2.8f, 3.6f, 0.4f, pale, 1);
        return shape;
    }

    /// <summary>Air and cables run along the whole car.</summary>
    static Shape Pipes()
    {
        Shape shape = new() { Exposure = CarPaint.Outside };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            shape.Box(new(side * 0.5f, -0.12f, -8.6f), new(side * 0.62f, 0, 8.6f), dark).Rod(new(side * 1.2f, -0.06f, -5.4f), new(side * 1.2f, -0.06f, 5.4f), 0.03f, tank, 4);
        return shape;
    }

    /// <summary>A box with a row of lids.</summary>
    static void Cabinet(Shape shape, int side, float from, float to, float depth, Color color, int lids)
    {
        const float gap = 0.05f, inFront = 0.008f;
        shape.Box(new(side * 0.2f, -depth, from), new(side * HalfWidth, -0.05f, to), color.Shaded(0.35f));
        float step = (to - from) / lids;
        for (int i = 0; i < lids; i++)
            Plate(shape, side, from + i * step + gap, from + (i + 1) * step - gap, -depth + gap, -0.05f - gap, inFront, color);
    }

    /// <summary>A box that gives off its heat between fins.</summary>
    static void Fins(Shape shape, int side, float from, float to, float depth)
    {
        const float spacing = 0.14f;
        shape.Box(new(side * 0.3f, -depth, from), new(side * (HalfWidth - 0.1f), -0.05f, to), dark);
        for (float at = from + spacing / 2; at < to - spacing / 2; at += spacing)
            Plate(shape, side, at - 0.025f, at + 0.025f, -depth, -0.08f, 0, pale);
    }

    static void Plate(Shape shape, int side, float from, float to, float bottom, float top, float inFront, Color color)
    {
        float x = side * (HalfWidth + inFront);
        shape.Quad(new(x, bottom, from), new(x, top, from), new(x, top, to), new(x, bottom, to), color, mirrored: side < 0);
    }

    static void Tank(Shape shape, int side, float from, float to, float radius)
    {
        Vector3 begin = new(side * (HalfWidth - radius - 0.04f), -radius - 0.1f, from);
        shape.Cylinder(begin, begin with { Z = to }, radius, tank, tank);
    }
}
