namespace Morningline.Sets;

/// <summary>Wheels on rails, as at 95 km/h: the roar, the gears that turn along, and the joints.</summary>
static class Wheels
{
    const double Speed = 95 / 3.6;

    /// <summary>In metres, as are the axles' distances behind the foremost one.</summary>
    const double Rail = 25;

    const int Rails = 8;
    const double Seconds = Rails * Rail / Speed;

    /// <summary>Both bogies of the first car and the next one's first, with how loud they are in the cab.</summary>
    static readonly (double Behind, double Level)[] axles = [(0, 1), (2.1, 0.9), (13.8, 0.4), (15.9, 0.36), (20, 0.2), (22.1, 0.18)];

    /// <summary>How fast the wheels turn beside each other, and how loud their gears are.</summary>
    static readonly (double Wear, double Level)[] gearing = [(1, 1), (0.997, 0.35), (1.002, 0.35)];

    /// <param name="roar">The height of the roar.</param>
    /// <param name="gears">How often their teeth meet in a second.</param>
    /// <param name="whine">How loud the gears are beside the roar.</param>
    /// <param name="joints">And the joints.</param>
    public static Wave Roll(double roar, double gears, double whine, double joints)
    {
        Wave rolling = Wave.Loop(Seconds).Noise(1).Below(roar).About(roar, 0.4).Loud(1);
        rolling.Add(Wave.Loop(Seconds).Noise(1).Below(160).Loud(0.5));
        // Hardly heard at speed, this is what is left of the rolling at a walking pace.
        rolling.Add(Wave.Loop(Seconds).Noise(1).Above(1800).Loud(0.2));
        rolling.Gears(gears, whine);
        Wave knock = Wave.Once(0.12).Noise(1).About(1100, 1.5).Fade(0.012).Peak(1);
        knock.Add(Wave.Once(0.12).Tone(190, 0.6).Tone(430, 0.6).Fade(0.018));
        Random wear = new(4);
        for (int rail = 0; rail < Rails; rail++)
        {
            double worn = joints * (0.7 + 0.6 * wear.NextDouble());
            foreach ((double behind, double level) in axles)
                rolling.Add(knock, worn * level, (rail * Rail + behind) / Speed);
        }
        return rolling;
    }

    /// <summary>Adds teeth that meet so often a second. No two wheels are worn alike, so the gears of a train are never quite in tune.</summary>
    public static Wave Gears(this Wave wave, double teeth, double level)
    {
        foreach ((double wear, double share) in gearing)
            wave.Tones(teeth * wear, level * share, 0.5, 4);
        return wave;
    }
}
