using Stage.World;

namespace Morningline.Country;

/// <summary>Something that stands on many platforms. Its mesh exists once for each light in which it may stand.</summary>
/// <param name="draw">Draws it on the floor, facing against the z axis, as one who looks along the axis sees it.</param>
sealed class PlatformProp(Action<Shape> draw)
{
    readonly Mesh[] meshes = Array.ConvertAll(Enum.GetValues<Shelter>(), shelter =>
    {
        Shape shape = new() { Exposure = shelter.Light() };
        draw(shape);
        return shape.Mesh();
    });

    /// <summary>Puts one up, as <see cref="PlatformStretch.Stand"/> tells where.</summary>
    public void Stand(Plot plot, in PlatformStretch stretch, Vector3 place, float turn = 0, float part = 0, bool near = true) =>
        plot.Stand(meshes[(int)stretch.Shelter], stretch.Stand(place, turn, part), near);
}
