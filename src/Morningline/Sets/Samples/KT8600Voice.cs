namespace Morningline.Sets;

/// <summary>The KT8600's gears growl, and its brushes hiss.</summary>
static class KT8600Voice
{
    static readonly Gearing gears = new(88, 15);

    public static SampleSet Cars { get; } = new()
    {
        { "KO6000Motor_Run0", () => Wheels.Roll(roar: 350, gears, whine: 0.3, joints: 7.2).Loud(0.052) },
        { "KO6000_Air", () => Air.Hiss(1900) },
        { "KO6000DoorO", () => Doors.Open(950, 240, 9) },
        { "KO6000DoorC", () => Doors.Close(950, 240) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Motor_108", () => Run(10.8) },
        { "Motor_131", () => Run(13.1) },
        { "Motor_182", () => Run(18.2) },
        { "Motor_364", () => Run(36.4) },
        { "Motor_514", () => Run(51.4) },
        { "Motor_704", () => Run(70.4) },
    };

    /// <summary>Once a turn, the pinion presses harder.</summary>
    static Wave Run(double speed) =>
        Wave.Loop(2.5, gears.Motor(speed)).Noise(1).About(speed * 25, 0.8).Below(speed * 50).Loud(0.4).Gears(gears.Teeth(speed), 1.2)
            .Shape(time => 1 + 0.45 * Math.Sin(Math.Tau * gears.Motor(speed) * time)).LoudAt(speed, 0.055);
}
