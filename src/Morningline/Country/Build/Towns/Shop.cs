using Morningline.Data;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds shops with flats above them, side by side up to the pavement, below bright boards.</summary>
static class Shop
{
    const float Storey = 3;

    static readonly Color paper = Color.Rgb(232, 228, 218);
    static readonly Color ink = Color.Rgb(52, 54, 58);
    static readonly Color[] walls = [Color.Rgb(214, 208, 198), Color.Rgb(196, 196, 194), Color.Rgb(180, 164, 146), Color.Rgb(222, 218, 208), Color.Rgb(160, 166, 172)];
    static readonly Color[] boards = [Color.Rgb(196, 84, 70), Color.Rgb(70, 110, 150), Color.Rgb(222, 182, 82), Color.Rgb(92, 140, 104), paper, Color.Rgb(120, 92, 110)];
    static readonly Color flatRoof = Color.Rgb(170, 172, 172);
    static readonly Color counter = Color.Rgb(110, 114, 116);

    /// <param name="close">Whether trains pass so close that one reads the boards.</param>
    public static void Build(Plot plot, in Lot lot, bool close, ref Dice dice)
    {
        int storeys = 2 + dice.Below(3);
        float depth = Math.Min(lot.Depth - 1.5f, dice.Between(9, 13)), height = storeys * Storey + 0.7f;
        Lot shop = lot.Part(0, (depth - lot.Depth) / 2 + 0.8f, lot.Width - 0.2f, depth);
        (float x, float z) = (shop.Width / 2, depth / 2);
        plot.Far.Box(shop, new(-x, -lot.Drop - 0.3f, -z), new(x, height, z), dice.Of(walls), flatRoof);
        Shape near = plot.Near;
        Color board = dice.Of(boards);
        near.Exposure = new(1, 1.6f);
        near.Front(shop, -x + 0.5f, 0, x - 0.5f, 2.3f, counter);
        near.Exposure = new(1, dice.Chance(0.5f) ? 2 : 0);
        near.Front(shop, -x + 0.2f, 2.6f, x - 0.2f, 3.6f, board);
        near.Exposure = Exposure.Open;
        string trade = dice.Of(ShopSigns.Trades);
        if (close)
            shop.Write(plot, trade, 0.72f, 0, 3.1f, board == paper ? ink : paper);
        near.Quad(shop.At(-x, 2.2f, -z - 1.3f), shop.At(-x, 2.65f, -z), shop.At(x, 2.65f, -z), shop.At(x, 2.2f, -z - 1.3f), dice.Of(boards));
        for (int storey = 1; storey < storeys; storey++)
        {
            near.Windows(shop, 2, 2, storey * Storey + 1, storey * Storey + 2.3f, ref dice);
            near.Windows(shop.FromBehind(), 2, 1.4f, storey * Storey + 1, storey * Storey + 2.2f, ref dice);
        }
        // An upright board that one reads from along the street.
        if (storeys > 2)
            near.Box(shop, new(x - 0.4f, 3.8f, -z - 1), new(x - 0.2f, height - 0.6f, -z), board);
    }
}
