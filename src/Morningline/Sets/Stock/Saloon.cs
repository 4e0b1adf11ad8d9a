using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Furnishes the inside of a car as far as one sees it through the windows.</summary>
sealed class Saloon
{
    const float Ceiling = 2.14f;

    static readonly Color floor = CarPaint.InSaloon(150, 146, 138);
    static readonly Color ceiling = CarPaint.InSaloon(232, 228, 216);
    static readonly Color steel = CarPaint.InSaloon(214, 218, 222);
    static readonly Color cloth = CarPaint.InSaloon(240, 238, 230);

    readonly Shape shape;
    readonly CarLook look;
    readonly Color seat;
    readonly float from;
    readonly float to;

    Saloon(Shape shape, CarLook look)
    {
        (this.shape, this.look) = (shape, look);
        seat = CarPaint.InSaloon(look.SeatColor);
        (from, to) = (-look.Rear + 0.05f, look.SaloonEnd);
    }

    public static void Build(Shape shape, CarLook look)
    {
        Saloon saloon = new(shape, look);
        shape.Exposure = CarPaint.Inside;
        saloon.Room();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            if (look.SeatsInRows)
                saloon.Rows(side);
            else
                saloon.Benches(side);
        }
        shape.Exposure = CarPaint.Outside;
    }

    void Room()
    {
        float halfWidth = CarSection.HalfWidthAt(Ceiling, look.Lean) - 0.02f;
        Flat(-CarSection.HalfWidth + CarWalls.Thickness, CarSection.HalfWidth - CarWalls.Thickness, from, to, CarSection.Floor, floor);
        Flat(-halfWidth, halfWidth, from, to, Ceiling, ceiling, down: true);
        End(from, 1);
        End(to, -1);
        shape.Exposure = new(0, Exposure.Brightest);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Flat(side * 0.5f - 0.08f, side * 0.5f + 0.08f, from + 0.4f, to - 0.4f, Ceiling - 0.02f, Color.White, down: true);
        shape.Exposure = CarPaint.Inside;

        void End(float z, int facing)
        {
            Vector3 a = new(-halfWidth, CarSection.Floor, z), b = a with { Y = Ceiling }, c = b with { X = halfWidth }, d = a with { X = halfWidth };
            shape.Quad(a, b, c, d, ceiling, mirrored: facing > 0);
        }
    }

    /// <summary>Long seats along the walls between the doors, with poles at their ends and straps above them.</summary>
    void Benches(int side)
    {
        const float deep = 0.86f, wall = 1.3f, back = 0.96f;
        foreach ((float begin, float end) in SeatPlan.Benches(look))
        {
            Upright(side, deep, begin, end, CarSection.Floor + 0.12f, SeatPlan.CushionHeight, seat);
            Flat(side, deep, wall - 0.1f, begin, end, SeatPlan.CushionHeight, seat);
            Upright(side, wall - 0.1f, begin, end, SeatPlan.CushionHeight, back, seat);
            Flat(side, wall - 0.1f, wall, begin, end, back, seat);
            Pole(side * deep, begin);
            Pole(side * deep, end);
            for (float strap = begin + 0.3f; strap < end - 0.1f; strap += 0.42f)
                Hanging(side * 0.72f, strap, 0.045f, 1.62f, 1.84f, cloth);
        }
        Hanging(side * 0.72f, (from + to) / 2, (to - from) / 2 - 0.4f, 1.9f, 1.93f, steel);
    }

    /// <summary>Seats in rows that face the front, with white covers on their backs.</summary>
    void Rows(int side)
    {
        const float inner = 0.32f, outer = 1.3f, thick = 0.16f, top = 1.32f, cover = 1.08f;
        foreach (float at in SeatPlan.RowBacks(look))
        {
            Cross(at, -1, CarSection.Floor, cover, seat);
            Cross(at, -1, cover, top, cloth);
            Cross(at + thick, 1, SeatPlan.CushionHeight, cover, seat);
            Cross(at + thick, 1, cover, top, cloth);
            Flat(side, inner, outer, at, at + thick, top, cloth);
            Flat(side, inner, outer, at + thick, at + 0.6f, SeatPlan.CushionHeight, seat);
            Upright(side, inner, at, at + thick, CarSection.Floor, top, seat);
            Upright(side, inner, at + thick, at + 0.6f, CarSection.Floor, SeatPlan.CushionHeight, seat);
        }

        void Cross(float z, int facing, float bottom, float high, Color color)
        {
            (float left, float right) = side > 0 ? (inner, outer) : (-outer, -inner);
            Vector3 a = new(left, bottom, z), b = a with { Y = high }, c = b with { X = right }, d = a with { X = right };
            shape.Quad(a, b, c, d, color, mirrored: facing > 0);
        }
    }

    void Pole(float x, float z) => Hanging(x, z, 0.018f, SeatPlan.CushionHeight, Ceiling, steel);

    /// <summary>A thin thing that is seen from both sides.</summary>
    void Hanging(float x, float z, float half, float bottom, float top, Color color)
    {
        Upright(1, x, z - half, z + half, bottom, top, color);
        Upright(-1, -x, z - half, z + half, bottom, top, color);
    }

    /// <summary>A face that looks towards the middle of the car from one side.</summary>
    void Upright(int side, float x, float back, float ahead, float bottom, float top, Color color)
    {
        Vector3 a = new(side * x, bottom, back), b = a with { Y = top }, c = b with { Z = ahead }, d = a with { Z = ahead };
        shape.Quad(a, b, c, d, color, mirrored: side > 0);
    }

    void Flat(int side, float inner, float outer, float back, float ahead, float height, Color color) =>
        Flat(side > 0 ? inner : -outer, side > 0 ? outer : -inner, back, ahead, height, color);

    void Flat(float left, float right, float back, float ahead, float height, Color color, bool down = false)
    {
        Vector3 a = new(left, height, back), b = a with { Z = ahead }, c = b with { X = right }, d = a with { X = right };
        shape.Quad(a, b, c, d, color, mirrored: down);
    }
}
