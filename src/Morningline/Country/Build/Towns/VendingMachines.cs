using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Sets up the machines that sell drinks at every other corner, and light the street at night.</summary>
static class VendingMachines
{
    const int MostInARow = 3;
    const float Spacing = 1.1f;

    /// <summary>The most that they take of the front.</summary>
    public const float Width = MostInARow * Spacing;

    static readonly Color[] cases = [Color.Rgb(196, 62, 58), Color.Rgb(226, 226, 222), Color.Rgb(66, 108, 164), Color.Rgb(226, 226, 222)];
    static readonly Color display = Color.Rgb(238, 240, 232);

    /// <summary>One to three of them against the left end of a lot's front.</summary>
    public static void Build(Shape near, in Lot lot, ref Dice dice)
    {
        float z = -lot.Depth / 2 - 0.7f;
        for (int i = dice.Below(MostInARow); i >= 0; i--)
        {
            float left = -lot.Width / 2 + i * Spacing;
            near.Box(lot, new(left, -lot.Drop, z), new(left + 1, 1.85f, z + 0.65f), dice.Of(cases));
            near.Exposure = new(1, 2);
            near.FrontPanel(lot with { Depth = -2 * z }, left + 0.1f, 0.85f, left + 0.9f, 1.7f, display);
            near.Exposure = Exposure.Open;
        }
    }
}
