/*
 * Builds a two-storey house on a lot and takes each choice from the caller's dice, so the order of
 * the rolls decides what stands there. Build puts walls and roof into the plot's far shape. Unless
 * the house is remote, it then has Windows add panes to the near shape, once for the front and
 * once for the back, which it reaches by turning the lot twice.
 */
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Builds houses for one family.</summary>
static class House
{
    static readonly Color[] walls = [Color.Rgb(226, 219, 205), Color.Rgb(212, 202, 186), Color.Rgb(203, 203, 198), Color.Rgb(190, 174, 154), Color.Rgb(222, 222, 218), Color.Rgb(178, 182, 182)];
    static readonly Color[] tiles = [Color.Rgb(98, 108, 122), Color.Rgb(84, 90, 98), Color.Rgb(122, 102, 88), Color.Rgb(92, 114, 146), Color.Rgb(112, 118, 124), Color.Rgb(134, 112, 94)];
    static readonly Color glass = Color.Rgb(72, 84, 98);

    const float Storey = 2.8f;

    public static void Build(Plot plot, in Lot lot, bool remote, ref Dice dice)
    {
        Color wall = dice.Of(walls), roof = dice.Of(tiles);
        // A remote house takes up to 30 m and skips the roll for the width, which shifts the rolls
        // after it.
        float width = Math.Min(lot.Width - 1.6f, remote ? 30 : dice.Between(6.5f, 10)), depth = Math.Min(lot.Depth - 3, dice.Between(6, 8.5f));
        Lot house = lot.Part(dice.Between(-0.4f, 0.4f), dice.Between(0, 1), width, depth);
        float eaves = 2 * Storey + 0.3f;
        Shape far = plot.Far;
        // The walls begin 0.3 m below the lot's lowest corner, so that no gap shows on a slope.
        far.Walls(house, new(-width / 2, -lot.Drop - 0.3f, -depth / 2), new(width / 2, eaves, depth / 2), wall);
        // From here on, depth is the shorter side, from which the rise of the roof follows: 7 m
        // give 1.4 to 1.96 m.
        if (width < depth)
            (house, width, depth) = (house.Turned(), depth, width);
        float rise = depth * dice.Between(0.2f, 0.28f);
        if (dice.Chance(0.5f))
            far.Hip(house, width, depth, eaves, rise, roof);
        else
            far.Gable(house, width, depth, eaves, rise, roof, wall);
        if (remote)
            return;
        Windows(plot.Near, house, ref dice);
        Windows(plot.Near, house.Turned().Turned(), ref dice);
    }

    /// <summary>Two storeys of windows on the front; behind some, there is light.</summary>
    static void Windows(Shape near, in Lot house, ref Dice dice)
    {
        float third = house.Width / 3;
        for (int storey = 0; storey < 2; storey++)
            for (int column = 0; column < 2; column++)
            {
                // Set before each pane, as it holds for what is drawn next.
                near.Exposure = new(1, dice.Chance(0.3f) ? 3.5f : 0);
                float x = (column - 0.5f) * third * 1.3f, y = storey * Storey + 0.5f;
                near.Front(house, -house.Depth / 2, new(x - 0.8f, y + (column == 0 ? 0 : 0.6f)), new(x + 0.8f, y + 1.9f), glass);
            }
        // Others draw into the same shape after this, so the light must not stay on.
        near.Exposure = Exposure.Open;
    }
}
