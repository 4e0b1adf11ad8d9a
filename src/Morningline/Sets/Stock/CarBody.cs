using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds a car body from its look, with simpler ones that stand in for it farther away.</summary>
static class CarBody
{
    public const float SaloonVisibleMetres = 60;
    const float WindowsVisibleMetres = 220;

    public static readonly Mesh Nothing = new Shape().Mesh();

    public static Mesh Build(CarLook look) =>
        Build(look, Detail.Full).WithLowerDetail(SaloonVisibleMetres, Build(look, Detail.Flat).WithLowerDetail(WindowsVisibleMetres, Build(look, Detail.Outline)));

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
