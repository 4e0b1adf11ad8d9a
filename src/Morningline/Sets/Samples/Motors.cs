namespace Morningline.Sets;

/// <summary>The motors of the five series. Each sample sounds as at one speed; played as much faster as the train runs, it meets its neighbours.</summary>
static class Motors
{
    // The sets measure their currents by different scales, and the samples make up for it.
    const double Loud1252 = 0.18, Loud22000 = 0.065, Loud50000 = 0.045, Loud8600 = 0.1, Loud9020 = 0.2;

    const double Seconds = 2.5;

    /// <summary>How fast the wheels of a car turn beside each other, and how loud they are.</summary>
    static readonly (double Wear, double Level)[] wheels = [(1, 1), (0.997, 0.35), (1.002, 0.35)];

    /// <summary>The KT1252's inverter sings: three held notes, and then ever fewer pulses a turn.</summary>
    public static SampleSet KT1252 { get; } = new()
    {
        { "Motor_aVVVF0", () => Held1252(6, 233) },
        { "Motor_aVVVF1", () => Held1252(11, 311) },
        { "Motor_aVVVF2", () => Held1252(18, 392) },
        { "Motor_aHentyo0", () => Sung1252(20, 21) },
        { "Motor_aHentyo1", () => Sung1252(21, 15) },
        { "Motor_aHentyo2", () => Sung1252(25.4, 9) },
        { "Motor_a32", () => Sung1252(32, 3) },
        { "Motor_a38", () => Sung1252(38, 1) },
        { "Motor_a48", () => Sung1252(48, 1) },
        { "Motor_a63_2", () => Sung1252(63, 1) },
        { "Motor_a78_2", () => Sung1252(78, 1) },
        { "Motor_a97_2", () => Sung1252(97, 1) },
        { "Motor_g41", () => Sung1252(41, 1) },
        { "Motor_gHentyo1", () => Sung1252(40, 3) },
        { "Motor_gHentyo2", () => Sung1252(32, 9) },
        { "Motor_gHentyo3", () => Sung1252(26, 15) },
        { "Motor_gHentyo4", () => Sung1252(16, 21) },
    };

    /// <summary>The KT22000's inverter growls at depth until its motors have come up to speed.</summary>
    public static SampleSet KT22000 { get; } = new()
    {
        { "hidouki_0", () => Held22000(5, 98) },
        { "hidouki_1", () => Held22000(16, 131) },
        { "hidouki_2", () => Held22000(26, 196) },
        { "mt_330", () => Run22000(33) },
        { "mt_361", () => Run22000(36.1) },
        { "mt_396", () => Run22000(39.6) },
        { "mt_449", () => Run22000(44.9) },
        { "mt_629", () => Run22000(62.9) },
        { "mt_890", () => Run22000(89) },
    };

    /// <summary>The KT50000 hardly hums at all.</summary>
    public static SampleSet KT50000 { get; } = new()
    {
        { "Accel_5", () => Held50000(440) },
        { "Accel_15", () => Held50000(638) },
        { "Accel_Async_25", () => Held50000(880) },
        { "Accel_Motor_25", () => Run50000(35) },
        { "Accel_Motor_55", () => Run50000(55) },
        { "Motor_90", () => Run50000(90) },
        { "Decel_5", () => Held50000(372) },
        { "Decel_10", () => Held50000(638) },
    };

    /// <summary>The KT8600's gears growl hard, and its commutators hiss.</summary>
    public static SampleSet KT8600 { get; } = new()
    {
        { "Motor_108", () => Run8600(10.8) },
        { "Motor_131", () => Run8600(13.1) },
        { "Motor_182", () => Run8600(18.2) },
        { "Motor_364", () => Run8600(36.4) },
        { "Motor_514", () => Run8600(51.4) },
        { "Motor_704", () => Run8600(70.4) },
    };

