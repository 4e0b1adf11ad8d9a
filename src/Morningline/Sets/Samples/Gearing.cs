namespace Morningline.Sets;

/// <summary>How the motors of a series turn its axles: by the teeth of a gear wheel and those of the pinion that drives it.</summary>
sealed record Gearing(int Wheel, int Pinion)
{
    /// <summary>An axle whose wheels measure 86 cm turns so often a second at 1 km/h.</summary>
    const double Axle = 1 / 3.6 / (Math.PI * 0.86);

    /// <summary>How often a second two teeth meet.</summary>
    public double Teeth(double speed) => speed * Axle * Wheel;

    public double Motor(double speed) => Teeth(speed) / Pinion;

    /// <summary>How often a motor of four poles looks the same to the current that turns it.</summary>
    public double Rotor(double speed) => 2 * Motor(speed);
}
