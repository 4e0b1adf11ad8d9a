using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The body of the flying craft: a dome of glass on a disc of panels, with lamps around its rim.</summary>
static class Saucer
{
    const int Sides = 32;

    /// <summary>Every so many sides there is a lamp, and the next panel begins.</summary>
    const int Panel = 4;

    static readonly Color silver = Color.Rgb(214, 220, 224);
    static readonly Color steel = Color.Rgb(176, 184, 192);
    static readonly Color dark = Color.Rgb(70, 80, 94);
    static readonly Color amber = Color.Rgb(255, 206, 112);
    static readonly Color cyan = Color.Rgb(126, 232, 244);

    /// <summary>The outline from the top down: the radius and the height of each edge, and the colours of every other panel below it.</summary>
    static readonly (float Radius, float Height, Color Even, Color Odd)[] body =
    [
        (0.01f, 0.236f, Color.Rgb(206, 238, 242), Color.Rgb(206, 238, 242)),
        (0.06f, 0.226f, Color.Rgb(170, 220, 230), Color.Rgb(178, 226, 234)),
        (0.106f, 0.196f, Color.Rgb(124, 190, 206), Color.Rgb(136, 200, 214)),
        (0.132f, 0.15f, Color.Rgb(86, 150, 172), Color.Rgb(98, 162, 182)),
        (0.14f, 0.112f, dark, dark),
        (0.158f, 0.104f, silver, steel),
        (0.3f, 0.07f, steel, silver),
        (0.435f, 0.022f, silver, silver),
        (0.47f, 0.002f, dark, dark),
        (0.47f, -0.02f, steel, steel),
        (0.4f, -0.046f, dark, steel),
        (0.23f, -0.078f, dark, dark),
        (0.08f, -0.07f, steel, steel),
        (0.01f, -0.098f, default, default),
    ];

    public static void Build(SceneObject saucer)
    {
        saucer.Add<Solid>().Mesh = Body();
        Solid.Place("Lamps", saucer, Lamps(), glows: true);
    }

    static Mesh Body()
    {
        Shape shape = new() { Exposure = new(1, 0.3f) };
        for (int side = 0; side < Sides; side++)
            for (int edge = 0; edge + 1 < body.Length; edge++)
                Piece(shape, side, At(edge), At(edge + 1), side / Panel % 2 == 0 ? body[edge].Even : body[edge].Odd);
        return shape.Mesh();

        static Vector2 At(int edge) => new(body[edge].Radius, body[edge].Height);
    }

    /// <summary>One lamp a panel on the rim, and the ring below on which the craft floats.</summary>
    static Mesh Lamps()
    {
        Shape shape = new();
        for (int side = 0; side < Sides; side++)
        {
            if (side % Panel == 0)
                Piece(shape, side, new(0.473f, -0.001f), new(0.473f, -0.017f), side / Panel % 2 == 0 ? amber : cyan);
            Piece(shape, side, new(0.2f, -0.08f), new(0.15f, -0.078f), cyan);
        }
        return shape.Mesh();
    }

    /// <summary>A piece of one side between two edges, each with its radius and its height.</summary>
    static void Piece(Shape shape, int side, Vector2 upper, Vector2 lower, Color color) =>
        shape.Quad(Corner(side + 1, upper), Corner(side, upper), Corner(side, lower), Corner(side + 1, lower), color);

    static Vector3 Corner(int side, Vector2 edge)
    {
        (float sin, float cos) = MathF.SinCos(side * MathF.Tau / Sides);
        return new(edge.X * sin, edge.Y, edge.X * cos);
    }
}
