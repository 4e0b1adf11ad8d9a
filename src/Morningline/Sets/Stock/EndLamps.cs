using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The light of a pair of lamps. From afar it looks larger than the glass, or nobody would see a train coming.</summary>
static class EndLamps
{
    static readonly (float Until, float Growth)[] steps = [(60, 1), (160, 1.7f)];

    const float Farthest = 3;

    public static Mesh Build(CarLook look, LampSpot lamp, Color color)
    {
        Mesh mesh = Pair(look, lamp, Farthest, color);
        foreach ((float until, float growth) in steps.Reverse())
            mesh = Pair(look, lamp, growth, color).Until(until, mesh);
        return mesh;
    }

    static Mesh Pair(CarLook look, LampSpot lamp, float growth, Color color)
    {
        Shape shape = new();
        float radius = lamp.Radius * growth;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            shape.Disc(Middle(look, lamp, side), new(-radius, 0, 0), new(0, radius, 0), color);
        return shape.Mesh();
    }

    /// <summary>Just before the front, however it slopes.</summary>
    public static Vector3 Middle(CarLook look, LampSpot lamp, int side)
    {
        float inner = (lamp.Right - lamp.Radius) / CarSection.HalfWidth;
        return new(side * lamp.Right, lamp.Up, MathF.Max(look.FrontAt(inner, lamp.Up - lamp.Radius), look.FrontAt(inner, lamp.Up + lamp.Radius)) + 0.02f);
    }
}
