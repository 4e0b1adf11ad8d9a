using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds shops with flats above them, side by side up to the pavement, and small ones below viaducts.</summary>
static class Shop
{
    const float StoreyHeight = 3;

    static readonly Color[] walls = [Color.Rgb(214, 208, 198), Color.Rgb(196, 196, 194), Color.Rgb(180, 164, 146), Color.Rgb(222, 218, 208), Color.Rgb(160, 166, 172)];
    static readonly Color flatRoof = Color.Rgb(170, 172, 172);

    /// <param name="close">Whether trains pass so close that one reads the boards.</param>
    public static void Build(Plot plot, in Lot lot, bool close, ref Dice dice)
    {
        int storeys = 2 + dice.Below(3);
        float depth = Math.Min(lot.Depth - 1.5f, dice.Between(9, 13)), height = storeys * StoreyHeight + 0.7f;
        Lot shop = lot.Part(0, (depth - lot.Depth) / 2 + 0.8f, lot.Width - 0.2f, depth);
        (float x, float z) = (shop.Width / 2, depth / 2);
        plot.Far.Box(shop, new(-x, -lot.Drop - 0.3f, -z), new(x, height, z), dice.Of(walls), flatRoof);
        (string trade, Color board) = ShopFront.Build(plot, shop, close, ref dice);
        Shape near = plot.Near;
        for (int storey = 1; storey < storeys; storey++)
        {
            near.Windows(shop, 2, 2, storey * StoreyHeight + 1, storey * StoreyHeight + 2.3f, ref dice);
            near.Windows(shop.FromBehind(), 2, 1.4f, storey * StoreyHeight + 1, storey * StoreyHeight + 2.2f, ref dice);
        }
        if (storeys > 2)
            UprightBoard(plot, shop, height - 0.6f, trade, board, close);
    }

    /// <summary>On a lot that it fills from side to side.</summary>
    public static void BelowViaduct(Plot plot, in Lot lot, float height, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2, lot.Depth / 2);
        plot.Far.Box(lot, new(-x, -lot.Drop, -z), new(x, height, z), dice.Of(walls), flatRoof);
        ShopFront.Build(plot, lot, close: true, ref dice);
    }

    /// <summary>One reads it from along the street.</summary>
    static void UprightBoard(Plot plot, in Lot shop, float top, string trade, Color board, bool close)
    {
        const float foot = 3.8f, reach = 1, thick = 0.2f, leading = 1.35f;
        float x = shop.Width / 2 - 0.3f, z = -shop.Depth / 2;
        plot.Near.Exposure = new(1, 0.8f);
        plot.Near.Box(shop, new(x - thick / 2, foot, z - reach), new(x + thick / 2, top, z), board);
        plot.Near.Exposure = Exposure.Open;
        if (!close)
            return;
        // A long sound runs downwards too.
        string upright = string.Join('\n', trade.Replace('ー', '｜').ToCharArray());
        float size = Math.Min(0.7f, (top - foot - 0.2f) / (trade.Length * leading));
        foreach (Lot side in (ReadOnlySpan<Lot>)[shop.Turned(), shop.Turned().FromBehind()])
            plot.Write(upright, size, ShopFront.LetterColor(board), (Matrix4x4)side with { Translation = shop.At(x, (foot + top) / 2, z - reach / 2) }, new(0, 0, -thick / 2 - 0.03f));
    }
}
