using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>A field of a sign.</summary>
/// <param name="TurnDegrees">From the car's own direction to that in which one looks when one reads it.</param>
/// <param name="TellsType">Otherwise it tells where the train goes.</param>
readonly record struct SignField(Vector3 Middle, float TurnDegrees, Vector2 Size, bool TellsType)
{
    public Quaternion Rotation => Angles.ToRotation(new(0, TurnDegrees, 0));
}

/// <summary>The signs of a car: above the windows on both sides, and on the front. Each has the type on the left, and the destination on the right.</summary>
static class SignPlates
{
    static readonly Vector2 sideField = new(0.52f, 0.17f);

    static readonly Exposure lit = new(1, 1);

    static readonly Color dark = Color.Rgb(24, 26, 30);

    public static IEnumerable<SignField> Fields(CarLook look)
    {
        const float sideHeight = 1.985f;
        foreach (int side in (int[])[-1, 1])
            foreach (SignField field in Pair(new(side * (CarSection.HalfWidthAt(sideHeight - sideField.Y / 2, look.Lean) + 0.01f), sideHeight, 0), -90 * side, sideField))
                yield return field;
        if (look.Face is not { } face)
            yield break;
        const float frontFieldHeight = 0.26f;
        foreach (SignField field in Pair(new(0, face.SignHeight, look.Foremost(face.SignHeight, frontFieldHeight) + 0.02f), 180, new(face.SignHalfWidth, frontFieldHeight)))
            yield return field;
    }

    public static Mesh Build(CarLook look, Color color)
    {
        Shape shape = new() { Exposure = lit };
        foreach (SignField field in Fields(look))
        {
            Vector3 right = Vector3.Transform(new(field.Size.X / 2, 0, 0), field.Rotation);
            Vector3 up = new(0, field.Size.Y / 2, 0);
            shape.Quad(field.Middle - right - up, field.Middle - right + up, field.Middle + right + up, field.Middle + right - up, field.TellsType ? color : dark);
        }
        return shape.Mesh();
    }

    static IEnumerable<SignField> Pair(Vector3 middle, float turnDegrees, Vector2 size)
    {
        SignField type = new(middle, turnDegrees, size, true);
        Vector3 right = Vector3.Transform(new(size.X / 2, 0, 0), type.Rotation);
        yield return type with { Middle = middle - right };
        yield return type with { Middle = middle + right, TellsType = false };
    }
}
