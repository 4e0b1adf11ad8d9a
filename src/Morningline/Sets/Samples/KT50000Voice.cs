namespace Morningline.Sets;

/// <summary>The KT50000 hardly hums at all.</summary>
static class KT50000Voice
{
    const double MotorLevel = 0.035;

    static readonly Gearing gears = new(99, 16);

    public static SampleSet Cars { get; } = new()
    {
        { "Run_90", () => Wheels.Roll(roarFrequency: 200, gears, whineLevel: 0.2, jointLevel: 6.2).Loud(0.038) },
        { "Brake1", () => Air.Hiss(4200) },
        { "Door_Open", () => Doors.Open(380, 110, 24) },
        { "Door_Close", () => Doors.Close(380, 110) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Accel_5", () => HeldNote(440) },
        { ["Accel_15", "Decel_10"], () => HeldNote(638) },
        { "Accel_Async_25", () => HeldNote(880) },
        { "Accel_Motor_25", () => Running(35) },
        { "Accel_Motor_55", () => Running(55) },
        { "Motor_90", () => Running(90) },
        { "Decel_5", () => HeldNote(372) },
    };

    static Wave HeldNote(double note) => Wave.Loop(2.5).Tone(note, 1).Tone(note * 2, 0.15).Tone(note + 1, 0.25).Loud(MotorLevel * 0.7);

    static Wave Running(double speed) => Wave.Loop(2.5).Tones(6 * gears.RotorFrequency(speed), 1, 0.3, 2).Gears(gears.ToothFrequency(speed), 1).LoudAt(speed, MotorLevel);
}
