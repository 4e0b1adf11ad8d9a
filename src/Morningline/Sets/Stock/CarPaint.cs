using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Colours in the light that falls on a car.</summary>
static class CarPaint
{
    /// <summary>What lamps give inside a car. By day it is dark in there, compared with outside, and after dusk and in tunnels it is bright: so the colours are darkened as much as the lamps are strong.</summary>
    const float IndoorLamps = 2.5f;

    /// <summary>Lamps beside the line let one tell a train's colours at night.</summary>
    public static readonly Exposure Outside = new(1, 0.35f);

    public static readonly Exposure Inside = new(1, IndoorLamps);

    public static readonly Color Glass = Color.Rgb(34, 42, 50);

    public static readonly Color Gear = Color.Rgb(62, 64, 68);

    /// <summary>A lit saloon through its windows, as one sees it from afar.</summary>
    public static readonly Color Saloon = InSaloon(150, 142, 126);

    public static Color InSaloon(int r, int g, int b) => InSaloon(Color.Rgb(r, g, b));

    public static Color InSaloon(Color color) => Color.Lerp(Color.Black, color, 1 / IndoorLamps);

    public static Color Shaded(this Color color, float shade) => Color.Lerp(color, Gear, shade);
}
