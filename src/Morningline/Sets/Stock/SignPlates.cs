using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>A field of a sign, in metres: one reads it looking along a direction, given as an angle in degrees from the car's own.</summary>
/// <param name="Type">Whether it tells the train's type, and not where it goes.</param>
readonly record struct SignField(Vector3 Middle, float Turn, Vector2 Size, bool Type)
{
    public Quaternion Rotation => Angles.ToRotation(new(0, Turn, 0));
}

/// <summary>The signs of a car: above the windows on both sides, and on the front. Each has the type on the left, and the destination on the right.</summary>
static class SignPlates
{
    static readonly Vector2 sideField = new(0.52f, 0.17f);

    static readonly Exposure lit = new(1, 1);

    static readonly Color dark = Color.Rgb(24, 26, 30);

    public static IEnumerable<SignField> Fields(CarLook look)
    {
        const float above = 1.985f;
        foreach (int side in (int[])[-1, 1])
            foreach (SignField field in Pair(new(side * (CarSection.Wall(above - sideField.Y / 2, look.Lean) + 0.01f), above, 0), -90 * side, sideField))
                yield return field;
        if (look.Face is not { } face)
            yield break;
        const float height = 0.26f;
        foreach (SignField field in Pair(new(0, face.SignHeight, look.Foremost(face.SignHeight, height) + 0.02f), 180, new(face.SignWidth, height)))
            yield return field;
    }

    public static Mesh Build(CarLook look, Color color)
    {
        Shape shape = new() { Exposure = lit };
        foreach (SignField field in Fields(look))
        {
            Vector3 right = Vector3.Transform(new(field.Size.X / 2, 0, 0), field.Rotation);
            Vector3 up = new(0, field.Size.Y / 2, 0);
            shape.Quad(field.Middle - right - up, field.Middle - right + up, field.Middle + right + up, field.Middle + right - up, field.Type ? color : dark);
        }
        return shape.Mesh();
    }

    static IEnumerable<SignField> Pair(Vector3 middle, float turn, Vector2 size)
    {
        SignField type = new(middle, turn, size, true);
        Vector3 right = Vector3.Transform(new(size.X / 2, 0, 0), type.Rotation);
        yield return type with { Middle = middle - right };
        yield return type with { Middle = middle + right, Type = false };
    }
}
