using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The light of the lamps at the end of a car.</summary>
sealed class EndLamps(CarLook look, LampSpot spot, Color color)
{
    readonly Mesh mesh = new Shape().Disc(default, Vector3.UnitZ, spot.Radius, color).Mesh();

    /// <summary>A pair of lamps under an object of their own.</summary>
    public SceneObject Place(string name, SceneObject body)
    {
        SceneObject pair = new(name, body);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Solid.Place("Lamp", pair, mesh, glows: true).Transform.LocalPosition = Middle(look, spot, side);
        return pair;
    }

    /// <summary>Just before the front, however it slopes.</summary>
    public static Vector3 Middle(CarLook look, LampSpot spot, int side)
    {
        float inner = (spot.Right - spot.Radius) / CarSection.HalfWidth;
        return new(side * spot.Right, spot.Up, MathF.Max(look.FrontAt(inner, spot.Up - spot.Radius), look.FrontAt(inner, spot.Up + spot.Radius)) + 0.02f);
    }
}
