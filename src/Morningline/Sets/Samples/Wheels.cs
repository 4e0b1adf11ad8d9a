namespace Morningline.Sets;

/// <summary>Wheels on rails at speed: the roar, the gears that turn along, and the joints.</summary>
static class Wheels
{
    const double Kmh = 95;
    const double MetresASecond = Kmh / 3.6;
    const double RailMetres = 25;
    const int Rails = 8;

    /// <summary>Both bogies of the first car and the next one's first, with how loud they are in the cab.</summary>
    static readonly (double MetresBehind, double Level)[] axles = [(0, 1), (2.1, 0.9), (13.8, 0.4), (15.9, 0.36), (20, 0.2), (22.1, 0.18)];

    /// <param name="whineLevel">Beside a roar of 1; <paramref name="jointLevel"/> likewise.</param>
    public static Wave Roll(double roarFrequency, Gearing gears, double whineLevel, double jointLevel)
    {
        Wave rolling = Wave.Loop(Rails * RailMetres / MetresASecond).Noise(1).About(roarFrequency, 0.5, below: 0.2).About(1500, 0.5, below: 1, above: 0.3)
            // Hardly heard at speed, this is what is left of the rolling in the last metres.
            .About(8000, 0.7, below: 1, above: 4).Above(80).Loud(1);
        rolling.Tones(gears.ToothFrequency(Kmh), whineLevel, 0.5, 4);
        Wave knock = Wave.Once(0.2).Noise(1).About(700, 0.35).Above(350).Fade(0.03).Peak(1);
        Random wear = new(4);
        for (int rail = 0; rail < Rails; rail++)
        {
            double worn = jointLevel * (0.7 + 0.6 * wear.NextDouble());
            foreach ((double metresBehind, double level) in axles)
                rolling.Add(knock, worn * level, (rail * RailMetres + metresBehind) / MetresASecond);
        }
        return rolling;
    }
}
