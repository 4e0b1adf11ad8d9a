using Morningline.Zorvel;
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

    /// <summary>On the wall above the windows; and where the line begins, on the roof's edge.</summary>
    const float Letters = 0.75f, LargeLetters = 2.6f;

    /// <summary>How long the way in from the street is, half how deep, and how high.</summary>
    const float Entrance = 12, HalfEntrance = 2.1f, EntranceHeight = 3.9f;

    static readonly Color wall = Color.Rgb(222, 220, 212);
    static readonly Color slab = Color.Rgb(168, 170, 170);
    static readonly Color glass = Color.Rgb(150, 180, 196);
    static readonly Color roof = Color.Rgb(132, 144, 156);
    static readonly Color band = Color.Rgb(206, 56, 44);

    public static void Build(Plot plot, Concourse building)
    {
        bool head = building.Outwards != 0;
        int storeys = head ? Storeys : 1;
        float top = Top + (storeys - 1) * Storey, middle = (building.Left + building.Right) / 2;
        Shape shape = new();
        Draw(shape, building, storeys, top);
        shape.Exposure = Shelter.Roof.Light();
        Hold(shape, building);
        if (head)
        {
            TerminusShape.Build(shape, building);
            Enter(plot, building, middle, building.Outwards * (building.HalfLength + HalfEntrance), building.Outwards > 0 ? 0 : MathF.PI);
        }
        else
        {
            Enter(plot, building, building.Left + HalfEntrance, 0, -MathF.PI / 2);
            Enter(plot, building, building.Right - HalfEntrance, 0, MathF.PI / 2);
        }
        Matrix4x4 place = plot.Section(building.Place).Standing(0, 0);
        plot.Stand(shape.Mesh(), place);
        Write(place, middle);
        Write(Matrix4x4.CreateRotationY(MathF.PI) * place, -middle);

        void Write(in Matrix4x4 front, float middle)
        {
            (float size, float up) = head ? (LargeLetters, LargeLetters) : (Letters, 0);
            plot.Write(building.Name.Japanese + "駅", size, band, front, new(middle, top - (Top - Lintel) / 2 + up, -building.HalfLength - 0.05f));
        }
    }

    /// <summary>The body of the building: bands of windows and walls under a roof, with mullions all round.</summary>
    static void Draw(Shape shape, Concourse building, int storeys, float top)
    {
        Vector3 min = new(building.Left, 0, -building.HalfLength), max = new(building.Right, 0, building.HalfLength);
        shape.Exposure = Shelter.Roof.Light();
        Body(-0.3f, Floor, Floor + 0.5f, slab);
        shape.Exposure = Exposure.Open;
        Body(0, Floor + 0.5f, Sill, wall);
        for (int storey = 0; storey < storeys; storey++)
        {
            float up = storey * Storey;
            shape.Exposure = new(1, 1.1f);
            Body(-0.15f, Sill + up, Lintel + up, glass);
            shape.Exposure = Exposure.Open;
            Body(0, Lintel + up, Top + up, wall);
        }
        Body(0.25f, top, top + 0.25f, roof);
        for (float x = min.X + Pane / 2; x < max.X - Mullion; x += Pane)
            shape.Box(new(x - Mullion, Sill, min.Z), new(x + Mullion, top, max.Z), wall);
        for (float z = min.Z + Pane / 2; z < max.Z - Mullion; z += Pane)
            shape.Box(new(min.X, Sill, z - Mullion), new(max.X, top, z + Mullion), wall);

        void Body(float more, float low, float high, Color color) =>
            shape.Box(new(min.X - more, low, min.Z - more), new(max.X + more, high, max.Z + more), color);
    }

    /// <summary>The columns below it, near its ends. Where the line begins, people walk where its outer ones would stand.</summary>
    static void Hold(Shape shape, Concourse building)
    {
        float end = building.HalfLength - 1;
        foreach (float x in building.Columns)
            foreach (float z in building.Outwards == 0 ? (ReadOnlySpan<float>)[-end, end] : [0, building.Outwards * end])
                shape.Box(new(x - Column, 0, z - Column), new(x + Column, Floor, z + Column), slab);
    }

    /// <summary>Leads down to the street: on one side, if no track is in the way, or before the building where the line begins.</summary>
    static void Enter(Plot plot, Concourse building, float right, float ahead, float facing)
    {
        ZLocInfo place = building.Place;
        place.pos = place.Beside(right) + ahead * new ZPoint(Math.Sin(place.ang.y), 0, Math.Cos(place.ang.y));
        if (!plot.Survey.Tracks.IsFree(place.pos, Concourse.FromTracks))
            return;
        // Who enters looks against the direction in which the front faces.
        double heading = place.ang.y + facing - Math.PI / 2;
        Lot lot = Lot.Level(plot, place.pos, new((float)Math.Sin(heading), 0, (float)Math.Cos(heading)), Entrance, 2 * HalfEntrance);
        float floor = (float)(place.pos.y - plot.ToWorld(lot.Middle).y);
        StationEntrance.Build(plot, lot, building.Name, EntranceHeight, building.Outwards == 0 ? floor + Floor : EntranceHeight);
    }
}
