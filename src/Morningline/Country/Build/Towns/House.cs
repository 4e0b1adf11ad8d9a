using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds houses for one family, two storeys high.</summary>
static class House
{
    public static readonly Color[] Walls = [Color.Rgb(226, 219, 205), Color.Rgb(212, 202, 186), Color.Rgb(203, 203, 198), Color.Rgb(190, 174, 154), Color.Rgb(222, 222, 218), Color.Rgb(178, 182, 182)];
    public static readonly Color[] Tiles = [Color.Rgb(98, 108, 122), Color.Rgb(84, 90, 98), Color.Rgb(122, 102, 88), Color.Rgb(92, 114, 146), Color.Rgb(112, 118, 124), Color.Rgb(134, 112, 94)];

    static readonly Color white = Color.Rgb(230, 230, 226);
    static readonly Color wood = Color.Rgb(116, 96, 80);

    const float StoreyHeight = 2.8f;
    const float EavesHeight = 2 * StoreyHeight + 0.3f;

    /// <param name="close">Whether trains pass so close that one sees more than the roof.</param>
    public static void Build(Plot plot, in Lot lot, Color tile, bool close, ref Dice dice)
    {
        Color wall = dice.Of(Walls);
        float width = Math.Min(lot.Width - 1.4f, dice.Between(6.8f, 9)), depth = Math.Min(lot.Depth - 4, dice.Between(6.2f, 8.5f));
        // A car stands beside the house if there is room, else the garden is on both sides.
        float side = dice.Chance(0.5f) ? 1 : -1;
        Lot house = lot.Part(side * (lot.Width - width - 1) / 2, (lot.Depth - depth) / 2 - dice.Between(1, 2), width, depth);
        plot.Far.Walls(house, new(-width / 2, -lot.Drop - 0.3f, -depth / 2), new(width / 2, EavesHeight, depth / 2), wall);
        Shape? details = close ? plot.HouseDetails.At(lot) : null;
        Roof(plot.Far, house, tile, wall, details, ref dice);
        float freeMiddle = Wing(plot.Near, house, tile, wall, ref dice);
        WindowRow front = plot.Near.Windows(house, 2, 1.7f, StoreyHeight + 0.9f, StoreyHeight + 2.1f, ref dice);
        WindowRow back = plot.Near.Windows(house.FromBehind(), 2, 1.5f, StoreyHeight + 0.9f, StoreyHeight + 2.1f, ref dice);
        if (details is null)
            return;
        Color frame = dice.Of(Facade.Frames);
        details.WindowFrames(front, frame, shutterBoxes: dice.Chance(0.6f));
        details.WindowFrames(back, frame);
        Lot parlour = house.Part(freeMiddle, 0, house.Width / 2, house.Depth);
        details.WindowFrames(plot.Near.Windows(parlour, 1, 1.8f, 0.3f, 2.2f, ref dice), frame, shutterBoxes: true);
        foreach (Lot end in (ReadOnlySpan<Lot>)[house.Turned(), house.Turned().FromBehind()])
        {
            details.WindowFrames(plot.Near.Windows(end, 2, 0.9f, StoreyHeight + 0.9f, StoreyHeight + 2, ref dice), frame);
            details.WindowFrames(plot.Near.Windows(end, 1, 1.5f, 0.8f, 2, ref dice), frame);
            if (dice.Chance(0.5f))
                details.AirConditioner(end, -0.4f, StoreyHeight - 0.2f);
            else
                details.AirConditioner(end, 1.2f, 0.1f);
        }
        if (dice.Chance(0.6f))
        {
            float half = house.Width * 0.4f;
            plot.Near.Box(house, new(-half, StoreyHeight, -depth / 2 - 1.1f), new(half, StoreyHeight + 1, -depth / 2), wall, white);
            details.Washing(house, half, StoreyHeight + 1.05f, ref dice);
        }
        Garden.Build(plot, lot, house, -side, ref dice);
    }

    static void Roof(Shape far, Lot house, Color tile, Color wall, Shape? details, ref Dice dice)
    {
        if (house.Width < house.Depth)
            house = house.Turned();
        float rise = house.Depth * dice.Between(0.2f, 0.27f);
        if (dice.Chance(0.55f))
            far.Hip(house, house.Width, house.Depth, EavesHeight, rise, tile, details);
        else
            far.Gable(house, house.Width, house.Depth, EavesHeight, rise, tile, wall, details);
    }

    /// <summary>The ground floor reaches farther to the street, below a roof of its own, and holds the door.</summary>
    /// <returns>The middle of the half of the front that stays free.</returns>
    static float Wing(Shape near, in Lot house, Color tile, Color wall, ref Dice dice)
    {
        float left = dice.Chance(0.5f) ? -house.Width / 2 : dice.Between(-0.5f, 0.5f), right = left + house.Width / 2;
        float wallAt = -house.Depth / 2, front = wallAt - 1.2f;
        near.Quad(house.At(left, -house.Drop, front), house.At(left, 2.5f, front), house.At(right, 2.5f, front), house.At(right, -house.Drop, front), wall);
        near.Quad(house.At(left - 0.3f, 2.4f, front - 0.4f), house.At(left - 0.3f, 3.1f, wallAt), house.At(right + 0.3f, 3.1f, wallAt), house.At(right + 0.3f, 2.4f, front - 0.4f), tile);
        near.Quad(house.At(left, 0, wallAt), house.At(left, 2.6f, wallAt), house.At(left, 2.5f, front), house.At(left, 0, front), wall);
        near.Quad(house.At(right, 0, front), house.At(right, 2.5f, front), house.At(right, 2.6f, wallAt), house.At(right, 0, wallAt), wall);
        near.Quad(house.At(left + 0.7f, 0, front - 0.05f), house.At(left + 0.7f, 2.1f, front - 0.05f), house.At(left + 1.7f, 2.1f, front - 0.05f), house.At(left + 1.7f, 0, front - 0.05f), wood);
        return (left + right) / 2 < 0 ? house.Width / 4 : -house.Width / 4;
    }
}
