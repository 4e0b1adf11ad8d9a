using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the stairs of a platform: up to the ceiling of a hall or to the building over the tracks, or down through a viaduct.</summary>
static class Stairs
{
    public const float HeightToBuilding = 5.6f;

    const float LeastRoomBeside = 1.5f;
    const float HalfWidthOnIsland = 1.1f, HalfWidthAtSide = 0.75f;

    /// <summary>Behind the stairs of a side platform stand the columns of the building above.</summary>
    const float FromBack = HalfWidthAtSide + 0.75f;

    const int Steps = 14;
    const float TreadDepth = 0.5f, SlabThickness = 0.4f;
    const float ParapetHeight = 1, HalfParapetWidth = 0.08f;

    static readonly Color step = Color.Rgb(176, 176, 172);
    static readonly Color edge = Color.Rgb(240, 200, 60);
    static readonly Color wall = Color.Rgb(212, 214, 212);
    static readonly Color dark = Color.Rgb(70, 72, 76);

    static readonly PlatformProp upInHall = new(shape => DrawUp(shape, HalfWidthOnIsland, PlatformHall.CeilingAboveFloor));
    static readonly PlatformProp upInHallAtSide = new(shape => DrawUp(shape, HalfWidthAtSide, PlatformHall.CeilingAboveFloor));
    static readonly PlatformProp upToBuilding = new(shape => DrawUp(shape, HalfWidthOnIsland, HeightToBuilding));
    static readonly PlatformProp upToBuildingAtSide = new(shape => DrawUp(shape, HalfWidthAtSide, HeightToBuilding));
    static readonly PlatformProp down = new(shape => DrawDown(shape, HalfWidthOnIsland));
    static readonly PlatformProp downAtSide = new(shape => DrawDown(shape, HalfWidthAtSide));

    /// <summary>Two flights that begin on both sides of the middle and lead towards it, or away from it if they go down.</summary>
    public static void Build(Plot plot, in PlatformStretch stretch, bool toBuilding)
    {
        bool island = stretch.Platform.Island;
        if (Math.Abs(stretch.StretchesFromStairs) != 2 || RoomBeside(stretch) < LeastRoomBeside)
            return;
        PlatformProp? flight = (stretch.Shelter, stretch.Structure) switch
        {
            (Shelter.Hall, _) => island ? upInHall : upInHallAtSide,
            (_, Structure.Bridge) => island ? down : downAtSide,
            _ when toBuilding => island ? upToBuilding : upToBuildingAtSide,
            _ => null,
        };
        const float halfLength = Steps * TreadDepth / 2;
        Matrix4x4 place = stretch.Standing(island ? new(0.5f) : new(1, -FromBack), stretch.StretchesFromStairs > 0 ? MathF.PI : 0);
        // Where a mast stands in the way, the other flight has to do.
        if (!PlatformStretch.HasMast(plot, Vector3.Transform(new(0, 0, halfLength), place), halfLength))
            flight?.StandAt(plot, stretch, place, near: false);
    }

    /// <summary>How wide the way is between the edge of a platform and its stairs.</summary>
    public static float RoomBeside(in PlatformStretch stretch) => stretch.Platform.Island ? stretch.Width / 2 - HalfWidthOnIsland : stretch.Width - FromBack - HalfWidthAtSide;

    static void DrawUp(Shape shape, float halfWidth, float height)
    {
        for (int i = 0; i < Steps; i++)
        {
            (float low, float high, float z) = (height * i / Steps, height * (i + 1) / Steps, i * TreadDepth);
            shape.Quad(new(-halfWidth, low, z), new(-halfWidth, high, z), new(halfWidth, high, z), new(halfWidth, low, z), i == 0 ? edge : step);
            shape.Quad(new(-halfWidth, high, z), new(-halfWidth, high, z + TreadDepth), new(halfWidth, high, z + TreadDepth), new(halfWidth, high, z), step);
        }
        Vector3 rail = new(0, ParapetHeight, 0), under = new(0, -SlabThickness, 0), wide = new(HalfParapetWidth, 0, 0);
        foreach (float x in (ReadOnlySpan<float>)[-halfWidth, halfWidth])
        {
            Vector3 foot = new(x, 0, 0), top = new(x, height, Steps * TreadDepth);
            shape.Quad(top + under - wide, top + rail - wide, foot + rail - wide, foot + under - wide, wall);
            shape.Quad(foot + under + wide, foot + rail + wide, top + rail + wide, top + under + wide, wall);
            shape.Quad(foot + rail - wide, top + rail - wide, top + rail + wide, foot + rail + wide, dark);
        }
        Vector3 right = new(halfWidth, height, Steps * TreadDepth), left = right with { X = -halfWidth };
        shape.Quad(left + under, new Vector3(-halfWidth, 0, 0) + under, new Vector3(halfWidth, 0, 0) + under, right + under, wall);
    }

    static void DrawDown(Shape shape, float halfWidth)
    {
        const float length = 5;
        shape.Quad(new(-halfWidth, 0.01f, 0), new(-halfWidth, 0.01f, length), new(halfWidth, 0.01f, length), new(halfWidth, 0.01f, 0), dark);
        shape.Box(new(-halfWidth - HalfParapetWidth, 0, 0), new(-halfWidth + HalfParapetWidth, ParapetHeight, length), wall).Box(new(halfWidth - HalfParapetWidth, 0, 0), new(halfWidth + HalfParapetWidth, ParapetHeight, length), wall);
        shape.Box(new(-halfWidth, 0, length - HalfParapetWidth), new(halfWidth, ParapetHeight, length + HalfParapetWidth), wall);
    }
}
