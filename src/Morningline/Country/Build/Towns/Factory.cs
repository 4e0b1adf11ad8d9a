using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds small factories, whose roofs let in the light from the north.</summary>
static class Factory
{
    const float ToothWidth = 8;
    const float ToothHeight = 2.4f;

    static readonly Color[] walls = [Color.Rgb(178, 186, 192), Color.Rgb(196, 194, 184), Color.Rgb(164, 176, 170), Color.Rgb(206, 200, 188)];
    static readonly Color[] roofs = [Color.Rgb(132, 142, 150), Color.Rgb(146, 130, 118), Color.Rgb(118, 136, 146)];
    static readonly Color skylight = Color.Rgb(150, 168, 180);
    static readonly Color gate = Color.Rgb(104, 112, 118);

    public static void Build(Plot plot, in Lot lot, ref Dice dice)
    {
        float depth = lot.Depth - 4, eaves = dice.Between(4.5f, 6.5f);
        int teeth = (int)((lot.Width - 3) / ToothWidth);
        Lot hall = lot.Part(0, 0, teeth * ToothWidth, depth);
        (float x, float z) = (hall.Width / 2, depth / 2);
        (Color wall, Color roof) = (dice.Of(walls), dice.Of(roofs));
        Shape far = plot.Far;
        far.Walls(hall, new(-x, -lot.Drop - 0.3f, -z), new(x, eaves, z), wall);
        for (int tooth = 0; tooth < teeth; tooth++)
        {
            float left = tooth * ToothWidth - x, right = left + ToothWidth;
            Vector3 a = hall.At(left, eaves, -z), b = hall.At(left, eaves, z), c = hall.At(left, eaves + ToothHeight, z), d = hall.At(left, eaves + ToothHeight, -z);
            far.Quad(b, c, d, a, skylight);
            far.Quad(d, c, hall.At(right, eaves, z), hall.At(right, eaves, -z), roof);
            far.Triangle(a, d, hall.At(right, eaves, -z), wall).Triangle(hall.At(right, eaves, z), c, b, wall);
        }
        plot.Near.Windows(hall, teeth * 2, 2.2f, eaves - 2.2f, eaves - 1, ref dice);
        plot.Near.Windows(hall.FromBehind(), teeth * 2, 2.2f, eaves - 2.2f, eaves - 1, ref dice);
        plot.Near.FrontPanel(hall with { Depth = depth + 0.08f }, -x + 1.5f, 0, -x + 6.5f, 3.8f, gate);
    }
}
