using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds a car body from its look, with simpler ones that stand in for it farther away.</summary>
static class CarBody
{
    /// <summary>In metres.</summary>
    public const float LookingIn = 60;
    const float TellingWindows = 220;

    /// <summary>What one sees of the saloon from farther away.</summary>
    public static readonly Mesh Nothing = new Shape().Mesh();

    public static Mesh Build(CarLook look) =>
        Build(look, Detail.Full).WithLowerDetail(LookingIn, Build(look, Detail.Flat).WithLowerDetail(TellingWindows, Build(look, Detail.Outline)));

    static Mesh Build(CarLook look, Detail detail)
    {
        Shape shape = new() { Exposure = CarPaint.Outside };
        CarWalls.Build(shape, look, detail);
        CarEnds.Build(shape, look, detail);
        CarTrim.Build(shape, look, detail);
        if (detail == Detail.Full)
            Saloon.Build(shape, look);
        return shape.Mesh();
    }
}
