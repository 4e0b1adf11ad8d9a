namespace Morningline.Sets;

/// <summary>How the motors of a series turn its axles: each drives a gear wheel by a pinion.</summary>
sealed record Gearing(int WheelTeeth, int PinionTeeth)
{
    /// <summary>In a second, on wheels of 86 cm.</summary>
    const double AxleTurnsAKmh = 1 / 3.6 / (Math.PI * 0.86);

    public double ToothFrequency(double speed) => speed * AxleTurnsAKmh * WheelTeeth;

    public double MotorFrequency(double speed) => ToothFrequency(speed) / PinionTeeth;

    /// <summary>How often a motor of four poles looks the same to the current that turns it.</summary>
    public double RotorFrequency(double speed) => 2 * MotorFrequency(speed);
}
