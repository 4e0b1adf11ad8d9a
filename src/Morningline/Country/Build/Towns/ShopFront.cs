using Morningline.Data;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the ground floor of a shop as one sees it from the street: windows with goods, a board that says what there is, and an awning, or the curtain and the lantern of a place where one eats.</summary>
static class ShopFront
{
    /// <summary>Above the pavement.</summary>
    const float WindowTop = 2.3f, BoardLow = 2.65f;
    public const float BoardHigh = 3.45f;

    const float EateryShare = 0.4f;
    const float StripeWidth = 0.6f;

    static readonly Color paper = Color.Rgb(232, 228, 218);
    static readonly Color ink = Color.Rgb(52, 54, 58);
    static readonly Color[] boards = [Color.Rgb(196, 84, 70), Color.Rgb(70, 110, 150), Color.Rgb(222, 182, 82), Color.Rgb(92, 140, 104), paper, Color.Rgb(120, 92, 110)];
    static readonly Color[] curtains = [Color.Rgb(52, 70, 110), Color.Rgb(150, 54, 50), Color.Rgb(84, 66, 58)];
    static readonly Color[] goods = [Color.Rgb(214, 120, 70), Color.Rgb(226, 200, 96), Color.Rgb(110, 150, 90), Color.Rgb(190, 80, 84), Color.Rgb(110, 140, 176)];
    static readonly Color glass = Color.Rgb(116, 122, 126);
    static readonly Color frame = Color.Rgb(74, 70, 68);
    static readonly Color lantern = Color.Rgb(206, 66, 50);

    /// <param name="close">Whether trains pass so close that one reads the board and sees what is in the windows.</param>
    /// <returns>What the board says, and its colour.</returns>
    public static (string Trade, Color Board) Build(Plot plot, in Lot shop, bool close, ref Dice dice)
    {
        Shape near = plot.Near;
        float half = shop.Width / 2;
        bool eatery = dice.Chance(EateryShare);
        string trade = dice.Of(eatery ? ShopSigns.Kitchens : ShopSigns.Trades);
        Color board = dice.Of(boards);
        near.Exposure = new(1, 1.6f);
        near.FrontPanel(shop, -half + 0.4f, 0, half - 0.4f, WindowTop, glass);
        near.Exposure = new(1, dice.Chance(0.5f) ? 2 : 0.6f);
        near.FrontPanel(shop, -half + 0.2f, BoardLow, half - 0.2f, BoardHigh, board);
        near.Exposure = Exposure.Open;
        if (close)
        {
            shop.Write(plot, trade, 0.62f, 0, (BoardLow + BoardHigh) / 2, LetterColor(board));
            ShowGoods(near, shop, half, ref dice);
        }
        if (eatery)
            Curtain(near, shop, half, ref dice);
        else
            Awning(near, shop, half, dice.Of(boards), striped: close && dice.Chance(0.5f));
        return (trade, board);
    }

    /// <summary>The colour in which one writes on a board.</summary>
    public static Color LetterColor(Color board) => board == paper ? ink : paper;

    /// <summary>Behind panes in their frames.</summary>
    static void ShowGoods(Shape near, in Lot shop, float half, ref Dice dice)
    {
        Lot before = shop with { Depth = shop.Depth + 0.04f };
        near.Exposure = new(1, 0.9f);
        for (float left = -half + 0.7f; left < half - 2; left += dice.Between(0.5f, 0.9f))
            near.FrontPanel(before, left, 0.5f, left + 0.42f, dice.Between(0.75f, 1.25f), dice.Of(goods));
        near.Exposure = Exposure.Open;
        Lot panes = shop with { Depth = shop.Depth + 0.08f };
        near.FrontPanel(panes, -half + 0.4f, 0, half - 1.6f, 0.45f, frame);
        for (float left = -half + 0.4f; left < half - 0.3f; left += (2 * half - 0.88f) / 4)
            near.FrontPanel(panes, left, 0, left + 0.08f, WindowTop, frame);
    }

    static void Awning(Shape near, in Lot shop, float half, Color color, bool striped)
    {
        const float low = 2.15f, high = 2.62f, reach = 1.2f;
        float z = -shop.Depth / 2;
        int stripes = striped ? (int)(2 * half / StripeWidth) : 1;
        for (int i = 0; i < stripes; i++)
        {
            (float left, float right) = (-half + 2 * half * i / stripes, -half + 2 * half * (i + 1) / stripes);
            near.Quad(shop.At(left, low, z - reach), shop.At(left, high, z), shop.At(right, high, z), shop.At(right, low, z - reach), i % 2 == 0 ? color : paper);
        }
    }

    /// <summary>A short curtain in several pieces above the door, with a red lantern beside it.</summary>
    static void Curtain(Shape near, in Lot shop, float half, ref Dice dice)
    {
        const float pieceWidth = 0.55f, gap = 0.04f;
        Color color = dice.Of(curtains);
        Lot before = shop with { Depth = shop.Depth + 0.5f };
        for (float left = half - 0.5f - 4 * pieceWidth; left < half - 0.6f; left += pieceWidth)
            near.FrontPanel(before, left + gap, 1.65f, left + pieceWidth, 2.2f, color);
        near.Exposure = new(0.8f, 2);
        near.Lathe(shop.At(half - 0.2f, 1.45f, -shop.Depth / 2 - 0.3f), 6, lantern, (0, 0.1f), (0.15f, 0.18f), (0.45f, 0.18f), (0.6f, 0.1f));
        near.Exposure = Exposure.Open;
    }
}
