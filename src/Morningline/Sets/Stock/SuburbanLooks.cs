using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The trains of every day, with four doors a side and long seats.</summary>
static class SuburbanLooks
{
    static readonly Color cream = Color.Rgb(240, 231, 210);
    static readonly Color red = Color.Rgb(142, 30, 42);
    static readonly Color silver = Color.Rgb(198, 202, 204);
    static readonly Color teal = Color.Rgb(20, 116, 124);
    static readonly Color roof = Color.Rgb(132, 136, 138);
    static readonly Color mask = Color.Rgb(30, 34, 40);

    /// <summary>Red below the windows, cream around them.</summary>
    public static readonly CarLook Classic = new([(0.9f, red), (0.95f, silver), (2.08f, cream), (CarSection.Eaves, red)], roof)
    {
        Coolers = [(-4.7f, -0.4f), (0.4f, 4.7f)],
        CoolerHeight = 0.3f,
    };

    public static readonly CarLook ClassicCab = Classic with
    {
        Face = new(
            new(
                [new(0, 0), new(0.45f, 0.01f), new(0.86f, 0.08f), new(1, 0.24f)],
                [new(0.9f, 0), new(CarSection.Eaves, 0.1f), new(2.62f, 0.32f)],
                [
                    new(0.3f, 0.32f, 0.12f, 1.98f, CarPaint.Gear),
                    new(0.05f, 0.25f, 1.06f, 1.82f, CarPaint.Glass),
                    new(0.36f, 0.95f, 1.0f, 1.92f, silver),
                    new(0.39f, 0.92f, 1.04f, 1.88f, CarPaint.Glass),
                    new(0, 0.5f, 2.04f, 2.36f, mask),
                ]),
            Head: new(0.98f, 0.62f, 0.12f),
            Tail: new(0.72f, 0.62f, 0.07f)),
    };

    /// <summary>Older: a broad red band below the windows of a cream body.</summary>
    public static readonly CarLook Banded = new([(0.36f, cream), (0.86f, red), (2.0f, cream), (2.08f, red), (CarSection.Eaves, cream)], Color.Rgb(116, 118, 118))
    {
        Coolers = [(-4.4f, -2.5f), (-2.1f, -0.2f), (0.2f, 2.1f), (2.5f, 4.4f)],
        CoolerHeight = 0.24f,
        FrameColor = Color.Rgb(186, 190, 192),
        SeatColor = Color.Rgb(52, 104, 74),
    };

    public static readonly CarLook BandedCab = Banded with
    {
        Face = new(
            new(
                [new(0, 0), new(0.4f, 0.03f), new(0.75f, 0.14f), new(1, 0.42f)],
                [new(1.9f, 0), new(CarSection.Eaves, 0.06f), new(2.62f, 0.4f)],
                [
                    new(0.28f, 0.3f, 0.12f, 1.98f, CarPaint.Gear),
                    new(0.05f, 0.23f, 1.06f, 1.82f, CarPaint.Glass),
                    new(0.37f, 0.86f, 1.08f, 1.84f, CarPaint.Glass),
                    new(0, 0.48f, 2.04f, 2.36f, mask),
                ]),
            Head: new(0.86f, 2.16f, 0.11f),
            Tail: new(0.94f, 0.61f, 0.08f))
        {
            NumberHeight = 0.61f,
            Wiper = (new(0.8f, 1.06f), new(0.62f, 1.62f)),
        },
    };

    /// <summary>Of plain metal with a teal band.</summary>
    public static readonly CarLook Modern = new([(0.5f, silver), (0.86f, teal), (1.96f, silver), (2.06f, teal), (CarSection.Eaves, silver)], Color.Rgb(150, 154, 156))
    {
        Lean = 0.06f,
        DoorColor = Color.Rgb(182, 188, 192),
        WindowWidth = 1.9f,
        Sill = 0.94f,
        Lintel = 1.88f,
        SeatColor = Color.Rgb(196, 84, 52),
        Coolers = [(-3.9f, -0.9f), (0.9f, 3.9f)],
        CoolerHeight = 0.38f,
    };

    public static readonly CarLook ModernCab = Modern with
    {
        Face = new(
            new(
                [new(0, 0), new(0.5f, 0.03f), new(0.86f, 0.14f), new(1, 0.34f)],
                [new(0, 0.06f), new(0.5f, 0), new(0.95f, 0.02f), new(CarSection.Eaves, 0.36f), new(2.62f, 0.7f)],
                [
                    new(0, 0.94f, 0.92f, 2.4f, mask),
                    new(0.06f, 0.88f, 1.08f, 1.94f, CarPaint.Glass),
                    new(0, 0.94f, 0.5f, 0.56f, silver),
                ]),
            Head: new(1.06f, 0.72f, 0.1f),
            Tail: new(0.8f, 0.72f, 0.07f))
        {
            NumberHeight = 1.01f,
            SkirtDepth = 0.5f,
            Wiper = (new(0.62f, 1.05f), new(0.2f, 1.62f)),
        },
    };
}
