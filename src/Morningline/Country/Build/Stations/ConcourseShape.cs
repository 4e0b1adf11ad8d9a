using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the building over the tracks of a station, with a band of windows that is lit at night.</summary>
static class ConcourseShape
{
    // Above the platforms' floor.
    const float Underside = Stairs.HeightToBuilding, Sill = Underside + 1.5f, Lintel = Sill + 1.9f, FirstStoreyTop = Lintel + 0.9f;

    const float StoreyHeight = FirstStoreyTop - Sill;
    const int TerminusStoreys = 7;
    const float MullionSpacing = 3, HalfMullion = 0.12f;
    const float HalfColumn = 0.22f;
    const float WallLetterSize = 0.75f, RoofLetterSize = 2.6f;
    const float EntranceWidth = 12, EntranceHeight = 3.9f;

    static readonly Color wall = Color.Rgb(222, 220, 212);
    static readonly Color slab = Color.Rgb(168, 170, 170);
    static readonly Color glass = Color.Rgb(150, 180, 196);
    static readonly Color roof = Color.Rgb(132, 144, 156);
    static readonly Color letters = Color.Rgb(206, 56, 44);

    public static void Build(Plot plot, Concourse building)
    {
        bool isTerminus = building.Outwards != 0;
        int storeys = isTerminus ? TerminusStoreys : 1;
        float top = FirstStoreyTop + (storeys - 1) * StoreyHeight, middle = (building.Left + building.Right) / 2;
        Shape shape = new();
        DrawStoreys(shape, building, storeys, top);
        shape.Exposure = Shelter.Roof.Light();
        DrawColumns(shape, building);
        if (isTerminus)
            TerminusShape.Build(shape, building);
        foreach (ZLocInfo wayIn in building.WaysIn)
            BuildEntrance(plot, building, wayIn);
        Matrix4x4 place = plot.Section(building.Place).Standing(0, 0);
        plot.Stand(shape.Mesh(), place);
        WriteName(place, middle);
        WriteName(Matrix4x4.CreateRotationY(MathF.PI) * place, -middle);

        void WriteName(in Matrix4x4 front, float middle)
        {
            (float size, float up) = isTerminus ? (RoofLetterSize, RoofLetterSize) : (WallLetterSize, 0);
            plot.Write(building.Name.Japanese + "駅", size, letters, front, new(middle, top - (FirstStoreyTop - Lintel) / 2 + up, -building.HalfLength - 0.05f));
        }
    }

    /// <summary>Bands of windows and walls under a roof, with mullions all round.</summary>
    static void DrawStoreys(Shape shape, Concourse building, int storeys, float top)
    {
        Vector3 min = new(building.Left, 0, -building.HalfLength), max = new(building.Right, 0, building.HalfLength);
        shape.Exposure = Shelter.Roof.Light();
        Layer(-0.3f, Underside, Underside + 0.5f, slab);
        shape.Exposure = Exposure.Open;
        Layer(0, Underside + 0.5f, Sill, wall);
        for (int storey = 0; storey < storeys; storey++)
        {
            float up = storey * StoreyHeight;
            shape.Exposure = new(1, 1.1f);
            Layer(-0.15f, Sill + up, Lintel + up, glass);
            shape.Exposure = Exposure.Open;
            Layer(0, Lintel + up, FirstStoreyTop + up, wall);
        }
        Layer(0.25f, top, top + 0.25f, roof);
        for (float x = min.X + MullionSpacing / 2; x < max.X - HalfMullion; x += MullionSpacing)
            shape.Box(new(x - HalfMullion, Sill, min.Z), new(x + HalfMullion, top, max.Z), wall);
        for (float z = min.Z + MullionSpacing / 2; z < max.Z - HalfMullion; z += MullionSpacing)
            shape.Box(new(min.X, Sill, z - HalfMullion), new(max.X, top, z + HalfMullion), wall);

        void Layer(float overhang, float low, float high, Color color) =>
            shape.Box(new(min.X - overhang, low, min.Z - overhang), new(max.X + overhang, high, max.Z + overhang), color);
    }

    /// <summary>Below both ends of the building. Where the line begins, people walk where the outer ones would stand.</summary>
    static void DrawColumns(Shape shape, Concourse building)
    {
        float end = building.HalfLength - 1;
        foreach (float x in building.Columns)
            foreach (float z in building.Outwards == 0 ? (ReadOnlySpan<float>)[-end, end] : [0, building.Outwards * end])
                shape.Box(new(x - HalfColumn, 0, z - HalfColumn), new(x + HalfColumn, Underside, z + HalfColumn), slab);
    }

    /// <summary>Leads down to the street.</summary>
    static void BuildEntrance(Plot plot, Concourse building, in ZLocInfo wayIn)
    {
        (double sin, double cos) = Math.SinCos(wayIn.ang.y);
        Lot lot = Lot.Level(plot, wayIn.pos, new((float)-cos, 0, (float)sin), EntranceWidth, 2 * Concourse.HalfEntranceDepth);
        float floor = (float)(wayIn.pos.y - plot.ToWorld(lot.Middle).y);
        StationEntrance.Build(plot, lot, building.Name, EntranceHeight, building.Outwards == 0 ? floor + Underside : EntranceHeight);
    }
}
