using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The coloured fields on which a train's type is written: at the front, and beside the doors.</summary>
static class SignPlates
{
    const float HalfHeight = 0.13f;

    static readonly Exposure lit = new(1, 1);

    static readonly Color dark = Color.Rgb(24, 26, 30);

    /// <summary>Seen from before the train, the type is on the left and the destination on the right.</summary>
    public static float TypeMiddle(CarFace face) => face.SignWidth / 2;

    public static float TypeWidth(CarFace face) => face.SignWidth;

    /// <summary>The sign stands upright, before whatever slopes behind it.</summary>
    public static float Depth(CarLook look, CarFace face) => MathF.Max(look.FrontAt(0, face.SignHeight - HalfHeight), look.FrontAt(0, face.SignHeight + HalfHeight)) + 0.02f;

    public static Mesh Build(CarLook look, Color color)
    {
        Shape shape = new() { Exposure = lit };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Side(shape, look, side, color);
        if (look.Face is not { } face)
            return shape.Mesh();
        float z = Depth(look, face);
        Front(0, face.SignWidth, color);
        Front(-face.SignWidth, 0, dark);
        return shape.Mesh();

        void Front(float left, float right, Color field)
        {
            (float bottom, float top) = (face.SignHeight - HalfHeight, face.SignHeight + HalfHeight);
            shape.Quad(new(right, bottom, z), new(right, top, z), new(left, top, z), new(left, bottom, z), field);
        }
    }

    /// <summary>A small field above the windows, next to the middle of the car.</summary>
    static void Side(Shape shape, CarLook look, int side, Color color)
    {
        const float bottom = 1.9f, top = 2.07f, half = 0.42f;
        float low = side * (CarSection.Wall(bottom, look.Lean) + 0.01f), high = side * (CarSection.Wall(top, look.Lean) + 0.01f);
        Field(-half, 0, side > 0 ? dark : color);
        Field(0, half, side > 0 ? color : dark);

        void Field(float from, float to, Color field)
        {
            Vector3 a = new(low, bottom, from), b = new(high, top, from), c = b with { Z = to }, d = a with { Z = to };
            if (side > 0)
                shape.Quad(a, b, c, d, field);
            else
                shape.Quad(d, c, b, a, field);
        }
    }
}
