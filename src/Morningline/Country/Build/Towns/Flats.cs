using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds blocks of flats, with balconies towards the sun or the street, and open galleries behind.</summary>
static class Flats
{
    const float StoreyHeight = 2.9f;
    const float BalconyDepth = 1.4f;

    static readonly Color[] walls = [Color.Rgb(222, 214, 200), Color.Rgb(206, 206, 202), Color.Rgb(190, 172, 150), Color.Rgb(176, 150, 130), Color.Rgb(228, 226, 220)];
    static readonly Color shade = Color.Rgb(128, 134, 140);
    static readonly Color flatRoof = Color.Rgb(176, 178, 176);

    public static void Build(Plot plot, in Lot lot, int storeys, Seen seen, ref Dice dice)
    {
        float width = Math.Min(lot.Width - 3, 46), depth = Math.Min(lot.Depth - 5, 10.5f), height = Height(storeys);
        Lot block = lot.Part(0, (lot.Depth - depth) / 2 - 2, width, depth);
        Color wall = dice.Of(walls);
        (float x, float z) = (width / 2, depth / 2);
        Shape far = plot.Far;
        // Below its balconies and galleries, a front lies in the shade.
        far.Quad(block.At(-x, -lot.Drop, -z), block.At(-x, height, -z), block.At(x, height, -z), block.At(x, -lot.Drop, -z), shade);
        far.Quad(block.At(x, -lot.Drop, z), block.At(x, height, z), block.At(-x, height, z), block.At(-x, -lot.Drop, z), shade);
        foreach (float side in (ReadOnlySpan<float>)[-x, x])
        {
            (float from, float to) = side < 0 ? (z + BalconyDepth, -z - BalconyDepth) : (-z - BalconyDepth, z + BalconyDepth);
            far.Quad(block.At(side, -lot.Drop - 0.3f, from), block.At(side, height, from), block.At(side, height, to), block.At(side, -lot.Drop - 0.3f, to), wall);
        }
        far.Deck(block, new(-x, height, -z - BalconyDepth), new(x, height, z + BalconyDepth), flatRoof);
        for (int storey = 1; storey <= storeys; storey++)
        {
            float low = storey * StoreyHeight - 0.2f, high = storey == storeys ? height : low + 1.25f;
            far.Quad(block.At(-x, low, -z - BalconyDepth), block.At(-x, high, -z - BalconyDepth), block.At(x, high, -z - BalconyDepth), block.At(x, low, -z - BalconyDepth), wall);
            far.Quad(block.At(x, low, z + BalconyDepth), block.At(x, high, z + BalconyDepth), block.At(-x, high, z + BalconyDepth), block.At(-x, low, z + BalconyDepth), wall);
        }
        if (seen <= Seen.Passed)
        {
            AddDetails(plot, block, storeys, wall, seen, ref dice);
            return;
        }
        Dice sameDice = dice;
        plot.LaterParts.Add(later =>
        {
            Dice dice = sameDice;
            AddDetails(later, block, storeys, wall, Seen.Close, ref dice);
        });
        for (int storey = 0; storey < storeys; storey++)
            plot.StandIns.LitWindows(block, 1, storey * StoreyHeight + 1.1f, ref dice);
    }

    static float Height(int storeys) => storeys * StoreyHeight + 0.5f;

    /// <summary>Adds the windows, the walls between the balconies, and the stairs to the roof.</summary>
    static void AddDetails(Plot plot, in Lot block, int storeys, Color wall, Seen seen, ref Dice dice)
    {
        float width = block.Width, height = Height(storeys);
        (float x, float z) = (width / 2, block.Depth / 2);
        plot.Far.Box(block, new(x - 5, height, -2), new(x - 1.5f, height + 2.6f, 2), wall, flatRoof);
        int flats = Math.Max(2, (int)(width / 6.5f));
        List<WindowRow> rows = [];
        for (int storey = 0; storey < storeys; storey++)
        {
            rows.Add(plot.Near.Windows(block, flats, Math.Min(3.6f, width / flats - 0.3f), storey * StoreyHeight + 0.2f, storey * StoreyHeight + 2.2f, ref dice));
            rows.Add(plot.Near.Windows(block.FromBehind(), flats, 1.1f, storey * StoreyHeight + 0.1f, storey * StoreyHeight + 2.1f, ref dice));
        }
        // The stairs have their windows between the storeys.
        foreach (Lot end in (ReadOnlySpan<Lot>)[block.Turned(), block.Turned().FromBehind()])
            for (int storey = 1; storey < storeys; storey++)
                plot.Near.Windows(end, 2, 0.8f, storey * StoreyHeight + 0.9f, storey * StoreyHeight + 2, ref dice);
        for (int wallBetween = 1; wallBetween < flats; wallBetween++)
        {
            float at = wallBetween * width / flats - x;
            plot.Near.Box(block, new(at - 0.1f, 0, -z - BalconyDepth + 0.05f), new(at + 0.1f, height - 0.1f, -z), wall);
        }
        if (seen != Seen.Close)
            return;
        Shape details = plot.HouseDetails.At(block);
        Color frame = dice.Of(Facade.Frames);
        foreach (WindowRow row in rows)
            details.WindowFrames(row, frame);
        HangWashing(details, block, storeys, flats, ref dice);
    }

    /// <summary>On about every other balcony.</summary>
    static void HangWashing(Shape details, in Lot block, int storeys, int flats, ref Dice dice)
    {
        float width = block.Width / flats;
        for (int storey = 1; storey < storeys; storey++)
            for (int flat = 0; flat < flats; flat++)
                if (dice.Chance(0.5f))
                    details.Washing(block.Part((flat + 0.5f) * width - block.Width / 2, 0, width, block.Depth), width / 2 - 0.4f, storey * StoreyHeight + 1.05f, ref dice);
    }
}
