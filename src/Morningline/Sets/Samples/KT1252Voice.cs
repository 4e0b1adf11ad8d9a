namespace Morningline.Sets;

/// <summary>The KT1252's inverter sings: three held notes, and then ever fewer pulses a turn.</summary>
static class KT1252Voice
{
    const double Loud = 0.11;

    static readonly Gearing gears = new(95, 15);

    public static SampleSet Cars { get; } = new()
    {
        { "KO8000Motor_Run0_1", () => Wheels.Roll(roar: 300, gears, whine: 0.3, joints: 6.8).Loud(0.05) },
        { "Air", () => Air.Hiss(3200) },
        { "KT1252DoorOpen", () => Doors.Open(700, 190, 14) },
        { "KT1252DoorClose", () => Doors.Close(700, 190) },
    };

    public static SampleSet Motors { get; } = new()
    {
        { "Motor_aVVVF0", () => Held(6, 466) },
        { "Motor_aVVVF1", () => Held(11, 622) },
        { "Motor_aVVVF2", () => Held(18, 784) },
        { "Motor_aHentyo0", () => Bound(20, 21) },
        { "Motor_aHentyo1", () => Bound(21, 15) },
        { "Motor_aHentyo2", () => Bound(25.4, 9) },
        { "Motor_a32", () => Bound(32, 3) },
        { "Motor_a38", () => Bound(38, 1) },
        { "Motor_a48", () => Bound(48, 1) },
        { "Motor_a63_2", () => Bound(63, 1) },
        { "Motor_a78_2", () => Bound(78, 1) },
        { "Motor_a97_2", () => Bound(97, 1) },
        { "Motor_g41", () => Bound(41, 1) },
        { "Motor_gHentyo1", () => Bound(40, 3) },
        { "Motor_gHentyo2", () => Bound(32, 9) },
        { "Motor_gHentyo3", () => Bound(26, 15) },
        { "Motor_gHentyo4", () => Bound(16, 21) },
    };

    /// <summary>A note that stays while the train gathers speed.</summary>
    static Wave Held(double speed, double note) => Inverter.Note(gears.Rotor(speed), note, speed / 45).About(900, 0.6).Below(1800).LoudAt(speed, 0.7 * Loud);

    /// <summary>A note bound to the speed by the number of pulses.</summary>
    static Wave Bound(double speed, int pulses) =>
        Inverter.Hum(gears.Rotor(speed), pulses, Math.Min(speed / 45, 1)).About(700, 0.6).Below(3500).Loud(1).Gears(gears.Teeth(speed), 0.5).LoudAt(speed, Loud);
}
