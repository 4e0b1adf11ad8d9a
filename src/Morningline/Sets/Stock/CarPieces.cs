using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Pieces of a shape that wheels, lamps and pantographs are made of.</summary>
static class CarPieces
{
    const int Sides = 12;

    /// <summary>A flat disc that faces along one of its axes: <paramref name="right"/> and <paramref name="up"/> span it as one looks at its front.</summary>
    public static Shape Disc(this Shape shape, Vector3 middle, Vector3 right, Vector3 up, Color color)
    {
        for (int i = 1; i + 2 < Sides; i += 2)
            shape.Quad(Rim(0), Rim(i), Rim(i + 1), Rim(i + 2), color);
        return shape;

        Vector3 Rim(int side)
        {
            (float sin, float cos) = MathF.SinCos(side * MathF.Tau / Sides);
            return middle + sin * right + cos * up;
        }
    }

    /// <summary>A wheel that faces sideways, seen from outside the track.</summary>
    /// <param name="side">1 for the right one, -1 for the left one.</param>
    public static Shape Wheel(this Shape shape, Vector3 middle, int side, float radius, float thickness, Color face, Color tread)
    {
        shape.Disc(middle, new(0, 0, side * radius), new(0, radius, 0), face);
        shape.Disc(middle - new Vector3(side * thickness, 0, 0), new(0, 0, -side * radius), new(0, radius, 0), tread);
        for (int i = 0; i < Sides; i++)
        {
            Vector3 a = Rim(i), b = Rim(i + 1), inwards = new(-side * thickness, 0, 0);
            shape.Quad(a, a + inwards, b + inwards, b, tread);
        }
        return shape;

        Vector3 Rim(int i)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / Sides);
            return middle + new Vector3(0, radius * cos, side * radius * sin);
        }
    }

    /// <summary>A thin rod from one place to another that runs up or along, not sideways.</summary>
    public static Shape Rod(this Shape shape, Vector3 from, Vector3 to, Color color)
    {
        const float Half = 0.025f;
        Vector3 along = Vector3.Normalize(to - from);
        Vector3 side = new(Half, 0, 0);
        Vector3 across = Half * Vector3.Cross(along, Vector3.UnitX);
        Face(side, across);
        Face(-side, -across);
        Face(across, -side);
        Face(-across, side);
        return shape;

        void Face(Vector3 outwards, Vector3 beside) => shape.Quad(
            from + outwards + beside, to + outwards + beside, to + outwards - beside, from + outwards - beside, color);
    }
}
