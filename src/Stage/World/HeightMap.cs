using Stage.Scene;

namespace Stage.World;

/// <summary>How high all reaches that an object shows, square by square as one sees it from above. It doesn't follow what moves.</summary>
public sealed class HeightMap
{
    const float SquareSide = 5;

    /// <summary>Points of a piece that are no farther apart miss no square that it covers.</summary>
    const float LongestStride = 3.5f;

    readonly Vector3 corner;
    readonly int squares;
    readonly float[] tops;

    /// <param name="corner">Where the map begins, as seen from the object, and <paramref name="side"/> how far it reaches from there along each axis.</param>
    public HeightMap(SceneObject shown, Vector3 corner, float side)
    {
        this.corner = corner;
        squares = (int)(side / SquareSide);
        tops = new float[squares * squares];
        Array.Fill(tops, float.NegativeInfinity);
        Matrix4x4 origin = Matrix4x4.CreateTranslation(-shown.Transform.Position - corner);
        foreach (Solid solid in shown.GetDownwards<Solid>(inactiveToo: true))
            if (solid.Mesh is { } mesh)
                Measure(mesh, solid.Transform.WorldMatrix * origin);
        foreach (InstancedMesh instances in shown.GetDownwards<InstancedMesh>(inactiveToo: true))
            if (instances.Mesh is { } mesh)
                foreach (Matrix4x4 place in instances.Places)
                    Measure(mesh, place * instances.Transform.WorldMatrix * origin);
    }

    /// <summary>How high all reaches on the square around a place, as seen from the object; below everything if there is nothing.</summary>
    public float At(Vector3 place) => SquareOf(place - corner) is { } square ? tops[square] + corner.Y : float.NegativeInfinity;

    void Measure(Mesh mesh, in Matrix4x4 place)
    {
        // What stands in for it from afar is as high, and has fewer pieces.
        ReadOnlySpan<MeshVertex> corners = mesh.SeenFrom(float.PositiveInfinity).Vertices;
        for (int i = 0; i < corners.Length; i += 4)
        {
            Vector3 a = Vector3.Transform(corners[i].Position, place), b = Vector3.Transform(corners[i + 1].Position, place);
            Vector3 c = Vector3.Transform(corners[i + 2].Position, place), d = Vector3.Transform(corners[i + 3].Position, place);
            int across = Strides(a, b, d, c), along = Strides(a, d, b, c);
            for (int x = 0; x <= across; x++)
                for (int z = 0; z <= along; z++)
                    Raise(Vector3.Lerp(Vector3.Lerp(a, b, (float)x / across), Vector3.Lerp(d, c, (float)x / across), (float)z / along));
        }
    }

    void Raise(Vector3 place)
    {
        if (SquareOf(place) is { } square)
            tops[square] = MathF.Max(tops[square], place.Y);
    }

    int? SquareOf(Vector3 place)
    {
        (int x, int z) = ((int)MathF.Floor(place.X / SquareSide), (int)MathF.Floor(place.Z / SquareSide));
        return (uint)x < squares && (uint)z < squares ? z * squares + x : null;
    }

    /// <summary>In how many strides one walks along two opposite edges.</summary>
    static int Strides(Vector3 from, Vector3 to, Vector3 otherFrom, Vector3 otherTo) => 1 + (int)(MathF.Max(LevelDistance(from, to), LevelDistance(otherFrom, otherTo)) / LongestStride);

    static float LevelDistance(Vector3 from, Vector3 to) => Vector2.Distance(new(from.X, from.Z), new(to.X, to.Z));
}
