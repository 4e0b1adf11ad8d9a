using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds the leaves of a car's doors: those that slide the same way on the same side share a mesh.</summary>
static class DoorLeaves
{
    /// <summary>Leaves lie back in the wall, and slide within it.</summary>
    const float WithinWall = 0.025f;
    const float Thickness = 0.02f;

    const float FrameWidth = 0.13f;

    public static (bool Right, float Travel, Mesh Mesh, Mesh Panes)[] Build(CarLook look)
    {
        float travel = look.TwoLeafDoors ? look.DoorWidth / 2 - 0.03f : look.DoorWidth - 0.05f;
        return [Half(-1, -1), Half(-1, 1), Half(1, -1), Half(1, 1)];

        (bool, float, Mesh, Mesh) Half(int side, int way)
        {
            (float, float)[] leaves = [.. Leaves(look, way)];
            return (side > 0, way * travel, Build(look, side, leaves), Panes.OfDoorLeaves(look, side, leaves, FrameWidth, WithinWall));
        }
    }

    /// <summary>Where the leaves are that slide one way.</summary>
    static IEnumerable<(float From, float To)> Leaves(CarLook look, int way)
    {
        foreach (float middle in look.Doors)
        {
            float half = look.DoorWidth / 2;
            if (look.TwoLeafDoors)
                yield return way < 0 ? (middle - half, middle) : (middle, middle + half);
            else if (way == -MathF.Sign(middle))
                yield return (middle - half, middle + half);
        }
    }

    static Mesh Build(CarLook look, int side, (float From, float To)[] leaves)
    {
        Shape shape = new();
        foreach ((float from, float to) in leaves)
            Leaf(shape, look, side, from, to);
        // Farther away, the car's walls have doors painted on.
        return shape.Mesh().WithLowerDetail(CarBody.SaloonVisibleMetres, CarBody.Nothing);
    }

    static void Leaf(Shape shape, CarLook look, int side, float from, float to)
    {
        float[] heights = [.. look.EdgeHeights().Append(look.Sill).Append(look.Lintel).Append(CarSection.Floor).Append(CarSide.DoorTop).Where(height => height is >= CarSection.Floor and <= CarSide.DoorTop).Distinct().Order()];
        for (int i = 0; i + 1 < heights.Length; i++)
        {
            (float bottom, float top) = (heights[i], heights[i + 1]);
            Color paint = (look.DoorColor ?? look.LiveryAt((bottom + top) / 2)).Shaded(0.1f);
            if (bottom >= look.Sill && top <= look.Lintel)
            {
                BothFaces(bottom, top, from, from + FrameWidth, paint);
                BothFaces(bottom, top, to - FrameWidth, to, paint);
            }
            else
            {
                BothFaces(bottom, top, from, to, paint);
            }
        }

        void BothFaces(float bottom, float top, float back, float ahead, Color paint)
        {
            shape.Exposure = CarPaint.Outside;
            Sheet(bottom, top, back, ahead, WithinWall, true, paint);
            shape.Exposure = CarPaint.Inside;
            Sheet(bottom, top, back, ahead, WithinWall + Thickness, false, CarPaint.InSaloon(206, 206, 200));
        }

        void Sheet(float bottom, float top, float back, float ahead, float within, bool outwards, Color color)
        {
            Vector3 a = new(side * (CarSection.HalfWidthAt(bottom, look.Lean) - within), bottom, back), b = new(side * (CarSection.HalfWidthAt(top, look.Lean) - within), top, back);
            Vector3 c = b with { Z = ahead }, d = a with { Z = ahead };
            shape.Quad(a, b, c, d, color, mirrored: side > 0 != outwards);
        }
    }
}
