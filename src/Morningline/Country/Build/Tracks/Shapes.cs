using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws simple bodies along a track.</summary>
static class Shapes
{
    /// <summary>A strip along the track. Listed from left to right, its edges make it face upwards.</summary>
    public static void Strip(this Shape shape, in Stretch stretch, Vector2 left, Vector2 right, Color color) => shape.Quad(
        stretch.From.At(right.X, right.Y), stretch.From.At(left.X, left.Y), stretch.To.At(left.X, left.Y), stretch.To.At(right.X, right.Y), color, stretch.LightFrom, stretch.LightTo);

    /// <summary>An upright block that stands square to the track.</summary>
    public static void Block(this Shape shape, in TrackSection at, Vector3 min, Vector3 max, Color color)
    {
        Vector3 a = at.Upright(min.X, min.Y, min.Z), b = at.Upright(max.X, min.Y, min.Z), c = at.Upright(max.X, min.Y, max.Z), d = at.Upright(min.X, min.Y, max.Z);
        Vector3 e = at.Upright(min.X, max.Y, min.Z), f = at.Upright(max.X, max.Y, min.Z), g = at.Upright(max.X, max.Y, max.Z), h = at.Upright(min.X, max.Y, max.Z);
        shape.Quad(a, e, f, b, color).Quad(b, f, g, c, color).Quad(c, g, h, d, color).Quad(d, h, e, a, color).Quad(e, h, g, f, color).Quad(d, a, b, c, color);
    }

    /// <summary>A beam from one place to another, which may rise, but not stand upright.</summary>
    public static void Beam(this Shape shape, Vector3 from, Vector3 to, float halfWidth, float halfHeight, Color color)
    {
        Vector3 along = Vector3.Normalize(to - from);
        Vector3 right = halfWidth * Vector3.Normalize(Vector3.Cross(Vector3.UnitY, along));
        Vector3 up = halfHeight * Vector3.Normalize(Vector3.Cross(along, right));
        Vector3 a = from - right - up, b = from + right - up, c = to + right - up, d = to - right - up;
        Vector3 e = from - right + up, f = from + right + up, g = to + right + up, h = to - right + up;
        shape.Quad(a, e, f, b, color).Quad(b, f, g, c, color).Quad(c, g, h, d, color).Quad(d, h, e, a, color).Quad(e, h, g, f, color).Quad(d, a, b, c, color);
    }
}
