using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The colours of the land in early summer, when the rice has just been planted.</summary>
static class LandColors
{
    public static readonly Color Water = Color.Rgb(122, 152, 172);
    public static readonly Color Concrete = Color.Rgb(178, 176, 168);

    /// <summary>The colours of each cover change from one to the other and back over so many metres.</summary>
    const double Change = 160;

    static readonly (Color One, Color Other) grass = (Color.Rgb(136, 160, 106), Color.Rgb(152, 170, 116));
    static readonly (Color One, Color Other) wood = (Color.Rgb(84, 112, 74), Color.Rgb(108, 132, 82));
    static readonly (Color One, Color Other) town = (Color.Rgb(172, 168, 160), Color.Rgb(184, 178, 168));

    static readonly Color[] paddies =
    [
        Color.Rgb(146, 172, 104), Color.Rgb(158, 182, 114), Color.Rgb(138, 164, 102), Color.Rgb(150, 172, 150), Color.Rgb(152, 178, 108), Color.Rgb(170, 166, 124), Color.Rgb(160, 178, 164),
    ];

    public static Color Grass(double x, double z) => Blend(grass, x, z);

    /// <summary>A rice field's colour: some stand under water, some lie fallow.</summary>
    public static Color Paddy(uint field) => paddies[field % (uint)paddies.Length];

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
        Color.Lerp(colors.One, colors.Other, Noise.At(x, z, Change) / 2 + 0.5f);
}
