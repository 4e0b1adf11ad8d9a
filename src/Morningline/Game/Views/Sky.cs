using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Gives the world the light of the hour: its object turns with the sun.</summary>
public sealed class Sky : Component
{
    static readonly Color dawn = Color.Rgb(240, 204, 158);
    static readonly Color day = Color.Rgb(208, 218, 214);
    static readonly Color night = Color.Rgb(28, 42, 64);
    static readonly Color dawnZenith = Color.Rgb(98, 132, 170);
    static readonly Color dayZenith = Color.Rgb(104, 150, 196);
    static readonly Color lowSun = Color.Rgb(255, 214, 160);
    static readonly Color highSun = Color.Rgb(255, 246, 230);

    protected override void Update()
    {
        Vector3 sun = -Transform.Forward;
        Daylight.Sun = sun;
        // The sine of the sun's height: full day from a third on, night a tenth below the horizon.
        float light = Math.Clamp(sun.Y * 10 + 1, 0, 1);
        float noon = Math.Clamp(sun.Y * 3, 0, 1);
        Daylight.Lamps = 1 - light;
        Daylight.SunColor = Color.Lerp(night, Color.Lerp(lowSun, highSun, noon), light);
        Daylight.Horizon = Color.Lerp(night, Color.Lerp(dawn, day, noon), light);
        Daylight.Zenith = Color.Lerp(night, Color.Lerp(dawnZenith, dayZenith, noon), light);
    }
}
