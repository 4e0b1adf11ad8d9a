namespace Morningline.Sets;

/// <summary>The KT1252's inverter sings: three held notes, and then ever fewer pulses a turn.</summary>
static class KT1252Voice
{
    const double MotorLevel = 0.11;

    static readonly Gearing gears = new(95, 15);

    public static SampleSet Cars { get; } = new()
    {
        { "KO8000Motor_Run0_1", () => Wheels.Roll(roarFrequency: 300, gears, whineLevel: 0.3, jointLevel: 6.8).Loud(0.05) },
        { "Air", () => Air.Hiss(3200) },
        { "KT1252DoorOpen", () => Doors.Open(700, 190, 14) },
        { "KT1252DoorClose", () => Doors.Close(700, 190) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Motor_aVVVF0", () => HeldNote(6, 466) },
        { "Motor_aVVVF1", () => HeldNote(11, 622) },
        { "Motor_aVVVF2", () => HeldNote(18, 784) },
        { "Motor_aHentyo0", () => BoundNote(20, 21) },
        { "Motor_aHentyo1", () => BoundNote(21, 15) },
        { "Motor_aHentyo2", () => BoundNote(25.4, 9) },
        { "Motor_a32", () => BoundNote(32, 3) },
        { "Motor_a38", () => BoundNote(38, 1) },
        { "Motor_a48", () => BoundNote(48, 1) },
        { "Motor_a63_2", () => BoundNote(63, 1) },
        { "Motor_a78_2", () => BoundNote(78, 1) },
        { "Motor_a97_2", () => BoundNote(97, 1) },
        { "Motor_g41", () => BoundNote(41, 1) },
        { "Motor_gHentyo1", () => BoundNote(40, 3) },
        { "Motor_gHentyo2", () => BoundNote(32, 9) },
        { "Motor_gHentyo3", () => BoundNote(26, 15) },
        { "Motor_gHentyo4", () => BoundNote(16, 21) },
    };

    /// <summary>A note that stays while the train gathers speed.</summary>
    static Wave HeldNote(double speed, double note) => Inverter.Note(gears.RotorFrequency(speed), note, speed / 45).About(900, 0.6).Below(1800).LoudAt(speed, 0.7 * MotorLevel);

    /// <summary>A note bound to the speed by the number of pulses.</summary>
    static Wave BoundNote(double speed, int pulsesATurn) =>
        Inverter.Hum(gears.RotorFrequency(speed), pulsesATurn, Math.Min(speed / 45, 1)).About(700, 0.6).Below(3500).Loud(1).Gears(gears.ToothFrequency(speed), 0.5).LoudAt(speed, MotorLevel);
}
