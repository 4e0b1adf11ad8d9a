using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The people in a car: plain figures, as far as one sees them through the windows.</summary>
sealed class Riders
{
    const int PercentTaken = 62;

    /// <summary>Farther away, people are but heads and shoulders.</summary>
    const float BodiesVisibleMetres = 30;

    static readonly Color skin = CarPaint.InSaloon(224, 188, 160);
    static readonly Color hair = CarPaint.InSaloon(46, 42, 42);

    static readonly Color[] coats =
        [.. ((Color[])[Color.Rgb(58, 64, 80), Color.Rgb(204, 198, 186), Color.Rgb(96, 116, 146), Color.Rgb(172, 98, 88), Color.Rgb(44, 50, 68), Color.Rgb(120, 134, 116)]).Select(CarPaint.InSaloon)];

    readonly Shape shape = new() { Exposure = CarPaint.Inside };
    readonly bool near;
    readonly int sides;

    Riders(bool near) => (this.near, sides) = (near, near ? 4 : 3);

    /// <param name="crowd">Each number has other people.</param>
    public static Mesh Build(CarLook look, int crowd) =>
        Build(look, crowd, near: true).WithLowerDetail(BodiesVisibleMetres, Build(look, crowd, near: false).WithLowerDetail(CarBody.SaloonVisibleMetres, CarBody.Nothing));

    static Mesh Build(CarLook look, int crowd, bool near)
    {
        Riders riders = new(near);
        int seat = 0;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            if (look.SeatsInRows)
            {
                foreach (float row in SeatPlan.RowBacks(look))
                    foreach (float x in (ReadOnlySpan<float>)[0.55f, 1.06f])
                        riders.Sit(Noise.Hash(crowd, seat++), new(side * x, SeatPlan.CushionHeight, row + 0.32f), new(0, 0, 0.3f));
                continue;
            }
            foreach ((float from, float to) in SeatPlan.Benches(look))
                for (float at = from + 0.28f; at < to - 0.2f; at += 0.48f)
                    riders.Sit(Noise.Hash(crowd, seat++), new(side * 1.06f, SeatPlan.CushionHeight, at), new(-side * 0.3f, 0, 0));
        }
        if (!look.SeatsInRows)
            foreach (float door in look.Doors)
                for (int i = 0; i < 3; i++)
                    riders.Stand(Noise.Hash(crowd, seat++), door);
        return riders.shape.Mesh();
    }

    void Sit(uint chance, Vector3 seat, Vector3 toKnees)
    {
        if (chance % 100 >= PercentTaken)
            return;
        Color coat = coats[(chance >> 8) % coats.Length];
        float small = (chance >> 16 & 7) * 0.012f;
        Head(seat with { Y = seat.Y + 0.56f - small });
        if (!near)
        {
            shape.Lathe(seat with { Y = seat.Y + 0.25f }, sides, coat, (0, 0.24f), (0.32f - small, 0.14f));
            return;
        }
        shape.Lathe(seat, sides, coat, (0, 0.2f), (0.5f - small, 0.21f), (0.58f - small, 0.07f));
        // Only through an open door does one see legs.
        if (toKnees.X != 0)
            shape.Lathe(seat + toKnees with { Y = -0.4f }, sides, coat, (0, 0.1f), (0.5f, 0.16f), (0.54f, 0.02f));
    }

    void Stand(uint chance, float door)
    {
        if (chance % 100 >= PercentTaken)
            return;
        Vector3 feet = new(((chance >> 8 & 15) - 7.5f) * 0.08f, CarSection.Floor, door + ((chance >> 12 & 15) - 7.5f) * 0.07f);
        Color coat = coats[(chance >> 16) % coats.Length];
        float small = (chance >> 20 & 7) * 0.02f;
        if (near)
            shape.Lathe(feet, sides, coat, (0, 0.11f), (0.8f, 0.17f), (1.36f - small, 0.21f), (1.45f - small, 0.07f));
        else
            shape.Lathe(feet, sides, coat, (0, 0.12f), (1.43f - small, 0.2f));
        Head(feet with { Y = feet.Y + 1.43f - small });
    }

    void Head(Vector3 neck)
    {
        if (!near)
        {
            shape.Lathe(neck, sides, hair, (0, 0.08f), (0.25f, 0.09f));
            return;
        }
        shape.Lathe(neck, sides, skin, (0, 0.055f), (0.13f, 0.085f));
        shape.Lathe(neck with { Y = neck.Y + 0.13f }, sides, hair, (0, 0.088f), (0.08f, 0.09f), (0.14f, 0.035f), (0.145f, 0));
    }
}
