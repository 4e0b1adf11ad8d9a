using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds farms: a large house with a steep roof, a shed, and trees against the wind.</summary>
static class Farm
{
    static readonly Color tile = Color.Rgb(92, 98, 106);
    static readonly Color plaster = Color.Rgb(222, 214, 198);
    static readonly Color timber = Color.Rgb(126, 106, 88);
    static readonly Color tin = Color.Rgb(138, 116, 100);
    static readonly Color yard = Color.Rgb(190, 180, 156);

    public static void Build(Plot plot, in Lot lot, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2, lot.Depth / 2);
        Shape far = plot.Far;
        far.Box(lot, new(-x, -lot.Drop - 0.3f, -z), new(x, 0.1f, z), yard);
        Lot house = lot.Part(-x * 0.2f, z - 5.5f, 14, 7.5f);
        far.Walls(house, new(-7, 0, -3.75f), new(7, 3.4f, 3.75f), plaster);
        // A gable sits on the lower roof, which falls to all sides.
        far.Hip(house, 15, 8.5f, 3.2f, 1.7f, tile).Gable(house, 8.5f, 5, 4, 2.3f, tile, plaster);
        Lot shed = lot.Part(x - 3.5f, -z + 5, 5, 7).Turned();
        far.Walls(shed, new(-3.5f, 0, -2.5f), new(3.5f, 3, 2.5f), timber).Gable(shed, 7, 5, 3, 1.3f, tin, timber);
        plot.Near.Windows(house, 4, 2, 0.5f, 2.4f, ref dice);
        plot.Near.Windows(house.FromBehind(), 3, 1.2f, 1.2f, 2.2f, ref dice);
        for (int i = 0; i < 4; i++)
            Greenery.Tree(plot, lot, dice.Between(-x + 1, x - 1), z - 0.8f, ref dice);
        ParkedCar.Park(plot.Near, lot.Part(-x + 4, -z + 4, 2, 5), ref dice);
    }
}
