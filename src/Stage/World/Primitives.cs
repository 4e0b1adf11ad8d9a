using Stage.Scene;

namespace Stage.World;

/// <summary>A ring of a turned body: its height, and how far it reaches to the side and ahead. One writes (height, radius), or (height, side, ahead) for an oval.</summary>
public readonly record struct Ring(float Height, float Side, float Ahead)
{
    public static implicit operator Ring((float Height, float Radius) round) => new(round.Height, round.Radius, round.Radius);

    public static implicit operator Ring((float Height, float Side, float Ahead) oval) => new(oval.Height, oval.Side, oval.Ahead);

    /// <summary>A corner of the ring, counted from the one ahead to the right.</summary>
    internal Vector3 At(int corner, int corners)
    {
        (float sin, float cos) = MathF.SinCos(corner * MathF.Tau / corners);
        return new(Side * sin, Height, Ahead * cos);
    }
}

/// <summary>The bodies from which everything in the world is put together: boxes, beams, rods, discs, cylinders, and what a lathe turns.</summary>
public static class Primitives
{
    const int RoundSides = 12;

    /// <summary>A flat piece that one sees from both sides.</summary>
    public static Shape Sheet(this Shape shape, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) => shape.Quad(a, b, c, d, color).Quad(d, c, b, a, color);

    /// <summary>A box between two opposite corners.</summary>
    public static Shape Box(this Shape shape, Vector3 corner, Vector3 opposite, Color color) => shape.Box(Matrix4x4.Identity, corner, opposite, color);

    /// <summary>A box that stands at a place, and is turned with it.</summary>
    public static Shape Box(this Shape shape, in Matrix4x4 place, Vector3 corner, Vector3 opposite, Color color)
    {
        (Vector3 min, Vector3 max) = (Vector3.Min(corner, opposite), Vector3.Max(corner, opposite));
        return shape.Walls(place, min, max, color).Deck(place, min, max, color)
            .Quad(At(place, min.X, min.Y, max.Z), At(place, min), At(place, max.X, min.Y, min.Z), At(place, max.X, min.Y, max.Z), color);
    }

    /// <summary>The four walls of a box.</summary>
    public static Shape Walls(this Shape shape, in Matrix4x4 place, Vector3 min, Vector3 max, Color color)
    {
        Vector3 a = At(place, min), b = At(place, max.X, min.Y, min.Z), c = At(place, max.X, min.Y, max.Z), d = At(place, min.X, min.Y, max.Z);
        Vector3 e = At(place, min.X, max.Y, min.Z), f = At(place, max.X, max.Y, min.Z), g = At(place, max), h = At(place, min.X, max.Y, max.Z);
        return shape.Quad(a, e, f, b, color).Quad(b, f, g, c, color).Quad(c, g, h, d, color).Quad(d, h, e, a, color);
    }

    /// <summary>The upper side of a box, or anything else that is level and seen from above.</summary>
    public static Shape Deck(this Shape shape, in Matrix4x4 place, Vector3 min, Vector3 max, Color color) =>
        shape.Quad(At(place, min.X, max.Y, min.Z), At(place, min.X, max.Y, max.Z), At(place, max), At(place, max.X, max.Y, min.Z), color);

