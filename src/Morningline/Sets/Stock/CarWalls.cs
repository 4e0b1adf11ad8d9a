using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds the sides of a car, row by row from the bottom up. No face lies over another, so that nothing flickers in the distance.</summary>
sealed class CarWalls
{
    public const float Thickness = 0.07f;

    static readonly Color lining = CarPaint.InSaloon(222, 214, 196);

    readonly Shape shape;
    readonly CarLook look;
    readonly Detail detail;
    readonly Opening[] openings;
    readonly float[] heights;

    CarWalls(Shape shape, CarLook look, Detail detail)
    {
        (this.shape, this.look, this.detail) = (shape, look, detail);
        openings = CarSide.Openings(look);
        if (detail == Detail.Outline)
            openings = [new(OpeningKind.Window, openings[0].From, openings[^1].To, look.Sill, look.Lintel)];
        IEnumerable<float> edges = openings.SelectMany(opening => (float[])[opening.Bottom, opening.Top]);
        if (detail == Detail.Flat)
            edges = [.. edges, look.Sill, look.Lintel];
        heights = [.. edges.Concat(look.EdgeHeights()).Distinct().Order()];
    }

    public static void Build(Shape shape, CarLook look, Detail detail)
    {
        CarWalls walls = new(shape, look, detail);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (int i = 0; i + 1 < walls.heights.Length; i++)
                walls.Row(side, walls.heights[i], walls.heights[i + 1]);
            if (detail == Detail.Full)
                walls.Inside(side);
        }
    }

    void Row(int side, float bottom, float top)
    {
        Color paint = look.LiveryAt((bottom + top) / 2);
        (float from, float end) = bottom < 0 ? (-CarSide.WellHalfLength, CarSide.WellHalfLength) : (-look.Rear, look.Front);
        foreach (Opening opening in openings)
        {
            if (opening.Top <= bottom || opening.Bottom >= top)
                continue;
            Sheet(side, bottom, top, from, opening.From, paint);
            Fill(side, bottom, top, opening, paint);
            from = opening.To;
        }
        Sheet(side, bottom, top, from, end, paint);
    }

    /// <summary>What one sees in an opening without looking in.</summary>
    void Fill(int side, float bottom, float top, in Opening opening, Color paint)
    {
        const float doorFrame = 0.2f;
        if (opening.Kind == OpeningKind.Dark || opening.Kind == OpeningKind.Cab && detail != Detail.Full)
        {
            Sheet(side, bottom, top, opening.From, opening.To, CarPaint.Glass);
            return;
        }
        if (detail == Detail.Full)
            return;
        float frame = opening.Kind == OpeningKind.Door ? doorFrame : 0;
        Color door = (look.DoorColor ?? paint).Shaded(0.12f);
        if (frame > 0 && (bottom < look.Sill || top > look.Lintel))
        {
            Sheet(side, bottom, top, opening.From, opening.To, door);
            return;
        }
        Sheet(side, bottom, top, opening.From, opening.From + frame, door);
        shape.Exposure = CarPaint.Inside;
        Sheet(side, bottom, top, opening.From + frame, opening.To - frame, detail == Detail.Flat ? CarPaint.Saloon : Color.Lerp(CarPaint.Saloon, CarPaint.InSaloon(paint), 0.3f));
        shape.Exposure = CarPaint.Outside;
        Sheet(side, bottom, top, opening.To - frame, opening.To, door);
    }

    /// <summary>The lining of the saloon, and the thickness of the wall around its openings.</summary>
    void Inside(int side)
    {
        Opening[] open = [.. openings.Where(opening => opening.Kind is OpeningKind.Window or OpeningKind.Door)];
        float[] rows = [CarSection.Floor, .. open.SelectMany(opening => (float[])[opening.Bottom, opening.Top]).Append(CarSection.Waist).Where(height => height > CarSection.Floor).Distinct().Order(), CarSection.Eaves];
        shape.Exposure = CarPaint.Inside;
        for (int i = 0; i + 1 < rows.Length; i++)
        {
            float from = -look.Rear + 0.05f;
            foreach (Opening opening in open)
            {
                if (opening.Top <= rows[i] || opening.Bottom >= rows[i + 1])
                    continue;
                Sheet(side, rows[i], rows[i + 1], from, opening.From, lining, Thickness);
                from = opening.To;
            }
            Sheet(side, rows[i], rows[i + 1], from, look.SaloonEnd, lining, Thickness);
        }
        shape.Exposure = CarPaint.Outside;
        foreach (Opening opening in openings)
            if (opening.Kind != OpeningKind.Dark)
                Frame(side, opening, opening.Kind == OpeningKind.Door ? (look.DoorColor ?? look.LiveryAt(CarSection.Waist)).Shaded(0.4f) : look.FrameColor);
    }

    void Frame(int side, in Opening opening, Color color)
    {
        (float from, float to, float bottom, float top) = (opening.From, opening.To, opening.Bottom, opening.Top);
        Edge(from, bottom, from, top);
        Edge(from, top, to, top);
        Edge(to, top, to, bottom);
        Edge(to, bottom, from, bottom);

        void Edge(float z0, float y0, float z1, float y1)
        {
            Vector3 a = At(side, y0, z0, 0), b = At(side, y1, z1, 0), c = At(side, y1, z1, Thickness), d = At(side, y0, z0, Thickness);
            shape.Quad(a, b, c, d, color, mirrored: side < 0);
        }
    }

    /// <summary>A piece of the wall's outside, or of its inside so far within. It ends where the car does.</summary>
    void Sheet(int side, float bottom, float top, float from, float to, Color color, float within = 0)
    {
        if (to <= from)
            return;
        Vector3 a = At(side, bottom, from, within), b = At(side, top, from, within), c = At(side, top, to, within), d = At(side, bottom, to, within);
        shape.Quad(a, b, c, d, color, mirrored: side > 0 == within > 0);
    }

    Vector3 At(int side, float height, float along, float within) =>
        new(side * (CarSection.HalfWidthAt(height, look.Lean) - within), height, MathF.Min(along, look.FrontAt(1, height)));
}
