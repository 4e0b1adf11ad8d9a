using Stage.Scene;
using Stage.World;

namespace Tests.Stage;

public sealed class PrimitivesTests
{
    static readonly Vector3 high = new(1, 5, 2);

    public static TheoryData<string, Shape> Bodies => new()
    {
        { "box", new Shape().Box(new(1, 2, 3), new(-1, 4, -3), Color.White) },
        { "box at a place", new Shape().Box(Matrix4x4.CreateRotationY(2) * Matrix4x4.CreateTranslation(high), new(-1, -1, -1), new(1, 1, 1), Color.White) },
        { "upright beam", new Shape().Beam(default, new(0, -3, 0), 0.1f, 0.2f, Color.White) },
        { "sloping beam", new Shape().Beam(default, high, 0.1f, 0.2f, Color.White) },
        { "rod", new Shape().Rod(default, high, 0.1f, Color.White) },
        { "upright rod", new Shape().Rod(default, Vector3.UnitY, 0.1f, Color.White, 6) },
        { "wheel", new Shape().Cylinder(default, new(-0.1f, 0, 0), 0.5f, Color.White, Color.White) },
        { "vase", new Shape().Lathe(high, 5, Color.White, (0, 0.3f), (1, 0.5f, 0.2f), (2, 0)) },
    };

    /// <summary>Nobody sees a piece from its back.</summary>
    [Theory, MemberData(nameof(Bodies))]
    public void Bodies_are_seen_from_outside(string body, Shape shape)
    {
        MeshVertex[] corners = shape.Mesh().Vertices;
        Vector3 middle = corners.Aggregate(Vector3.Zero, static (sum, corner) => sum + corner.Position) / corners.Length;
        foreach (MeshVertex[] piece in corners.Chunk(4))
        {
            Vector3 facing = Vector3.Cross(piece[2].Position - piece[0].Position, piece[3].Position - piece[1].Position);
            Assert.True(Vector3.Dot(facing, piece[0].Position - middle) > 0, $"A piece of the {body} at {piece[0].Position} faces inwards.");
        }
    }
}
