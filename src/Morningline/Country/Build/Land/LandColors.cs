using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The colours of the land in early summer, when the rice has just been planted.</summary>
static class LandColors
{
    public static readonly Color Water = Color.Rgb(122, 152, 172);
    public static readonly Color Concrete = Color.Rgb(178, 176, 168);

    const double ShadeWavelength = 160;

    /// <summary>Each changes between two shades.</summary>
    static readonly (Color One, Color Other) grass = (Color.Rgb(136, 160, 106), Color.Rgb(152, 170, 116));
    static readonly (Color One, Color Other) wood = (Color.Rgb(80, 104, 60), Color.Rgb(102, 124, 70));
    static readonly (Color One, Color Other) town = (Color.Rgb(172, 168, 160), Color.Rgb(184, 178, 168));

    /// <summary>Rice: most of it so young that one sees the water between the plants, some of it older. Where wheat stood in winter, it is ripe, or the earth has been ploughed for the rice.</summary>
    static readonly Crop[] paddies =
    [
        new(Color.Rgb(122, 150, 112), Surface.Flooded), new(Color.Rgb(138, 162, 98), Surface.Planted), new(Color.Rgb(116, 140, 116), Surface.Flooded), new(Color.Rgb(122, 148, 88), Surface.Planted),
        new(Color.Rgb(130, 158, 108), Surface.Flooded), new(Color.Rgb(150, 170, 108), Surface.Planted), new(Color.Rgb(186, 172, 112), Surface.Planted), new(Color.Rgb(126, 154, 112), Surface.Flooded),
        new(Color.Rgb(134, 160, 94), Surface.Planted), new(Color.Rgb(146, 134, 110), Surface.Planted), new(Color.Rgb(118, 146, 112), Surface.Flooded),
    ];

    /// <summary>Vegetables, tea, ripe barley, and earth that has just been ploughed.</summary>
    static readonly Crop[] beds =
    [
        new(Color.Rgb(136, 158, 100), Surface.Planted), new(Color.Rgb(112, 142, 84), Surface.Planted), new(Color.Rgb(148, 166, 108), Surface.Planted), new(Color.Rgb(184, 170, 116), Surface.Planted),
        new(Color.Rgb(124, 146, 92), Surface.Planted), new(Color.Rgb(152, 138, 114), Surface.Planted), new(Color.Rgb(142, 166, 110), Surface.Planted),
    ];

    public static Color Grass(double x, double z) => Blend(grass, x, z);

    /// <summary>What grows on a flat field.</summary>
    public static Crop Paddy(uint field) => paddies[field % (uint)paddies.Length];

    /// <summary>What grows on a slope.</summary>
    public static Crop Bed(uint field) => beds[field % (uint)beds.Length];

    /// <summary>What the ground looks like at a place where this lies on it.</summary>
    public static Color Of(in Patch patch, double x, double z) => patch.Cover switch
    {
        Cover.Wood => Blend(wood, x, z),
        // Between scattered houses one sees their gardens.
        Cover.Town => Color.Lerp(Grass(x, z), Blend(town, x, z), 0.3f + patch.Density * 0.7f),
        Cover.Water => Water,
        _ => Grass(x, z),
    };

    static Color Blend((Color One, Color Other) colors, double x, double z) =>
        Color.Lerp(colors.One, colors.Other, Noise.Waves(x, z, ShadeWavelength) / 2 + 0.5f);
}
