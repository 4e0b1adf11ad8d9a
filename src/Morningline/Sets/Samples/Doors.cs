namespace Morningline.Sets;

/// <summary>Doors: air lets them go, they run in their rails, and come to a stop.</summary>
static class Doors
{
    /// <summary>While they stand open, the compressor fills the air again.</summary>
    public static Wave Open(double rattleFrequency, double thudFrequency, double strokesASecond) =>
        Wave.Once(16).Add(Valve()).Add(Leaves(1.5, rattleFrequency), at: 0.2).Add(Thud(thudFrequency), 0.5, at: 1.65).Peak(0.13)
            .Add(Air.Compressor(13.5, strokesASecond), 0.006, at: 2);

    /// <summary>The leaves meet just before the doors count as closed.</summary>
    public static Wave Close(double rattleFrequency, double thudFrequency) =>
        Valve().Add(Leaves(2.7, rattleFrequency), at: 0.3).Add(Thud(thudFrequency), 0.8, at: 2.95).Add(Thud(thudFrequency * 1.1), 0.4, at: 3.06).Peak(0.15);

    static Wave Valve() => Wave.Once(3.5).Noise(0.5).Above(3000).Fade(0.09);

    static Wave Leaves(double seconds, double frequency) =>
        Wave.Once(seconds).Noise(1).About(frequency, 0.8).Peak(0.35)
            .Envelope(time => Math.Sqrt(Math.Sin(Math.PI * time / seconds)) * (0.8 + 0.2 * Math.Sin(time * 70)));

    static Wave Thud(double frequency) =>
        Wave.Once(0.4).Tone(frequency, 1).Tone(frequency * 2.3, 0.5).Fade(0.05).Add(Wave.Once(0.1).Noise(1).About(1400, 1).Fade(0.01));
}
