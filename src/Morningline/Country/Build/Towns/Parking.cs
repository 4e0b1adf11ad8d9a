using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Lays out places where cars stand by the hour.</summary>
static class Parking
{
    const float StallWidth = 2.6f;

    static readonly Color asphalt = Color.Rgb(128, 130, 132);
    static readonly Color line = Color.Rgb(222, 222, 216);
    static readonly Color sign = Color.Rgb(232, 190, 60);
    static readonly Color ink = Color.Rgb(40, 42, 46);

    public static void Build(Plot plot, in Lot lot, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2 - 0.3f, lot.Depth / 2 - 0.3f);
        plot.Far.Box(lot, new(-x, -lot.Drop, -z), new(x, 0.12f, z), asphalt);
        Shape near = plot.Near;
        for (float left = -x; left + StallWidth < x; left += StallWidth)
        {
            near.Deck(lot, new(left, 0.16f, z - 5), new(left + 0.12f, 0.16f, z), line);
            if (dice.Chance(0.65f))
                ParkedCar.Park(near, lot.Part(left + StallWidth / 2, z - 2.6f, 2, 5), ref dice);
        }
        near.Exposure = new(1, 2);
        near.Box(lot, new(x - 0.3f, 0, -z + 0.05f), new(x - 0.1f, 3.4f, -z + 1.05f), sign);
        near.Exposure = Exposure.Open;
        foreach (Lot side in (ReadOnlySpan<Lot>)[lot.Turned(), lot.Turned().FromBehind()])
            plot.Write("P", 0.9f, ink, (Matrix4x4)side with { Translation = lot.At(x - 0.2f, 2.7f, -z + 0.55f) }, new(0, 0, -0.13f));
    }
}
