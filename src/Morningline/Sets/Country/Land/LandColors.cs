using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The colours of the land in early summer, when the rice has just been planted.</summary>
static class LandColors
{
    public static readonly Color Grass = Color.Rgb(142, 164, 114);
    public static readonly Color Water = Color.Rgb(126, 156, 176);

    static readonly Color[] fields = [Color.Rgb(148, 172, 106), Color.Rgb(160, 180, 118), Color.Rgb(138, 162, 104), Color.Rgb(164, 182, 168), Color.Rgb(150, 174, 112), Color.Rgb(172, 166, 126)];
    static readonly Color[] woods = [Color.Rgb(92, 120, 78), Color.Rgb(100, 126, 80), Color.Rgb(86, 114, 78), Color.Rgb(106, 130, 82)];
    static readonly Color[] towns = [Color.Rgb(176, 172, 166), Color.Rgb(166, 164, 162), Color.Rgb(184, 178, 170), Color.Rgb(160, 162, 164)];

    /// <summary>What a stretch of land looks like as a whole.</summary>
    /// <param name="chance">Neighbours differ a little by it.</param>
    public static Color Of(in Patch patch, uint chance) => patch.Cover switch
    {
        Cover.Field => Pick(fields, chance),
        Cover.Wood => Pick(woods, chance),
        // Between scattered houses one sees their gardens.
        Cover.Town => Color.Lerp(Grass, Pick(towns, chance), 0.4f + patch.Density * 0.6f),
        Cover.Park => Grass,
        _ => Water,
    };

    static Color Pick(Color[] colors, uint chance) => colors[chance % (uint)colors.Length];
}
