using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds a school behind its yard.</summary>
static class School
{
    const int Storeys = 4;
    const float StoreyHeight = 3.5f;
    const float Height = Storeys * StoreyHeight + 0.8f;

    static readonly Color wall = Color.Rgb(224, 218, 204);
    static readonly Color roof = Color.Rgb(178, 180, 178);
    static readonly Color sand = Color.Rgb(204, 192, 164);
    static readonly Color face = Color.Rgb(240, 240, 236);
    static readonly Color hands = Color.Rgb(50, 52, 56);

    public static void Build(Plot plot, in Lot lot, ref Dice dice)
    {
        float half = lot.Width / 2 - 1;
        plot.Far.Box(lot, new(-half, -lot.Drop, -lot.Depth / 2 + 1), new(half, 0.15f, lot.Depth / 2 - 1), sand);
        Lot house = lot.Part(0, lot.Depth / 2 - 6.5f, 2 * half - 3, 9);
        (float x, float z) = (house.Width / 2, house.Depth / 2);
        plot.Far.Box(house, new(-x, 0, -z), new(x, Height, z), wall, roof);
        plot.Far.Box(house, new(-3, Height, -z), new(3, Height + 3.4f, z - 3), wall, roof);
        Shape near = plot.Near;
        near.Exposure = new(1, 1);
        near.Disc(house.At(0, Height + 1.7f, -z - 0.06f), -house.Back, 1.2f, face);
        near.Exposure = Exposure.Open;
        Lot clock = house with { Depth = house.Depth + 0.1f };
        near.FrontPanel(clock, -0.08f, Height + 1.6f, 0.08f, Height + 2.7f, hands).FrontPanel(clock, -0.08f, Height + 1.6f, 0.7f, Height + 1.76f, hands);
        for (int storey = 0; storey < Storeys; storey++)
        {
            near.Windows(house, 12, 2.8f, storey * StoreyHeight + 1, storey * StoreyHeight + 2.9f, ref dice);
            near.Windows(house.FromBehind(), 12, 2.2f, storey * StoreyHeight + 1.2f, storey * StoreyHeight + 2.7f, ref dice);
        }
        for (float at = 3 - half; at < half - 3; at += 7)
            Greenery.Tree(plot, lot, at, 2.5f - lot.Depth / 2, ref dice);
    }
}
