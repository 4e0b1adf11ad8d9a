using Morningline.Data;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Puts up the pylons of the high-voltage lines, and hangs their wires.</summary>
sealed class PowerLineBuilder : IBuilder
{
    const double PylonSpacing = 260, TrackClearance = 16;
    const float PylonHeight = 41, FootRadius = 0.62f, TopRadius = 0.3f, InsulatorLength = 1.9f;

    const float Sag = 7;
    const int SagParts = 10;

    static readonly (float Height, float Reach)[] arms = [(27, 4.6f), (32.5f, 5.6f), (38, 4.6f)];

    static readonly Color steel = Color.Rgb(168, 176, 180);
    static readonly Color porcelain = Color.Rgb(196, 198, 196);
    static readonly Color wire = Color.Rgb(92, 98, 104);

    static readonly Mesh pylon = DrawPylon();

    /// <summary>The feet of each line's pylons, from one end to the other.</summary>
    readonly ZPoint[][] lines = [.. PowerLines.Courses.Select(PylonFeet)];

    public void Build(Plot plot)
    {
        foreach (ZPoint[] feet in lines)
            for (int i = 0; i < feet.Length; i++)
                if (PlotKey.Of(feet[i]) == plot.Key && HasPylon(plot.Survey, feet[i]))
                    Build(plot, feet, i);
    }

    static void Build(Plot plot, ZPoint[] feet, int i)
    {
        Matrix4x4 from = PylonPlace(plot, feet, i);
        plot.Stand(pylon, from);
        int next = Array.FindIndex(feet, i + 1, foot => HasPylon(plot.Survey, foot));
        if (next < 0)
            return;
        Matrix4x4 to = PylonPlace(plot, feet, next);
        foreach ((float height, float reach) in arms)
            foreach (float side in (ReadOnlySpan<float>)[-reach, reach])
                HangWire(plot.WireLines, Vector3.Transform(new(side, height - InsulatorLength, 0), from), Vector3.Transform(new(side, height - InsulatorLength, 0), to));
        HangWire(plot.WireLines, Vector3.Transform(new(0, PylonHeight, 0), from), Vector3.Transform(new(0, PylonHeight, 0), to));
    }

    static void HangWire(LineShape lines, Vector3 from, Vector3 to)
    {
        for (int i = 0; i < SagParts; i++)
            lines.Line(At(i / (float)SagParts), At((i + 1) / (float)SagParts), wire);

        Vector3 At(float part) => Vector3.Lerp(from, to, part) - new Vector3(0, 4 * Sag * part * (1 - part), 0);
    }

    /// <summary>In towns a line has its pylons where one can't see them from a train.</summary>
    static bool HasPylon(Survey survey, in ZPoint foot) =>
        survey.Cover.Of(foot) is Cover.Field or Cover.Wood && Lot.Fits(survey, foot, TrackClearance);

    /// <summary>A pylon's arms point to both sides of the line.</summary>
    static Matrix4x4 PylonPlace(Plot plot, ZPoint[] feet, int i)
    {
        Vector3 along = (feet[Math.Min(i + 1, feet.Length - 1)] - feet[Math.Max(i - 1, 0)]).ToVect(false);
        return Matrix4x4.CreateRotationY(MathF.Atan2(along.X, along.Z)) * Matrix4x4.CreateTranslation(plot.OnGround(plot.ToLocal(feet[i])));
    }

    static ZPoint[] PylonFeet((int East, int North)[] course)
    {
        List<ZPoint> feet = [];
        for (int turn = 1; turn < course.Length; turn++)
        {
            ZPoint from = new(course[turn - 1].East, 0, course[turn - 1].North), way = new ZPoint(course[turn].East, 0, course[turn].North) - from;
            int spans = (int)Math.Round(Math.Sqrt(way.x * way.x + way.z * way.z) / PylonSpacing);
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
    static Mesh DrawPylon()
    {
        Shape shape = new Shape().Lathe(default, 6, steel, (-3, FootRadius * 1.1f), (PylonHeight, TopRadius), (PylonHeight, 0));
        foreach ((float height, float reach) in arms)
        {
            shape.Beam(new(-reach, height, 0), new(reach, height, 0), 0.2f, 0.16f, steel);
            foreach (float side in (ReadOnlySpan<float>)[-reach, reach])
                shape.Rod(new(side, height - InsulatorLength, 0), new(side, height, 0), 0.14f, porcelain, 4);
        }
        return shape.Mesh();
    }
}
