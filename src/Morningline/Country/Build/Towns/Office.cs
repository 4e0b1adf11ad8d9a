using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the tall houses around the large stations: offices, hotels and towers of flats.</summary>
static class Office
{
    const float StoreyHeight = 3.6f;
    const float WallBelowWindows = 1.4f;

    static readonly Color[] walls = [Color.Rgb(198, 198, 194), Color.Rgb(212, 204, 190), Color.Rgb(172, 178, 184), Color.Rgb(186, 170, 152), Color.Rgb(146, 154, 162)];
    static readonly Color glass = Color.Rgb(116, 132, 146);
    static readonly Color flatRoof = Color.Rgb(164, 168, 170);

    public static void Build(Plot plot, in Lot lot, int storeys, ref Dice dice)
    {
        float width = lot.Width - 2, depth = Math.Min(lot.Depth - 2, 16), height = storeys * StoreyHeight + 1.2f;
        Lot house = lot.Part(0, (depth - lot.Depth) / 2 + 1, width, depth);
        (float x, float z) = (width / 2, depth / 2);
        Color wall = dice.Of(walls);
        plot.Far.Box(house, new(-x, -lot.Drop - 0.3f, -z), new(x, height, z), wall, flatRoof);
        plot.Far.Box(house, new(-x * 0.5f, height, -z * 0.5f), new(x * 0.6f, height + 3.2f, z * 0.4f), wall, flatRoof);
        Lot side = house;
        for (int i = 0; i < 4; i++, side = side.Turned())
        {
            float half = side.Width / 2 - 0.9f;
            // From afar, glass and wall are one colour.
            plot.Far.FrontPanel(side, -half, 4.2f, half, height - 1.5f, Color.Lerp(glass, wall, WallBelowWindows / StoreyHeight));
            plot.Near.FrontPanel(side with { Depth = side.Depth + 0.1f }, -half, 4.2f, half, height - 1.5f, glass);
            Lot before = side with { Depth = side.Depth + 0.2f };
            for (int storey = 2; storey < storeys; storey++)
                plot.Near.FrontPanel(before, -half, storey * StoreyHeight + 1.2f - WallBelowWindows, half, storey * StoreyHeight + 1.2f, wall);
            for (int storey = 1; storey < storeys; storey++)
                if (dice.Chance(0.35f))
                {
                    plot.Near.Exposure = new(1, 1.6f);
                    float left = dice.Between(-half, half - 2.5f);
                    plot.Near.FrontPanel(before, left, storey * StoreyHeight + 1.2f, left + 2.5f, storey * StoreyHeight + 3.4f, glass);
                    plot.Near.Exposure = Exposure.Open;
                }
        }
    }
}
