using Morningline.Data;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds halls of games: large boxes that promise luck in bright colours, with room for many cars.</summary>
static class Arcade
{
    static readonly Color[] fronts = [Color.Rgb(216, 78, 92), Color.Rgb(236, 178, 54), Color.Rgb(74, 128, 186), Color.Rgb(150, 88, 156)];
    static readonly Color wall = Color.Rgb(214, 212, 206);
    static readonly Color flatRoof = Color.Rgb(168, 172, 174);
    static readonly Color light = Color.Rgb(250, 236, 190);
    static readonly Color asphalt = Color.Rgb(128, 130, 132);

    public static void Build(Plot plot, in Lot lot, ref Dice dice)
    {
        (float x, float z) = (lot.Width / 2 - 1, lot.Depth / 2 - 1);
        plot.Far.Box(lot, new(-x, -lot.Drop, -z), new(x, 0.12f, z), asphalt);
        Lot hall = lot.Part(0, z - 8, 2 * x - 6, 15);
        const float height = 9;
        (float half, float front) = (hall.Width / 2, -hall.Depth / 2);
        Color color = dice.Of(fronts);
        plot.Far.Box(hall, new(-half, 0, front), new(half, height, -front), wall, flatRoof);
        plot.Far.Exposure = new(1, 1.2f);
        plot.Far.Box(hall, new(-half * 0.6f, height - 4, front - 0.6f), new(half * 0.6f, height + 2.5f, front + 0.4f), color);
        plot.Far.Exposure = new(1, 2.2f);
        Lot board = hall with { Depth = hall.Depth + 1.2f };
        plot.Far.FrontPanel(board, -half * 0.6f, height - 3.5f, half * 0.6f, height - 3, light).FrontPanel(board, -half * 0.6f, height + 1.5f, half * 0.6f, height + 2, light);
        plot.Far.FrontPanel(hall, -half + 1, 0.2f, half - 1, 3, light);
        plot.Far.Exposure = Exposure.Open;
        board.Write(plot, dice.Of(ShopSigns.Games), 2, 0, height - 0.9f, light);
    }
}
