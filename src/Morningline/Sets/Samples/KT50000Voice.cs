namespace Morningline.Sets;

/// <summary>The KT50000 hardly hums at all.</summary>
static class KT50000Voice
{
    const double Loud = 0.035;

    /// <summary>The note on which power and braking meet.</summary>
    const double Middle = 638;

    public static SampleSet Cars { get; } = new()
    {
        { "Run_90", () => Wheels.Roll(roar: 480, gears: 1045, whine: 0.08, joints: 3).Loud(0.04) },
        { "Brake1", () => Air.Hiss(4200) },
        { "Door_Open", () => Doors.Open(380, 110) },
        { "Door_Close", () => Doors.Close(380, 110) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Accel_5", () => Held(440) },
        { "Accel_15", () => Held(Middle) },
        { "Accel_Async_25", () => Held(880) },
        { "Accel_Motor_25", () => Run(35) },
        { "Accel_Motor_55", () => Run(55) },
        { "Motor_90", () => Run(90) },
        { "Decel_5", () => Held(372) },
        { "Decel_10", () => Held(Middle) },
    };

    static Wave Held(double note) => Wave.Loop(2.5).Tone(note, 1).Tone(note * 2, 0.15).Tone(note + 1, 0.25).Loud(Loud * 0.7);

    static Wave Run(double speed) => Wave.Loop(2.5).Noise(1).About(speed * 9, 1).Loud(0.25).Gears(speed * 11, 1).Below(1500).Loud(Loud);
}
