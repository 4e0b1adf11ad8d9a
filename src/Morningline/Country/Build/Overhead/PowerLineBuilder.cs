using Morningline.Data;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up the pylons of the high-voltage lines, and hangs their wires.</summary>
sealed class PowerLineBuilder : IBuilder
{
    const double Spacing = 260;

    /// <summary>No pylon stands so near a track.</summary>
    const double Room = 16;

    /// <summary>How far the wires sag between two pylons, and in how many parts one sees that.</summary>
    const float Sag = 7;
    const int Parts = 10;

    const float Height = 41, HalfMast = 0.62f, HalfTop = 0.3f;

    /// <summary>How long the insulators are that hang from the arms.</summary>
    const float Insulator = 1.9f;

    /// <summary>How high the arms are, and how far they reach.</summary>
    static readonly (float Height, float Reach)[] arms = [(27, 4.6f), (32.5f, 5.6f), (38, 4.6f)];

    static readonly Color steel = Color.Rgb(168, 176, 180);
    static readonly Color porcelain = Color.Rgb(196, 198, 196);
    static readonly Color wire = Color.Rgb(92, 98, 104);

    static readonly Mesh pylon = Pylon();

    /// <summary>The feet of each line's pylons, from one end to the other.</summary>
    readonly ZPoint[][] lines = [.. PowerLines.Courses.Select(Feet)];

    public void Build(Plot plot)
    {
        foreach (ZPoint[] feet in lines)
            for (int i = 0; i < feet.Length; i++)
                if (PlotKey.Of(feet[i]) == plot.Key && Stands(plot.Survey, feet[i]))
                    Build(plot, feet, i);
    }

    static void Build(Plot plot, ZPoint[] feet, int i)
    {
        Matrix4x4 from = Place(plot, feet, i);
        plot.Stand(pylon, from);
        int next = Array.FindIndex(feet, i + 1, foot => Stands(plot.Survey, foot));
        if (next < 0)
            return;
        Matrix4x4 to = Place(plot, feet, next);
        foreach ((float height, float reach) in arms)
            foreach (float side in (ReadOnlySpan<float>)[-reach, reach])
                Hang(plot.WireLines, Vector3.Transform(new(side, height - Insulator, 0), from), Vector3.Transform(new(side, height - Insulator, 0), to));
        Hang(plot.WireLines, Vector3.Transform(new(0, Height, 0), from), Vector3.Transform(new(0, Height, 0), to));
    }

    static void Hang(LineShape lines, Vector3 from, Vector3 to)
    {
        for (int i = 0; i < Parts; i++)
            lines.Line(At(i / (float)Parts), At((i + 1) / (float)Parts), wire);

        Vector3 At(float part) => Vector3.Lerp(from, to, part) - new Vector3(0, 4 * Sag * part * (1 - part), 0);
    }

    /// <summary>In towns a line has its pylons where one can't see them from a train.</summary>
    static bool Stands(Survey survey, in ZPoint foot) =>
        survey.Cover.Of(foot) is Cover.Field or Cover.Wood && Lot.Fits(survey, foot, Room);

    /// <summary>A pylon's arms point to both sides of the line.</summary>
    static Matrix4x4 Place(Plot plot, ZPoint[] feet, int i)
    {
        Vector3 along = (feet[Math.Min(i + 1, feet.Length - 1)] - feet[Math.Max(i - 1, 0)]).ToVect(false);
        return Matrix4x4.CreateRotationY(MathF.Atan2(along.X, along.Z)) * Matrix4x4.CreateTranslation(plot.OnGround(plot.ToLocal(feet[i])));
    }

    static ZPoint[] Feet((int East, int North)[] course)
    {
        List<ZPoint> feet = [];
        for (int turn = 1; turn < course.Length; turn++)
        {
            ZPoint from = new(course[turn - 1].East, 0, course[turn - 1].North), way = new ZPoint(course[turn].East, 0, course[turn].North) - from;
            int spans = (int)Math.Round(Math.Sqrt(way.x * way.x + way.z * way.z) / Spacing);
            for (int i = turn == 1 ? 0 : 1; i <= spans; i++)
                feet.Add(BesideField(from + (double)i / spans * way));
        }
        return [.. feet];
    }

    /// <summary>The nearest place where neither a road runs nor a farm stands: the corner of a block.</summary>
    static ZPoint BesideField(in ZPoint place)
    {
        const double corner = 8;
        return StreetGrid.Place(Street.Before(false, place.x).Middle + corner, Street.Before(true, place.z).Middle + corner);
    }

    /// <summary>One tube of steel, as they stand where a lattice would spoil the view.</summary>
    static Mesh Pylon()
    {
        Shape shape = new Shape().Lathe(default, 6, steel, (-3, HalfMast * 1.1f), (Height, HalfTop), (Height, 0));
        foreach ((float height, float reach) in arms)
        {
            shape.Beam(new(-reach, height, 0), new(reach, height, 0), 0.2f, 0.16f, steel);
            foreach (float side in (ReadOnlySpan<float>)[-reach, reach])
                shape.Rod(new(side, height - Insulator, 0), new(side, height, 0), 0.14f, porcelain, 4);
        }
        return shape.Mesh();
    }
}
