namespace Morningline.Sets;

/// <summary>Wheels on rails, as at 95 km/h: the roar, the gears that turn along, and the joints.</summary>
static class Wheels
{
    const double Speed = 95;

    /// <summary>In metres a second.</summary>
    const double Pace = Speed / 3.6;

    /// <summary>In metres, as are the axles' distances behind the foremost one.</summary>
    const double Rail = 25;

    const int Rails = 8;

    /// <summary>Both bogies of the first car and the next one's first, with how loud they are in the cab.</summary>
    static readonly (double Behind, double Level)[] axles = [(0, 1), (2.1, 0.9), (13.8, 0.4), (15.9, 0.36), (20, 0.2), (22.1, 0.18)];

    /// <param name="roar">The height of the roar.</param>
    /// <param name="whine">How loud the gears are beside the roar.</param>
    /// <param name="joints">And the joints.</param>
    public static Wave Roll(double roar, Gearing gears, double whine, double joints)
    {
        Wave rolling = Wave.Loop(Rails * Rail / Pace).Noise(1).About(roar, 0.5, below: 0.2).About(1500, 0.5, below: 1, above: 0.3)
            // Hardly heard at speed, this is what is left of the rolling in the last metres.
            .About(8000, 0.7, below: 1, above: 4).Above(80).Loud(1);
        rolling.Tones(gears.Teeth(Speed), whine, 0.5, 4);
        Wave knock = Wave.Once(0.2).Noise(1).About(700, 0.35).Above(350).Fade(0.03).Peak(1);
        Random wear = new(4);
        for (int rail = 0; rail < Rails; rail++)
        {
            double worn = joints * (0.7 + 0.6 * wear.NextDouble());
            foreach ((double behind, double level) in axles)
                rolling.Add(knock, worn * level, (rail * Rail + behind) / Pace);
        }
        return rolling;
    }
}
