using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The limited expresses, with rows of seats behind broad windows.</summary>
static class ExpressLooks
{
    static readonly Color orange = Color.Rgb(236, 118, 30);
    static readonly Color navy = Color.Rgb(26, 44, 92);
    static readonly Color white = Color.Rgb(242, 243, 242);
    static readonly Color sky = Color.Rgb(70, 148, 210);
    static readonly Color gold = Color.Rgb(206, 172, 96);

    /// <summary>Orange, with a navy band along the windows.</summary>
    public static readonly CarLook Express = new([(0.84f, orange), (1.98f, navy), (CarSection.Eaves, orange)], Color.Rgb(140, 142, 142))
    {
        Front = 10,
        Rear = 10,
        Lean = 0.1f,
        Doors = [-8.7f, 8.7f],
        DoorWidth = 0.95f,
        TwoLeafDoors = false,
        WindowWidth = 1.75f,
        PillarWidth = 0.2f,
        Lintel = 1.8f,
        Sill = 1,
        FrameColor = Color.Rgb(40, 44, 54),
        SeatColor = Color.Rgb(176, 92, 50),
        SeatsInRows = true,
        CoolerHeight = 0.26f,
    };

    public static readonly CarLook ExpressCab = Express with
    {
        Front = 10.38f,
        Doors = [-8.7f, 6.7f],
        Face = new(
            new(
                [new(0, 0), new(0.4f, 0.05f), new(0.78f, 0.24f), new(1, 0.62f)],
                [new(0, 0.12f), new(0.45f, 0), new(0.84f, 0.1f), new(1.98f, 0.95f), new(CarSection.Eaves, 1.12f), new(2.62f, 1.9f)],
                [
                    new(0.03f, 0.76f, 0.98f, 1.86f, CarPaint.Glass),
                    new(0.8f, 0.99f, 1.04f, 1.8f, CarPaint.Glass),
                    new(0, 0.97f, 0.36f, 0.42f, white),
                ]),
            Head: new(0.96f, 0.62f, 0.11f),
            Tail: new(0.7f, 0.62f, 0.07f))
        {
            NumberHeight = 0.91f,
            SignHeight = 0.64f,
            SignHalfWidth = 0.5f,
            SkirtDepth = 0.5f,
            SkirtColor = orange,
            Wiper = (new(0.62f, 0.95f), new(0.14f, 1.36f)),
            Partition = 7.7f,
        },
    };

    /// <summary>The sightseeing train: white and sky blue with a golden line, and high windows.</summary>
    public static readonly CarLook Sightseer = Express with
    {
        Stripes = [(0.5f, sky), (0.55f, gold), (0.98f, white), (2.1f, sky), (CarSection.Eaves, white)],
        RoofColor = white,
        WindowWidth = 2.05f,
        PillarWidth = 0.14f,
        Sill = 0.92f,
        Lintel = 2.06f,
        SeatColor = Color.Rgb(226, 206, 168),
        FrameColor = gold,
        Coolers = [(-3.8f, 3.8f)],
        CoolerHeight = 0.2f,
    };

    /// <summary>With a café: one sits upstairs or downstairs.</summary>
    public static readonly CarLook Cafe = Sightseer with
    {
        WellDepth = 0.62f,
        Stripes = [(0.42f, sky), (0.47f, gold), (1.1f, white), (2.1f, sky), (CarSection.Eaves, white)],
        Sill = 1.16f,
        WindowWidth = 3,
        Coolers = [],
    };

    /// <summary>With compartments, each with a window of its own.</summary>
    public static readonly CarLook Compartments = Sightseer with { WindowWidth = 1.3f, PillarWidth = 0.85f };

    public static readonly CarLook SightseerCab = Sightseer with
    {
        Front = 11.25f,
        Doors = [-8.7f, 6.3f],
        Face = new(
            new(
                [new(0, 0), new(0.38f, 0.12f), new(1, 0.95f)],
                [new(0, 0.2f), new(0.5f, 0), new(0.98f, 0.22f), new(1.6f, 0.95f), new(2.1f, 1.85f), new(2.62f, 3.1f)],
                [
                    new(0, 1, 0.98f, 2.1f, white),
                    new(0, 0.355f, 1.02f, 1.58f, CarPaint.Glass),
                    new(0.405f, 0.96f, 1.02f, 1.58f, CarPaint.Glass),
                    new(0, 0.355f, 1.63f, 2.08f, CarPaint.Glass),
                    new(0.405f, 0.9f, 1.63f, 2.08f, CarPaint.Glass),
                ]),
            Head: new(0.8f, 0.74f, 0.1f),
            Tail: new(0.56f, 0.74f, 0.06f))
        {
            NumberHeight = 0.74f,
            NumberColor = navy,
            SignHeight = 0.3f,
            SignHalfWidth = 0.5f,
            SkirtDepth = 0.55f,
            SkirtColor = sky,
            Wiper = (new(0.56f, 1), new(0.1f, 1.3f)),
            Partition = 7.3f,
        },
    };
}
