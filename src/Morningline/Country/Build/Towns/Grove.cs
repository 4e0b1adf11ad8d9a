using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Plants the green blocks of a town: parks, and the groves of temples and shrines.</summary>
static class Grove
{
    static readonly Color grass = Color.Rgb(138, 160, 110);
    static readonly Color sand = Color.Rgb(206, 196, 172);
    static readonly Color tile = Color.Rgb(88, 94, 100);
    static readonly Color plaster = Color.Rgb(222, 216, 204);
    static readonly Color timber = Color.Rgb(122, 100, 82);
    static readonly Color vermilion = Color.Rgb(200, 84, 58);

    public static void Park(Plot plot, in Lot lot, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2 - 1, lot.Depth / 2 - 1);
        plot.Far.Box(lot, new(-x, -lot.Drop, -z), new(x, 0.15f, z), grass);
        plot.Far.Deck(lot, new(-x * 0.5f, 0.22f, -z * 0.6f), new(x * 0.3f, 0.22f, z * 0.6f), sand);
        PlantEdges(plot, lot, 16, ref dice);
    }

    /// <summary>A hall with a great roof between old trees; before a shrine stands its gate.</summary>
    public static void Temple(Plot plot, in Lot lot, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2 - 1, lot.Depth / 2 - 1);
        Shape far = plot.Far;
        bool shrine = dice.Chance(0.5f);
        far.Box(lot, new(-x, -lot.Drop, -z), new(x, 0.15f, z), sand);
        Lot hall = lot.Part(0, 4, 14, 11);
        far.Box(hall, new(-7.5f, 0, -6), new(7.5f, 0.9f, 6), plaster);
        far.Walls(hall, new(-5.5f, 0.9f, -4), new(5.5f, 5, 4), shrine ? timber : plaster);
        // The roof gets steeper towards its ridge.
        far.Hip(hall, 15, 12, 4.6f, 2.2f, tile);
        far.Gable(hall, 9, 6.6f, 5.7f, 3.4f, tile, plaster);
        if (shrine)
            Gate(far, lot.Part(0, 2.5f - z, 5, 1));
        PlantEdges(plot, lot, 22, ref dice);
    }

    static void Gate(Shape far, in Lot gate)
    {
        far.Box(gate, new(-2.2f, 0, -0.2f), new(-1.8f, 4.6f, 0.2f), vermilion).Box(gate, new(1.8f, 0, -0.2f), new(2.2f, 4.6f, 0.2f), vermilion);
        far.Box(gate, new(-2.8f, 3.5f, -0.15f), new(2.8f, 3.85f, 0.15f), vermilion).Box(gate, new(-3.3f, 4.6f, -0.25f), new(3.3f, 5.1f, 0.25f), vermilion, tile);
    }

    /// <summary>Trees along the sides and the back.</summary>
    static void PlantEdges(Plot plot, in Lot lot, int trees, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2 - 3, lot.Depth / 2 - 3);
        for (int i = 0; i < trees; i++)
        {
            float at = dice.Between(-1, 1);
            (float right, float back) = (i % 4) switch
            {
                0 => (-x + dice.Between(0, 5), at * z),
                1 => (x - dice.Between(0, 5), at * z),
                _ => (at * x, z - dice.Between(0, 2)),
            };
            Greenery.Tree(plot, lot, right, back, ref dice);
        }
    }
}
