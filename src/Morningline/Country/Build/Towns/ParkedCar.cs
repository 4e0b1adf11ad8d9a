using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Parks cars.</summary>
static class ParkedCar
{
    static readonly Color[] paints = [Color.Rgb(226, 228, 228), Color.Rgb(226, 228, 228), Color.Rgb(176, 182, 188), Color.Rgb(66, 70, 76), Color.Rgb(88, 108, 136), Color.Rgb(150, 74, 66), Color.Rgb(190, 178, 150)];
    static readonly Color tyre = Color.Rgb(52, 52, 54);
    static readonly Color glass = Color.Rgb(64, 74, 86);

    /// <summary>Along the depth of a place, with the front towards the street. Small cars are high.</summary>
    public static void Park(Shape near, in Lot place, ref Dice dice)
    {
        bool small = dice.Chance(0.45f);
        (float x, float z) = (small ? 0.74f : 0.85f, small ? 1.7f : 2.2f);
        (float waist, float roof) = small ? (0.95f, 1.75f) : (0.85f, 1.42f);
        (float front, float back) = small ? (-z + 0.5f, z) : (-z + 0.95f, z - 0.4f);
        Color paint = dice.Of(paints);
        near.Box(place, new(-x, 0.25f, -z), new(x, waist, z), paint);
        Vector3 a = place.At(-x, waist, front), b = place.At(x, waist, front), c = place.At(x, waist, back), d = place.At(-x, waist, back);
        const float lean = 0.12f;
        Vector3 e = place.At(-x + lean, roof, front + 0.6f), f = place.At(x - lean, roof, front + 0.6f), g = place.At(x - lean, roof, back - 0.25f), h = place.At(-x + lean, roof, back - 0.25f);
        near.Quad(a, e, f, b, glass).Quad(b, f, g, c, glass).Quad(c, g, h, d, glass).Quad(d, h, e, a, glass).Quad(e, h, g, f, paint);
    }

    /// <summary>The small white truck that every farmer has.</summary>
    public static void ParkTruck(Shape near, in Lot place)
    {
        const float x = 0.72f, z = 1.65f, cab = -0.35f;
        near.Box(place, new(-x, 0.3f, -z), new(x, 1.72f, cab), paints[0]).Box(place, new(-x, 0.42f, cab), new(x, 0.95f, z), paints[0]);
        near.Box(place, new(-x - 0.01f, 1.02f, -z + 0.3f), new(x + 0.01f, 1.52f, cab - 0.2f), glass).Box(place, new(-x + 0.1f, 1, -z - 0.01f), new(x - 0.1f, 1.58f, -z + 0.1f), glass);
        near.Deck(place, new(-x + 0.06f, 0.96f, cab + 0.06f), new(x - 0.06f, 0.96f, z - 0.06f), tyre);
        foreach (float axle in (ReadOnlySpan<float>)[-1.05f, 0.95f])
            foreach (float side in (ReadOnlySpan<float>)[-x, x - 0.16f])
                near.Box(place, new(side - 0.01f, 0, axle - 0.26f), new(side + 0.17f, 0.52f, axle + 0.26f), tyre);
    }
}
