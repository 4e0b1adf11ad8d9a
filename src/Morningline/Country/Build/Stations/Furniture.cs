using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>What people use while they wait.</summary>
static class Furniture
{
    static readonly Color steel = Color.Rgb(150, 158, 164);
    static readonly Color seat = Color.Rgb(70, 118, 168);
    static readonly Color white = Color.Rgb(238, 240, 240);
    static readonly Color red = Color.Rgb(200, 52, 48);
    static readonly Color glass = Color.Rgb(158, 190, 204);
    static readonly Color dark = Color.Rgb(58, 66, 74);

    /// <summary>Four seats in a row, to be seen from in front.</summary>
    public static readonly PlatformProp Bench = new(shape =>
    {
        shape.Box(new(-1.05f, 0.34f, 0.1f), new(1.05f, 0.4f, 0.2f), steel).Box(new(-0.8f, 0, 0.1f), new(-0.72f, 0.34f, 0.2f), steel).Box(new(0.72f, 0, 0.1f), new(0.8f, 0.34f, 0.2f), steel);
        for (float x = -0.78f; x < 0.9f; x += 0.52f)
            shape.Box(new(x - 0.21f, 0.4f, -0.08f), new(x + 0.21f, 0.45f, 0.34f), seat).Box(new(x - 0.21f, 0.45f, 0.3f), new(x + 0.21f, 0.8f, 0.35f), seat);
    });

    public static readonly PlatformProp DrinksMachines = new(shape =>
    {
        Machine(shape, -1.1f, red);
        Machine(shape, 0.02f, white);
        shape.Box(new(1.15f, 0, -0.15f), new(1.5f, 0.85f, 0.2f), dark);
    });

    public static readonly PlatformProp WaitingRoom = new(shape =>
    {
        const float x = 2.6f, z = 0.95f, sill = 0.8f, lintel = 2.15f, top = 2.4f;
        shape.Box(new(-x, 0, -z), new(x, sill, z), white).Box(new(-x, lintel, -z), new(x, top, z), white);
        Exposure inside = shape.Exposure;
        shape.Exposure = inside with { Lamps = 1.5f };
        shape.Box(new(-x + 0.03f, sill, -z + 0.03f), new(x - 0.03f, lintel, z - 0.03f), glass);
        shape.Exposure = inside;
        for (float post = -x; post <= x; post += x / 2)
            foreach (float side in (ReadOnlySpan<float>)[-z, z])
                shape.Box(new(post - 0.04f, sill, side - 0.04f), new(post + 0.04f, lintel, side + 0.04f), steel);
    });

    static void Machine(Shape shape, float x, Color color)
    {
        Exposure around = shape.Exposure;
        shape.Box(new(x, 0.05f, -0.3f), new(x + 1.05f, 1.85f, 0.35f), color);
        shape.Exposure = new(0.5f, 1.6f);
        shape.Quad(new(x + 0.08f, 0.95f, -0.31f), new(x + 0.08f, 1.72f, -0.31f), new(x + 0.97f, 1.72f, -0.31f), new(x + 0.97f, 0.95f, -0.31f), Color.Rgb(226, 236, 240));
        for (int can = 0; can < 10; can++)
        {
            (float left, float low) = (x + 0.14f + can % 5 * 0.16f, can < 5 ? 1.02f : 1.38f);
            shape.Quad(new(left, low, -0.32f), new(left, low + 0.24f, -0.32f), new(left + 0.09f, low + 0.24f, -0.32f), new(left + 0.09f, low, -0.32f), can % 3 == 0 ? red : can % 3 == 1 ? seat : Color.Rgb(90, 150, 92));
        }
        shape.Exposure = around;
    }
}