    /// <summary>The KT9020's inverter whines up to one high note, holds it, and lets go.</summary>
    public static SampleSet KT9020 { get; } = new()
    {
        { "Cutting1_rev2_1x", () => Whine9020(9, Note9020 / 2.929) },
        { "Motor_v13", () => Whine9020(16, Note9020) },
        { "Motor_gHentyo3", () => Sung9020(15, 27) },
        { "Motor_a32", () => Sung9020(32, 9) },
        { "Motor_a38", () => Sung9020(38, 9) },
        { "Motor_a48", () => Sung9020(48, 3) },
        { "Motor_a63_2", () => Sung9020(63, 1) },
        { "Motor_a78_2", () => Sung9020(78, 1) },
        { "Motor_a97_2", () => Sung9020(97, 1) },
        { "Motor_g41", () => Sung9020(17, 9) },
        { "Motor_Deceleration25", () => Whine9020(16, Note9020) },
        { "Motor_Deceleration38", () => Whine9020(26, Note9020 * 0.75) },
        { "D60", () => Sung9020(40, 9) },
        { "Motor_D20", () => Sung9020(9, 27) },
        { "Shut", () => Wave.Once(0.7).Noise(1).About(900, 1.5).Fade(0.05).Add(Wave.Once(0.6).Tone(Note9020 / 2, 0.3).Fade(0.12)).Peak(0.3) },
    };

    const double Note9020 = 1046;

    static Wave Held1252(double speed, double note) =>
        Inverter.Hum(Seconds, Field(speed, 1.31), note / Field(speed, 1.31), speed / 45).About(900, 0.6).Below(3500).Loud(Loud1252);

    static Wave Sung1252(double speed, double pulses) =>
        Inverter.Hum(Seconds, Field(speed, 1.31), pulses, Math.Min(speed / 45, 1)).About(700, 0.6).Below(3500)
            .Loud(1).Add(Gears(speed, 9.8, 0.4)).Loud(Loud1252);

    static Wave Held22000(double speed, double note) =>
        Inverter.Hum(Seconds, Field(speed, 1), note / Field(speed, 1), speed / 50).About(260, 0.7).Below(1200).Loud(Loud22000);

    static Wave Run22000(double speed) =>
        Inverter.Hum(Seconds, Field(speed, 1), 1, 1).About(260, 0.7).Below(1200).Loud(1).Add(Gears(speed, 7.3, 0.6)).Loud(Loud22000);

    static Wave Held50000(double note) =>
        Wave.Loop(Seconds).Tone(note, 1).Tone(note * 2, 0.15).Tone(note + 1, 0.25).Loud(Loud50000 * 0.7);

    static Wave Run50000(double speed) =>
        Wave.Loop(Seconds, speed).Noise(1).About(speed * 9, 1).Loud(0.25).Add(Gears(speed, 11, 1)).Below(1500).Loud(Loud50000);

    static Wave Run8600(double speed) =>
        Wave.Loop(Seconds, speed).Noise(1).About(speed * 25, 0.8).Below(speed * 50).Loud(0.4).Add(Gears(speed, 9, 1))
            .Shape(time => 1 + 0.6 * Math.Sin(Math.Tau * speed * time)).Loud(Loud8600);

    static Wave Whine9020(double speed, double note) =>
        Inverter.Hum(Seconds, Field(speed, 1.35), note / Field(speed, 1.35), speed / 45).About(1600, 0.7).Loud(Loud9020);

    static Wave Sung9020(double speed, double pulses) =>
        Inverter.Hum(Seconds, Field(speed, 1.35), pulses, Math.Min(speed / 45, 1)).About(1200, 0.6).Below(5000)
            .Loud(0.6).Add(Gears(speed, 17, 1)).Loud(Loud9020);

    /// <summary>The teeth that meet at a speed. No two wheels are worn alike, so the gears are never quite in tune.</summary>
    static Wave Gears(double speed, double teeth, double level)
    {
        Wave gears = Wave.Loop(Seconds, speed);
        foreach ((double wear, double loud) in wheels)
            gears.Tones(speed * teeth * wear, loud, 0.5, 4);
        return gears.Loud(level);
    }

    /// <summary>How often the field of a motor turns in a second; it must run ahead of the rotor to pull it.</summary>
    static double Field(double speed, double turns) => speed * turns + 1;
}
