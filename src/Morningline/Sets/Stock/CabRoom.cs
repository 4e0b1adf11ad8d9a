using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds what one sees through the windows of a cab, and who works there.</summary>
sealed class CabRoom
{
    const float Ceiling = 2.1f;

    /// <summary>The driver's eyes are where the cab camera is.</summary>
    static readonly Vector3 driversNeck = new(-0.85f, 1.36f, 8.95f);

    static readonly Color wall = CarPaint.InSaloon(168, 186, 172);
    static readonly Color floor = CarPaint.InSaloon(92, 92, 88);
    static readonly Color ceiling = CarPaint.InSaloon(214, 212, 200);
    static readonly Color desk = CarPaint.InSaloon(72, 78, 84);
    static readonly Color dials = CarPaint.InSaloon(226, 228, 220);
    static readonly Color door = CarPaint.InSaloon(138, 156, 146);
    static readonly Color skin = CarPaint.InSaloon(224, 188, 160);
    static readonly Color uniform = CarPaint.InSaloon(44, 52, 76);
    static readonly Color gloves = CarPaint.InSaloon(240, 240, 236);

    readonly CarLook look;
    readonly Shape shape = new() { Exposure = CarPaint.Inside };
    readonly float backWall;

    CabRoom(CarLook look, CarFace face) => (this.look, backWall) = (look, face.Partition + 0.04f);

    /// <summary>Farther away, there are but panes.</summary>
    public static Mesh Build(CarLook look, CarFace face)
    {
        CabRoom cab = new(look, face);
        cab.Room();
        cab.Desk();
        Shape panes = new() { Exposure = CarPaint.Inside };
        CarEnds.Panes(panes, look);
        return cab.shape.Mesh().WithLowerDetail(CarBody.SaloonVisibleMetres, panes.Mesh());
    }

    public static Mesh Driver(CarLook look, CarFace face)
    {
        CabRoom cab = new(look, face);
        cab.Person(driversNeck, 0.66f);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 shoulder = driversNeck + new Vector3(side * 0.2f, -0.14f, 0), elbow = driversNeck + new Vector3(side * 0.25f, -0.38f, 0.14f), hand = driversNeck + new Vector3(side * 0.2f, -0.38f, 0.42f);
            cab.shape.Rod(shoulder, elbow, 0.055f, uniform, 5).Rod(elbow, hand, 0.045f, uniform, 5).Lathe(hand, 5, gloves, (-0.04f, 0.03f), (0.04f, 0.045f));
        }
        return cab.shape.Mesh().WithLowerDetail(CarBody.SaloonVisibleMetres, CarBody.Nothing);
    }

    /// <summary>Stands behind the window, and looks back along the train's way.</summary>
    public static Mesh Conductor(CarLook look, CarFace face)
    {
        CabRoom cab = new(look, face);
        cab.Person(new(0.62f, 1.62f, driversNeck.Z), 1.42f);
        return cab.shape.Mesh().WithLowerDetail(CarBody.SaloonVisibleMetres, CarBody.Nothing);
    }

    void Room()
    {
        float halfWidth = CarSection.HalfWidthAt(Ceiling, look.Lean) - 0.05f;
        Wall(-halfWidth, halfWidth, CarSection.Floor, Ceiling, 0, wall);
        // A door leads to the passengers, with a window beside it.
        Wall(-0.34f, 0.34f, CarSection.Floor, 2, 0.01f, door);
        Wall(-0.24f, 0.24f, 1.05f, 1.8f, 0.02f, CarPaint.Saloon);
        Wall(0.5f, halfWidth - 0.16f, 1.05f, 1.8f, 0.01f, CarPaint.Saloon);
        Level(CarSection.Floor, 1, floor);
        Level(Ceiling, -1, ceiling);
        float window = look.Face!.Partition + 0.22f;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Side(side, CarSection.Floor, look.Sill, backWall, Far(CarSection.Floor, look.Sill));
            Side(side, look.Lintel, Ceiling, backWall, Far(look.Lintel, Ceiling));
            Side(side, look.Sill, look.Lintel, backWall, window);
            Side(side, look.Sill, look.Lintel, window + CarSide.CabWindowWidth, Far(look.Sill, look.Lintel));
        }

        float Far(float bottom, float high) => MathF.Min(look.FrontAt(1, bottom), look.FrontAt(1, high)) - 0.03f;

        // It narrows with the front.
        void Level(float height, int facing, Color color)
        {
            const float middle = 0.5f;
            float side = facing * halfWidth, inner = side * middle, corner = look.FrontAt(1, height) - 0.04f, front = look.FrontAt(middle, height) - 0.04f;
            shape.Quad(new(-side, height, backWall), new(-side, height, corner), new(side, height, corner), new(side, height, backWall), color);
            shape.Quad(new(-side, height, corner), new(-inner, height, front), new(inner, height, front), new(side, height, corner), color);
        }
    }

    /// <summary>Below the windscreen, with dials before the driver.</summary>
    void Desk()
    {
        float top = look.Sill - 0.06f, front = look.FrontAt(0.92f, top) - 0.06f, near = MathF.Max(front - 0.6f, driversNeck.Z + 0.35f);
        shape.Box(new(-1.25f, CarSection.Floor, near), new(-0.3f, top - 0.12f, front), desk);
        shape.Box(new(-1.25f, top - 0.12f, near + 0.2f), new(-0.3f, top, front), desk);
        for (float x = -1.12f; x < -0.5f; x += 0.22f)
            shape.Disc(new(x, top - 0.055f, near + 0.19f), -Vector3.UnitZ, 0.045f, dials);
        // The seat's back.
        shape.Box(driversNeck + new Vector3(-0.24f, -0.75f, -0.26f), driversNeck + new Vector3(0.24f, -0.12f, -0.18f), desk);
    }

    /// <summary>Someone with a cap.</summary>
    /// <param name="height">From the neck down to the seat or the floor.</param>
    void Person(Vector3 neck, float height)
    {
        shape.Lathe(neck with { Y = neck.Y - height }, 8, uniform, (0, 0.15f), (height * 0.55f, 0.17f, 0.13f), (height - 0.12f, 0.23f, 0.13f), (height, 0.07f));
        shape.Lathe(neck, 8, skin, (0, 0.055f), (0.06f, 0.08f), (0.18f, 0.088f));
        shape.Lathe(neck with { Y = neck.Y + 0.17f }, 8, uniform, (0, 0.1f), (0.05f, 0.1f), (0.09f, 0.135f), (0.11f, 0.12f), (0.115f, 0));
        shape.Box(neck + new Vector3(-0.08f, 0.165f, 0.06f), neck + new Vector3(0.08f, 0.18f, 0.16f), desk);
    }

    void Wall(float left, float right, float bottom, float top, float inFront, Color color)
    {
        float z = backWall + inFront;
        shape.Quad(new(right, bottom, z), new(right, top, z), new(left, top, z), new(left, bottom, z), color);
    }

    /// <summary>A piece of the lining on one side.</summary>
    void Side(int side, float bottom, float top, float from, float to)
    {
        float low = CarSection.HalfWidthAt(bottom, look.Lean) - 0.07f, high = CarSection.HalfWidthAt(top, look.Lean) - 0.07f;
        if (to > from)
            shape.Quad(new(side * low, bottom, from), new(side * high, top, from), new(side * high, top, to), new(side * low, bottom, to), wall, mirrored: side > 0);
    }
}
