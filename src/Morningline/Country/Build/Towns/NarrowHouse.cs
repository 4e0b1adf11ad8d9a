using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds houses of three storeys, as narrow as their lots, above a garage.</summary>
static class NarrowHouse
{
    const float StoreyHeight = 2.8f;

    static readonly Color[] walls = [Color.Rgb(232, 228, 218), Color.Rgb(196, 188, 176), Color.Rgb(214, 214, 212), Color.Rgb(158, 150, 142), Color.Rgb(206, 190, 168)];
    static readonly Color garage = Color.Rgb(92, 92, 92);

    /// <param name="close">Whether trains pass so close that one sees more than windows.</param>
    public static void Build(Plot plot, in Lot lot, Color tile, bool close, ref Dice dice)
    {
        float depth = Math.Min(lot.Depth - 2, 10), height = 3 * StoreyHeight + 0.2f;
        Lot house = lot.Part(0, (lot.Depth - depth) / 2 - 1, lot.Width - 0.5f, depth);
        Color wall = dice.Of(walls);
        (float x, float z) = (house.Width / 2, depth / 2);
        plot.Far.Walls(house, new(-x, -lot.Drop - 0.3f, -z), new(x, height, z), wall);
        Lot along = house.Turned();
        Shape? details = close ? plot.HouseDetails.At(lot) : null;
        plot.Far.Gable(along, along.Width, along.Depth, height, dice.Between(0.6f, 1.5f), tile, wall, details);
        Shape near = plot.Near;
        near.FrontPanel(house, -x + 0.4f, 0, 0.6f, 2.2f, garage);
        WindowRow middle = near.Windows(house, 2, 1.4f, StoreyHeight + 0.9f, StoreyHeight + 2.2f, ref dice);
        WindowRow top = near.Windows(house, 1, 2.6f, 2 * StoreyHeight + 0.4f, 2 * StoreyHeight + 2.2f, ref dice);
        near.Box(house, new(-x + 0.5f, 2 * StoreyHeight, -z - 0.8f), new(x - 0.5f, 2 * StoreyHeight + 1, -z), wall);
        foreach (int storey in (ReadOnlySpan<int>)[1, 2])
            near.Windows(house.FromBehind(), 2, 0.9f, storey * StoreyHeight + 0.9f, storey * StoreyHeight + 2, ref dice);
        WindowRow left = near.Windows(along, 3, 0.8f, StoreyHeight + 1, StoreyHeight + 2, ref dice);
        WindowRow right = near.Windows(along.FromBehind(), 3, 0.8f, 2 * StoreyHeight + 1, 2 * StoreyHeight + 2, ref dice);
        if (details is null)
            return;
        Color frame = dice.Of(Facade.Frames);
        foreach (WindowRow row in (ReadOnlySpan<WindowRow>)[middle, top, left, right])
            details.WindowFrames(row, frame);
        details.Shutter(house, -x + 0.4f, 0.6f, 2.2f);
        details.AirConditioner(house, x - 1, StoreyHeight - 0.2f);
        if (dice.Chance(0.6f))
            details.Washing(house, x - 0.5f, 2 * StoreyHeight + 1.05f, ref dice);
    }
}
