using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>What people use while they wait.</summary>
static class Furniture
{
    public static readonly Color White = Color.Rgb(238, 240, 240);

    static readonly Color steel = Color.Rgb(150, 158, 164);
    static readonly Color seat = Color.Rgb(70, 118, 168);
    static readonly Color red = Color.Rgb(200, 52, 48);
    static readonly Color glass = Color.Rgb(158, 190, 204);
    static readonly Color dark = Color.Rgb(58, 66, 74);
    static readonly Color navy = Color.Rgb(36, 60, 102);
    static readonly Color[] cans = [red, seat, Color.Rgb(90, 150, 92), Color.Rgb(222, 150, 60), White, Color.Rgb(92, 66, 52)];

    public static readonly float[] SeatMiddles = [-0.78f, -0.26f, 0.26f, 0.78f];

    public static readonly Vector3 TimetableTitleMiddle = new(0, 1.96f, -0.05f);

    /// <summary>Four seats in a row, to be seen from in front.</summary>
    public static readonly PlatformProp Bench = new(shape =>
    {
        shape.Box(new(-1.05f, 0.34f, 0.1f), new(1.05f, 0.4f, 0.2f), steel).Box(new(-0.8f, 0, 0.1f), new(-0.72f, 0.34f, 0.2f), steel).Box(new(0.72f, 0, 0.1f), new(0.8f, 0.34f, 0.2f), steel);
        foreach (float x in SeatMiddles)
            shape.Box(new(x - 0.21f, 0.4f, -0.08f), new(x + 0.21f, 0.45f, 0.34f), seat).Box(new(x - 0.21f, 0.45f, 0.3f), new(x + 0.21f, 0.8f, 0.35f), seat);
    });

    public static readonly PlatformProp DrinksMachines = new(shape =>
    {
        Machine(shape, -1.1f, red);
        Machine(shape, 0.02f, White);
        shape.Box(new(1.15f, 0, -0.15f), new(1.5f, 0.85f, 0.2f), dark);
    });

    /// <summary>The trains of each hour in a row, read from both sides.</summary>
    public static readonly PlatformProp Timetable = new(shape =>
    {
        const float halfWidth = 0.55f, low = 0.85f, high = 1.86f, titleTop = 2.06f, rowHeight = 0.1f;
        shape.Box(new(-halfWidth + 0.01f, 0, -0.025f), new(-halfWidth + 0.05f, titleTop, 0.025f), steel).Box(new(halfWidth - 0.05f, 0, -0.025f), new(halfWidth - 0.01f, titleTop, 0.025f), steel);
        shape.Exposure = ShelterLight.Sign;
        shape.Box(new(-halfWidth, low, -0.03f), new(halfWidth, high, 0.03f), White).Box(new(-halfWidth, high, -0.032f), new(halfWidth, titleTop, 0.032f), navy);
        Dice dice = new(5);
        foreach (float facing in (ReadOnlySpan<float>)[-1, 1])
            for (float top = high - 0.04f; top > low + rowHeight; top -= rowHeight)
            {
                Print(-halfWidth + 0.04f, 0.08f, navy);
                for (float left = -halfWidth + 0.17f; left < halfWidth - 0.08f; left += dice.Between(0.07f, 0.16f))
                    Print(left, 0.045f, dice.Chance(0.3f) ? red : steel);

                void Print(float left, float width, Color color) => shape.Quad(
                    new(facing * -left, top - 0.06f, facing * 0.034f), new(facing * -left, top, facing * 0.034f), new(facing * -(left + width), top, facing * 0.034f), new(facing * -(left + width), top - 0.06f, facing * 0.034f), color);
            }
    });

    public const float HalfWaitingRoom = 2.6f;

    public static readonly PlatformProp WaitingRoom = new(shape =>
    {
        const float halfWidth = HalfWaitingRoom, halfDepth = 0.95f, sill = 0.8f, lintel = 2.15f, top = 2.4f;
        shape.Box(new(-halfWidth, 0, -halfDepth), new(halfWidth, sill, halfDepth), White).Box(new(-halfWidth, lintel, -halfDepth), new(halfWidth, top, halfDepth), White);
        Exposure inside = shape.Exposure;
        shape.Exposure = inside with { Lamplight = 1.5f };
        shape.Box(new(-halfWidth + 0.03f, sill, -halfDepth + 0.03f), new(halfWidth - 0.03f, lintel, halfDepth - 0.03f), glass);
        shape.Exposure = inside;
        for (float post = -halfWidth; post <= halfWidth; post += halfWidth / 2)
            foreach (float side in (ReadOnlySpan<float>)[-halfDepth, halfDepth])
                shape.Box(new(post - 0.04f, sill, side - 0.04f), new(post + 0.04f, lintel, side + 0.04f), steel);
    });

    /// <summary>Three shelves of drinks behind a lit pane, a button below each, and the slot into which they fall.</summary>
    static void Machine(Shape shape, float x, Color color)
    {
        const int cansARow = 7;
        Exposure around = shape.Exposure;
        shape.Box(new(x, 0.05f, -0.3f), new(x + 1.05f, 1.85f, 0.35f), color);
        Pane(0.28f, 0.2f, 0.5f, 0.16f, -0.305f, dark);
        Pane(0.86f, 0.5f, 0.1f, 0.26f, -0.305f, dark);
        shape.Exposure = new(0.5f, 1.6f);
        Pane(0.07f, 0.82f, 0.91f, 0.94f, -0.31f, Color.Rgb(226, 236, 240));
        for (int can = 0; can < 3 * cansARow; can++)
        {
            (float left, float low) = (0.1f + can % cansARow * 0.125f, 0.89f + can / cansARow * 0.3f);
            Pane(left, low, 0.08f, 0.19f, -0.32f, cans[(can * 5 + can / cansARow) % cans.Length]);
            Pane(left + 0.01f, low - 0.05f, 0.06f, 0.025f, -0.32f, seat);
        }
        shape.Exposure = around;

        void Pane(float left, float low, float width, float height, float z, Color paint) =>
            shape.Quad(new(x + left, low, z), new(x + left, low + height, z), new(x + left + width, low + height, z), new(x + left + width, low, z), paint);
    }
}
