namespace Morningline.Sets;

/// <summary>The KT8600's gears growl, and its brushes hiss.</summary>
static class KT8600Voice
{
    static readonly Gearing gears = new(88, 15);

    public static SampleSet Cars { get; } = new()
    {
        { "KO6000Motor_Run0", () => Wheels.Roll(roarFrequency: 350, gears, whineLevel: 0.3, jointLevel: 7.2).Loud(0.052) },
        { "KO6000_Air", () => Air.Hiss(1900) },
        { "KO6000DoorO", () => Doors.Open(950, 240, 9) },
        { "KO6000DoorC", () => Doors.Close(950, 240) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Motor_108", () => Running(10.8) },
        { "Motor_131", () => Running(13.1) },
        { "Motor_182", () => Running(18.2) },
        { "Motor_364", () => Running(36.4) },
        { "Motor_514", () => Running(51.4) },
        { "Motor_704", () => Running(70.4) },
    };

    /// <summary>Once a turn, the pinion presses harder.</summary>
    static Wave Running(double speed) =>
        Wave.Loop(2.5, gears.MotorFrequency(speed)).Noise(1).About(speed * 25, 0.8).Below(speed * 50).Loud(0.4).Gears(gears.ToothFrequency(speed), 1.2)
            .Envelope(time => 1 + 0.45 * Math.Sin(Math.Tau * gears.MotorFrequency(speed) * time)).LoudAt(speed, 0.055);
}
