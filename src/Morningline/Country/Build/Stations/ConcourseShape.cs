using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the building over the tracks of a station, with a band of windows that is lit at night.</summary>
static class ConcourseShape
{
    // Heights above the platforms' floor, from the underside to the roof.
    const float Floor = Stairs.ToBuilding, Sill = Floor + 1.5f, Lintel = Sill + 1.9f, Top = Lintel + 0.9f, Storey = Top - Sill;

    /// <summary>Of a building where the line begins.</summary>
    const int Storeys = 7;

    const float Pane = 3, Mullion = 0.12f;
    const float Column = 0.22f;

    static readonly Color wall = Color.Rgb(222, 220, 212);
    static readonly Color slab = Color.Rgb(168, 170, 170);
    static readonly Color glass = Color.Rgb(150, 180, 196);
    static readonly Color roof = Color.Rgb(132, 144, 156);
    static readonly Color band = Color.Rgb(206, 56, 44);

    public static void Build(Plot plot, Concourse building)
    {
        Shape shape = new();
        Vector3 min = new(building.Left, 0, -building.Half), max = new(building.Right, 0, building.Half);
        shape.Exposure = Shelter.Roof.Light();
        Body(-0.3f, Floor, Floor + 0.5f, slab);
        shape.Exposure = Exposure.Open;
        Body(0, Floor + 0.5f, Sill, wall);
        int storeys = building.Outwards == 0 ? 1 : Storeys;
        for (int storey = 0; storey < storeys; storey++)
        {
            float up = storey * Storey;
            shape.Exposure = new(1, 1.1f);
            Body(-0.15f, Sill + up, Lintel + up, glass);
            shape.Exposure = Exposure.Open;
            Body(0, Lintel + up, Top + up, wall);
        }
        float top = Top + (storeys - 1) * Storey;
        Body(0.25f, top, top + 0.25f, roof);
        for (float x = building.Left + Pane / 2; x < building.Right - Mullion; x += Pane)
            shape.Box(new(x - Mullion, Sill, min.Z), new(x + Mullion, top, max.Z), wall);
        for (float z = Pane / 2 - building.Half; z < building.Half - Mullion; z += Pane)
            shape.Box(new(building.Left, Sill, z - Mullion), new(building.Right, top, z + Mullion), wall);
        shape.Exposure = Shelter.Roof.Light();
        foreach (float x in building.Columns)
            foreach (float z in building.Outwards == 0 ? (ReadOnlySpan<float>)[min.Z + 1, max.Z - 1] : [0, building.Outwards * (building.Half - 1)])
                shape.Box(new(x - Column, 0, z - Column), new(x + Column, Floor, z + Column), slab);
        if (building.Outwards != 0)
            TerminusShape.Build(shape, building);
        Matrix4x4 place = plot.Section(building.Place).Standing(0, 0);
        plot.Stand(shape.Mesh(), place);
        Write(place, (building.Left + building.Right) / 2);
        Write(Matrix4x4.CreateRotationY(MathF.PI) * place, -(building.Left + building.Right) / 2);

        void Body(float more, float low, float high, Color color) =>
            shape.Box(new(min.X - more, low, min.Z - more), new(max.X + more, high, max.Z + more), color);

        void Write(in Matrix4x4 front, float middle) =>
            plot.Write(building.Name.Japanese + "駅", 0.75f, band, front, new(middle, Lintel + 0.45f, -building.Half - 0.05f));
    }
}
