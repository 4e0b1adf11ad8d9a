using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The body of the flying craft: a dome of glass on a disc of panels, with lamps around its rim.</summary>
static class Saucer
{
    const int Sides = 32;
    const int SidesAPanel = 4;

    static readonly Color silver = Color.Rgb(214, 220, 224);
    static readonly Color steel = Color.Rgb(176, 184, 192);
    static readonly Color dark = Color.Rgb(70, 80, 94);
    static readonly Color amber = Color.Rgb(255, 206, 112);
    static readonly Color cyan = Color.Rgb(126, 232, 244);

    /// <summary>The outline from the bottom up: each edge, and the colours of every other panel above it.</summary>
    static readonly (Ring Edge, Color Even, Color Odd)[] body =
    [
        ((-0.098f, 0.01f), steel, steel),
        ((-0.07f, 0.08f), dark, dark),
        ((-0.078f, 0.23f), dark, steel),
        ((-0.046f, 0.4f), steel, steel),
        ((-0.02f, 0.47f), dark, dark),
        ((0.002f, 0.47f), silver, silver),
        ((0.022f, 0.435f), steel, silver),
        ((0.07f, 0.3f), silver, steel),
        ((0.104f, 0.158f), dark, dark),
        ((0.112f, 0.14f), Color.Rgb(86, 150, 172), Color.Rgb(98, 162, 182)),
        ((0.15f, 0.132f), Color.Rgb(124, 190, 206), Color.Rgb(136, 200, 214)),
        ((0.196f, 0.106f), Color.Rgb(170, 220, 230), Color.Rgb(178, 226, 234)),
        ((0.226f, 0.06f), Color.Rgb(206, 238, 242), Color.Rgb(206, 238, 242)),
        ((0.236f, 0.01f), default, default),
    ];

    public static void Build(SceneObject saucer)
    {
        saucer.Add<Solid>().Mesh = Body();
        Solid.Place("Lamps", saucer, Lamps(), glows: true);
    }

    static Mesh Body() => new Shape { Exposure = new(1, 0.3f) }
        .Lathe(default, Sides, (side, edge) => IsEven(side) ? body[edge].Even : body[edge].Odd, Array.ConvertAll(body, static row => row.Edge))
        .Mesh();

    /// <summary>One lamp a panel on the rim, and the ring below on which the craft floats.</summary>
    static Mesh Lamps() => new Shape()
        .Lathe(default, Sides, (side, _) => side % SidesAPanel != 0 ? null : IsEven(side) ? amber : cyan, (-0.017f, 0.473f), (-0.001f, 0.473f))
        .Lathe(default, Sides, cyan, (-0.078f, 0.15f), (-0.08f, 0.2f))
        .Mesh();

    static bool IsEven(int side) => side / SidesAPanel % 2 == 0;
}
