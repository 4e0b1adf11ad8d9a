using Stage.Scene;
using Stage.Ui;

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
