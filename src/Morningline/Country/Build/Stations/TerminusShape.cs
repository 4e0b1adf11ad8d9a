using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws what joins the platforms where the line begins: a floor behind the ends of the tracks, with ticket gates and a glass front.</summary>
static class TerminusShape
{
    /// <summary>From the middle of the building.</summary>
    const float TracksEnd = 4.8f;

    const float StreetHeight = -8;
    const float WindowTop = 3.4f, GatesFromFront = 6, GateSpacing = 1, HalfGateRow = 9;

    static readonly Color floor = Color.Rgb(198, 194, 186);
    static readonly Color wall = Color.Rgb(222, 220, 212);
    static readonly Color glass = Color.Rgb(170, 196, 206);
    static readonly Color gate = Color.Rgb(76, 84, 92);
    static readonly Color green = Color.Rgb(80, 200, 130);

    public static void Build(Shape shape, Concourse building)
    {
        Box(building.Left, StreetHeight, TracksEnd, building.Right, 0, building.HalfLength, floor);
        Box(building.Left, 0, building.HalfLength - 0.4f, building.Right, Stairs.HeightToBuilding, building.HalfLength, wall);
        float middle = (building.Left + building.Right) / 2;
        shape.Exposure = new(0.8f, 1.4f);
        for (float x = building.Left + 1; x < building.Right - 3; x += 4)
            Box(x, 0.1f, building.HalfLength - 0.5f, x + 3.4f, WindowTop, building.HalfLength + 0.1f, glass);
        shape.Exposure = Shelter.Roof.Light();
        for (float x = middle - HalfGateRow; x <= middle + HalfGateRow; x += GateSpacing)
        {
            Box(x - 0.12f, 0, building.HalfLength - GatesFromFront - 0.8f, x + 0.12f, 1, building.HalfLength - GatesFromFront + 0.8f, gate);
            Box(x - 0.08f, 1, building.HalfLength - GatesFromFront - 0.7f, x + 0.08f, 1.02f, building.HalfLength - GatesFromFront - 0.3f, green);
        }

        // Distances along the tracks count outwards.
        void Box(float left, float low, float near, float right, float high, float far, Color color) =>
            shape.Box(new(left, low, building.Outwards * near), new(right, high, building.Outwards * far), color);
    }
}
