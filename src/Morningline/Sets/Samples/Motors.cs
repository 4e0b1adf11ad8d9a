namespace Morningline.Sets;

/// <summary>What the motors of all series have in common.</summary>
static class Motors
{
    /// <summary>How steeply they grow louder with the speed: less than the wheels, which drown them in the end.</summary>
    const double Growth = 0.4;

    /// <summary>Adds teeth under load that meet so often a second: where they only sing along with the wheels, they now grind.</summary>
    public static Wave Gears(this Wave wave, double toothFrequency, double level) =>
        wave.Add(wave.EmptyCopy().Noise(1).About(toothFrequency, 12).Add(wave.EmptyCopy().Noise(1).About(2 * toothFrequency, 12), 0.4).Below(3 * toothFrequency).Loud(level));

    /// <summary>Makes it as loud as a motor at a speed that has such a level at 50 km/h.</summary>
    public static Wave LoudAt(this Wave wave, double speed, double level) => wave.Loud(level * Math.Pow(speed / 50, Growth));
}
