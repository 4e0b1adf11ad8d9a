using Stage.World;

namespace Morningline.Country;

/// <summary>Something that stands on many platforms. Its mesh exists once for each light in which it may stand.</summary>
/// <param name="draw">Draws it on the floor, facing against the z axis, as one who looks along the axis sees it; what hangs depends on what is above.</param>
/// <param name="drawDistant">Draws what one sees from farther away; without it, that is whatever is large.</param>
sealed class PlatformProp(Action<Shape, Shelter> draw, Action<Shape>? drawDistant = null)
{
    const float DetailedWithin = 55;
    const float DetailSquareMetres = 0.03f;

    readonly Mesh[] meshes = Array.ConvertAll(Enum.GetValues<Shelter>(), shelter =>
    {
        Shape shape = new() { Exposure = shelter.Light() };
        draw(shape, shelter);
        if (drawDistant is null)
            return shape.Mesh(DetailedWithin, DetailSquareMetres);
        Shape distant = new() { Exposure = shelter.Light() };
        drawDistant(distant);
        return shape.Mesh().WithLowerDetail(DetailedWithin, distant.Mesh());
    });

    public PlatformProp(Action<Shape> draw, Action<Shape>? drawDistant = null) : this((shape, _) => draw(shape), drawDistant) { }

    /// <summary>Puts one up, as <see cref="PlatformStretch.Standing"/> tells where.</summary>
    public void Stand(Plot plot, in PlatformStretch stretch, PlatformPlace place, float turn = 0, float along = 0, bool near = true) =>
        StandAt(plot, stretch, stretch.Standing(place, turn, along), near);

    public void StandAt(Plot plot, in PlatformStretch stretch, in Matrix4x4 place, bool near = true) =>
        plot.Stand(MeshIn(stretch.Shelter), place, near);

    /// <summary>The mesh for the light in one kind of place.</summary>
    public Mesh MeshIn(Shelter shelter) => meshes[(int)shelter];

    /// <summary>Puts one up behind the other along a stretch, as panels of a fence stand.</summary>
    /// <param name="length">How far each reaches along its z axis. They are stretched a little, so that they meet.</param>
    public void StandInRow(Plot plot, in PlatformStretch stretch, PlatformPlace place, float length, bool near = true)
    {
        Vector3 from = stretch.From.At(place), way = stretch.To.At(place) - from;
        int count = Math.Max(1, (int)MathF.Round(way.Length() / length));
        Vector3 along = way / (count * length), right = Vector3.Normalize(new(along.Z, 0, -along.X));
        for (int i = 0; i < count; i++, from += along * length)
            plot.Stand(MeshIn(stretch.Shelter), new(right.X, 0, right.Z, 0, 0, 1, 0, 0, along.X, along.Y, along.Z, 0, from.X, from.Y, from.Z, 1), near);
    }
}
