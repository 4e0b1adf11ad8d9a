using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What a car runs on and what it takes its current with.</summary>
static class CarGear
{
    const float WheelRadius = 0.43f;

    /// <summary>How far the wheels' outsides are from the middle, how wide they are, and how far out the frame is that holds them.</summary>
    const float Wheel = 0.8f;
    const float Tread = 0.13f;
    const float Frame = 0.94f;

    const float HalfArm = 0.025f;

    /// <summary>Farther away than this, a bogie is wheels and a beam.</summary>
    const float TellingSprings = 60;

    static readonly Color steel = Color.Rgb(124, 122, 118);
    static readonly Color hub = Color.Rgb(78, 76, 74);
    static readonly Color metal = Color.Rgb(86, 90, 94);

    /// <summary>A bogie that stands on the rails.</summary>
    /// <param name="wheelbase">From axle to axle.</param>
    public static Mesh Bogie(float wheelbase, Color frame)
    {
        Shape near = Wheels(wheelbase);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Block(side, Frame, 0.14f, 0.52f, 0.7f, 0, wheelbase / 2 + 0.3f, frame);
            // An air spring carries the car; it sits on the beam between the frames.
            Block(side, Frame - 0.12f, 0.3f, 0.72f, 0.95f, 0, 0.3f, frame.Shaded(0.6f));
            Block(side, Frame - 0.06f, 0.2f, 0.34f, 0.52f, 0, 0.42f, frame);
            foreach (float axle in (ReadOnlySpan<float>)[-wheelbase / 2, wheelbase / 2])
            {
                Block(side, Frame + 0.02f, 0.14f, 0.28f, 0.54f, axle, 0.16f, hub);
                Block(side, Frame + 0.03f, 0.1f, 0.54f, 0.8f, axle, 0.11f, metal);
            }
        }
        // The beam that joins the frames, and a motor on each axle.
        near.Box(new(-Frame, 0.46f, -0.25f), new(Frame, 0.74f, 0.25f), frame);
        foreach (int end in (ReadOnlySpan<int>)[-1, 1])
            near.Box(new(-0.45f, 0.2f, end * 0.62f - 0.27f), new(0.45f, 0.7f, end * 0.62f + 0.27f), CarPaint.Gear.Shaded(0.5f));
        Shape far = new Shape { Exposure = CarPaint.Outside }.Box(new(-0.8f, 0.05f, -wheelbase / 2 - 0.3f), new(0.8f, 0.7f, wheelbase / 2 + 0.3f), hub).Box(new(-1.08f, 0.4f, -wheelbase / 2 - 0.3f), new(1.08f, 0.72f, wheelbase / 2 + 0.3f), frame);
        return near.Mesh().WithLowerDetail(TellingSprings, far.Mesh());

        // How far out it begins, how thick and how high it is, its middle and half its length.
        void Block(int side, float inner, float thick, float bottom, float top, float middle, float half, Color color) =>
            near.Box(new(side * inner, bottom, middle - half), new(side * (inner + thick), top, middle + half), color);
    }

    /// <summary>A pantograph that stands on the roof. Its arms are lines of places, z and y, from the foot to the head.</summary>
    public static Mesh Pantograph(float height, Vector2[][] arms)
    {
        Shape shape = new() { Exposure = CarPaint.Outside };
        shape.Box(new(-0.6f, 0, -0.7f), new(0.6f, 0.08f, 0.7f), metal);
        foreach (Vector2[] arm in arms)
            for (int i = 0; i + 1 < arm.Length; i++)
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                    shape.Beam(Place(arm[i], side), Place(arm[i + 1], side), HalfArm, HalfArm, metal);
        // Two strips touch the wire, between horns that bend down.
        foreach (float z in (ReadOnlySpan<float>)[-0.16f, 0.16f])
            shape.Box(new(-0.62f, height - 0.035f, z - 0.03f), new(0.62f, height, z + 0.03f), metal);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            shape.Beam(new(side * 0.62f, height - 0.02f, 0.16f), new(side * 0.9f, height - 0.16f, 0), HalfArm, HalfArm, metal).Beam(new(side * 0.62f, height - 0.02f, -0.16f), new(side * 0.9f, height - 0.16f, 0), HalfArm, HalfArm, metal);
        return shape.Mesh();

        // The arms lean inwards, up to the head.
        Vector3 Place(Vector2 at, float side) => new(side * (0.5f - 0.3f * at.Y / height), at.Y, at.X);
    }

    static Shape Wheels(float wheelbase)
    {
        Shape shape = new() { Exposure = CarPaint.Outside };
        foreach (float z in (ReadOnlySpan<float>)[-wheelbase / 2, wheelbase / 2])
        {
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                shape.Cylinder(new(side * Wheel, WheelRadius, z), new(side * (Wheel - Tread), WheelRadius, z), WheelRadius, hub, steel);
            shape.Box(new(-Wheel + 0.1f, 0.34f, z - 0.09f), new(Wheel - 0.1f, 0.52f, z + 0.09f), hub);
        }
        return shape;
    }
}