    /// <summary>A bar with four sides from one place to another.</summary>
    public static Shape Beam(this Shape shape, Vector3 from, Vector3 to, float halfWidth, float halfHeight, Color color)
    {
        Vector3 along = Vector3.Normalize(to - from);
        (Vector3 right, Vector3 up) = RightAndUp(along);
        Matrix4x4 place = new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, along.X, along.Y, along.Z, 0, from.X, from.Y, from.Z, 1);
        return shape.Box(place, new(-halfWidth, -halfHeight, 0), new(halfWidth, halfHeight, Vector3.Distance(from, to)), color);
    }

    /// <summary>A round bar from one place to another, open at its ends. Three sides are enough for a wire.</summary>
    public static Shape Rod(this Shape shape, Vector3 from, Vector3 to, float radius, Color color, int sides = 3)
    {
        (Vector3 right, Vector3 up) = RightAndUp(Vector3.Normalize(to - from));
        for (int side = 0; side < sides; side++)
        {
            Vector3 a = RimCorner(right, up, radius, side, sides), b = RimCorner(right, up, radius, side + 1, sides);
            shape.Quad(from + a, to + a, to + b, from + b, color);
        }
        return shape;
    }

    /// <summary>A cylinder from one place to another.</summary>
    /// <param name="face">The colour of the end where it begins.</param>
    public static Shape Cylinder(this Shape shape, Vector3 from, Vector3 to, float radius, Color color, Color face) =>
        shape.Disc(from, from - to, radius, face).Disc(to, to - from, radius, color).Rod(from, to, radius, color, RoundSides);

    /// <summary>A flat disc, seen from the side to which it faces.</summary>
    public static Shape Disc(this Shape shape, Vector3 middle, Vector3 facing, float radius, Color color)
    {
        (Vector3 right, Vector3 up) = RightAndUp(-Vector3.Normalize(facing));
        for (int corner = 1; corner + 2 < RoundSides; corner += 2)
            shape.Quad(At(0), At(corner), At(corner + 1), At(corner + 2), color);
        return shape;

        Vector3 At(int corner) => middle + RimCorner(right, up, radius, corner, RoundSides);
    }

    /// <summary>An upright body as a lathe turns it, from its lowest ring to its highest: a post, a vase, a person.</summary>
    public static Shape Lathe(this Shape shape, Vector3 foot, int sides, Color color, params ReadOnlySpan<Ring> rings) => shape.Lathe(foot, sides, (_, _) => color, rings);

    /// <summary>A turned body in several colours.</summary>
    /// <param name="paint">The colour of a piece by its side and by the ring below it. Where there is none, there is a hole.</param>
    public static Shape Lathe(this Shape shape, Vector3 foot, int sides, Func<int, int, Color?> paint, params ReadOnlySpan<Ring> rings)
    {
        for (int ring = 0; ring + 1 < rings.Length; ring++)
            for (int side = 0; side < sides; side++)
                if (paint(side, ring) is { } color)
                    shape.Quad(foot + rings[ring].At(side + 1, sides), foot + rings[ring + 1].At(side + 1, sides), foot + rings[ring + 1].At(side, sides), foot + rings[ring].At(side, sides), color);
        return shape;
    }

    /// <summary>A turned body without edges: light and colours change gently on it.</summary>
    /// <param name="surface">What it is like at a place, which lies in a direction from its middle.</param>
    public static Shape Lathe(this Shape shape, int sides, Func<Vector3, Vector3, SurfacePoint> surface, params ReadOnlySpan<Ring> rings)
    {
        for (int ring = 0; ring + 1 < rings.Length; ring++)
            for (int side = 0; side < sides; side++)
                shape.Quad(At(rings[ring], side + 1), At(rings[ring + 1], side + 1), At(rings[ring + 1], side), At(rings[ring], side));
        return shape;

        SurfacePoint At(in Ring ring, int side) => surface(ring.At(side, sides), new Ring(0, 1, 1).At(side, sides));
    }

    static Vector3 At(in Matrix4x4 place, Vector3 point) => At(place, point.X, point.Y, point.Z);

    static Vector3 At(in Matrix4x4 place, float x, float y, float z) =>
        place.Translation + x * new Vector3(place.M11, place.M12, place.M13) + y * new Vector3(place.M21, place.M22, place.M23) + z * new Vector3(place.M31, place.M32, place.M33);

    /// <summary>The directions to the right and up for who looks along a third one.</summary>
    static (Vector3 Right, Vector3 Up) RightAndUp(Vector3 along)
    {
        Vector3 right = Vector3.Normalize(Vector3.Cross(MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX, along));
        return (right, Vector3.Cross(along, right));
    }

    /// <summary>A corner of a rim, seen from its middle: the first is the highest, and they go on to the right.</summary>
    static Vector3 RimCorner(Vector3 right, Vector3 up, float radius, int corner, int corners)
    {
        (float sin, float cos) = MathF.SinCos(corner * MathF.Tau / corners);
        return radius * (sin * right + cos * up);
    }
}
