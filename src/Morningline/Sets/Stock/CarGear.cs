using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What a car runs on and what it takes its current with.</summary>
static class CarGear
{
    const float WheelRadius = 0.43f;

    static readonly Color steel = Color.Rgb(104, 106, 108);
    static readonly Color metal = Color.Rgb(86, 90, 94);

    /// <summary>A bogie that stands on the rails.</summary>
    /// <param name="wheelbase">From axle to axle.</param>
    public static Mesh Bogie(float wheelbase, Color frame)
    {
        float axle = wheelbase / 2;
        Shape shape = new Shape().Box(new(-1.08f, 0.38f, -axle - 0.35f), new(1.08f, 0.62f, axle + 0.35f), frame);
        shape.Box(new(-1.12f, 0.55f, -0.35f), new(1.12f, 0.9f, 0.35f), frame);
        foreach (float z in (ReadOnlySpan<float>)[-axle, axle])
        {
            shape.Disc(new(0.8f, WheelRadius, z), new(0, 0, WheelRadius), new(0, WheelRadius, 0), steel);
            shape.Disc(new(-0.8f, WheelRadius, z), new(0, 0, -WheelRadius), new(0, WheelRadius, 0), steel);
            shape.Box(new(-0.78f, 0.02f, z - 0.16f), new(0.78f, 0.8f, z + 0.16f), frame);
        }
        return shape.Mesh();
    }

    /// <summary>A pantograph that stands on the roof. Its arms are lines of places, z and y, from the foot to the head.</summary>
    public static Mesh Pantograph(float height, Vector2[][] arms)
    {
        Shape shape = new Shape().Box(new(-0.6f, 0, -0.7f), new(0.6f, 0.08f, 0.7f), metal);
        foreach (Vector2[] arm in arms)
            for (int i = 0; i + 1 < arm.Length; i++)
                foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                    shape.Rod(Place(arm[i], side), Place(arm[i + 1], side), metal);
        return shape.Box(new(-0.85f, height - 0.05f, -0.18f), new(0.85f, height, 0.18f), metal).Mesh();

        // The arms lean inwards, up to the head.
        Vector3 Place(Vector2 at, float side) => new(side * (0.5f - 0.3f * at.Y / height), at.Y, at.X);
    }
}
