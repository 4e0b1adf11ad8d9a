namespace Morningline.Sets;

/// <summary>The KT50000 hardly hums at all.</summary>
static class KT50000Voice
{
    const double Loud = 0.035;

    /// <summary>The note on which power and braking meet.</summary>
    const double Middle = 638;

    static readonly Gearing gears = new(99, 16);

    public static SampleSet Cars { get; } = new()
    {
        { "Run_90", () => Wheels.Roll(roar: 200, gears, whine: 0.2, joints: 6.2).Loud(0.038) },
        { "Brake1", () => Air.Hiss(4200) },
        { "Door_Open", () => Doors.Open(380, 110, 24) },
        { "Door_Close", () => Doors.Close(380, 110) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Accel_5", () => Held(440) },
        { ["Accel_15", "Decel_10"], () => Held(Middle) },
        { "Accel_Async_25", () => Held(880) },
        { "Accel_Motor_25", () => Run(35) },
        { "Accel_Motor_55", () => Run(55) },
        { "Motor_90", () => Run(90) },
        { "Decel_5", () => Held(372) },
    };

    static Wave Held(double note) => Wave.Loop(2.5).Tone(note, 1).Tone(note * 2, 0.15).Tone(note + 1, 0.25).Loud(Loud * 0.7);

    static Wave Run(double speed) => Wave.Loop(2.5).Tones(6 * gears.Rotor(speed), 1, 0.3, 2).Gears(gears.Teeth(speed), 1).LoudAt(speed, Loud);
}
