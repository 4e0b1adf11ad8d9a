using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds what one sees of a car only from a few steps away: gutters, handrails, the joints of its crew's doors, and what hangs between it and the next.</summary>
static class CarFinish
{
    const float VisibleMetres = 32;

    static readonly Color steel = Color.Rgb(176, 180, 182);
    static readonly Color rubber = Color.Rgb(44, 46, 50);

    public static Mesh Build(CarLook look)
    {
        Shape shape = new() { Exposure = CarPaint.Outside };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Gutter(shape, look, side);
            Link(shape, side, -look.Rear, -1);
            if (look.Face is { } face)
                CrewDoor(shape, look, face, side);
            else
                Link(shape, side, look.Front, 1);
        }
        return shape.Mesh().WithLowerDetail(VisibleMetres, CarBody.Nothing);
    }

    /// <summary>Rain runs along the eaves to the ends of the car.</summary>
    static void Gutter(Shape shape, CarLook look, int side)
    {
        const float height = 0.035f, width = 0.03f;
        float wall = CarSection.HalfWidthAt(CarSection.Eaves, look.Lean);
        Color color = look.LiveryAt(CarSection.Eaves).Shaded(0.3f);
        shape.Box(new(side * (wall - 0.01f), CarSection.Eaves - height, -look.Rear + 0.06f), new(side * (wall + width), CarSection.Eaves, look.FrontAt(1, CarSection.Eaves) - 0.06f), color);
    }

    /// <summary>A door of their own leads the driver and the conductor into the cab, between two handrails.</summary>
    static void CrewDoor(Shape shape, CarLook look, CarFace face, int side)
    {
        const float joint = 0.018f, top = 2;
        (float from, float to) = (face.Partition + 0.16f, face.Partition + 0.28f + CarSide.CabWindowWidth);
        Strip(from, from + joint, CarSection.Floor, top);
        Strip(to - joint, to, CarSection.Floor, top);
        Strip(from, to, top, top + joint);
        foreach (float rail in (ReadOnlySpan<float>)[from - 0.09f, to + 0.09f])
        {
            Vector3 low = Place(0.35f, rail, 0.05f), high = Place(1.5f, rail, 0.05f);
            shape.Rod(low, high, 0.013f, steel, 4).Rod(Place(0.36f, rail, 0), low, 0.013f, steel, 4).Rod(Place(1.49f, rail, 0), high, 0.013f, steel, 4);
        }

        void Strip(float back, float ahead, float bottom, float high)
        {
            // The walls bend at the waist.
            foreach ((float low, float up) in (ReadOnlySpan<(float, float)>)[(bottom, MathF.Min(high, MathF.Max(bottom, CarSection.Waist))), (MathF.Max(bottom, CarSection.Waist), high)])
                if (up > low)
                    shape.Quad(Place(low, back, 0.003f), Place(up, back, 0.003f), Place(up, ahead, 0.003f), Place(low, ahead, 0.003f), rubber, mirrored: side < 0);
        }

        Vector3 Place(float height, float along, float inFront) => new(side * (CarSection.HalfWidthAt(height, look.Lean) + inFront), height, along);
    }

    /// <summary>A flap keeps people from falling between two cars. Cables and air hoses hang below it.</summary>
    static void Link(Shape shape, int side, float end, int facing)
    {
        const float halfLength = 0.26f, droop = 0.16f;
        shape.Box(new(side * 1.24f, 0.1f, end), new(side * 1.27f, 1.5f, end + facing * 0.2f), rubber);
        foreach (float x in (ReadOnlySpan<float>)[0.34f, 0.46f, 0.7f])
            shape.Rod(new(side * x, -0.08f, end), new(side * x, -0.08f - droop, end + facing * halfLength * 0.6f), 0.025f, rubber, 4)
                .Rod(new(side * x, -0.08f - droop, end + facing * halfLength * 0.6f), new(side * x, -0.1f - droop, end + facing * halfLength), 0.025f, rubber, 4);
    }
}
