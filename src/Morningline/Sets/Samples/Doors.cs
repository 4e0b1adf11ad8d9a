namespace Morningline.Sets;

/// <summary>Doors: air lets them go, they run in their rails, and come to a stop.</summary>
static class Doors
{
    /// <summary>While they stand open, the compressor fills the air again.</summary>
    /// <param name="rattle">The height of the leaves' rattling.</param>
    /// <param name="thud">And of the blow at the end.</param>
    /// <param name="strokes">How often a second the compressor presses.</param>
    public static Wave Open(double rattle, double thud, double strokes) =>
        Wave.Once(16).Add(Valve()).Add(Leaves(1.5, rattle), at: 0.2).Add(Thud(thud), 0.5, at: 1.65).Peak(0.13)
            .Add(Air.Compressor(13.5, strokes), 0.006, at: 2);

    /// <summary>The leaves meet just before the doors count as closed.</summary>
    public static Wave Close(double rattle, double thud) =>
        Valve().Add(Leaves(2.7, rattle), at: 0.3).Add(Thud(thud), 0.8, at: 2.95).Add(Thud(thud * 1.1), 0.4, at: 3.06).Peak(0.15);

    static Wave Valve() => Wave.Once(3.5).Noise(0.5).Above(3000).Fade(0.09);

    static Wave Leaves(double seconds, double rattle) =>
        Wave.Once(seconds).Noise(1).About(rattle, 0.8).Peak(0.35)
            .Shape(time => Math.Sqrt(Math.Sin(Math.PI * time / seconds)) * (0.8 + 0.2 * Math.Sin(time * 70)));

    static Wave Thud(double height) =>
        Wave.Once(0.4).Tone(height, 1).Tone(height * 2.3, 0.5).Fade(0.05).Add(Wave.Once(0.1).Noise(1).About(1400, 1).Fade(0.01));
}
