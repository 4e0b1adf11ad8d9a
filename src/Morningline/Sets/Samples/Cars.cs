namespace Morningline.Sets;

/// <summary>What every car of a series has: wheels, brakes and doors.</summary>
static class Cars
{
    const double RunLoud = 0.07;

    public static SampleSet KT1252 { get; } = new()
    {
        { "KO8000Motor_Run0_1", () => Wheels.Roll(700, 931, 0.25, 4).Loud(RunLoud) },
        { "Air", () => Air(3200) },
        { "KT1252DoorOpen", () => Opening(700, 190) },
        { "KT1252DoorClose", () => Closing(700, 190) },
    };

    public static SampleSet KT22000 { get; } = new()
    {
        { "KO8000Motor_Run0_1", () => Wheels.Roll(560, 580, 0.3, 4).Loud(RunLoud) },
        { "Air", () => Air(2400) },
        { "DoorO", () => Opening(480, 130) },
        { "DoorC", () => Closing(480, 130) },
    };

    public static SampleSet KT50000 { get; } = new()
    {
        { "Run_90", () => Wheels.Roll(480, 1045, 0.08, 3).Loud(RunLoud * 0.7) },
        { "Brake1", () => Air(4200) },
        { "Door_Open", () => Opening(380, 110) },
        { "Door_Close", () => Closing(380, 110) },
    };

    public static SampleSet KT8600 { get; } = new()
    {
        { "KO6000Motor_Run0", () => Wheels.Roll(850, 836, 0.5, 4.5).Loud(RunLoud * 1.1) },
        { "KO6000_Air", () => Air(1900) },
        { "KO6000DoorO", () => Opening(950, 240) },
        { "KO6000DoorC", () => Closing(950, 240) },
    };

    public static SampleSet KT9020 { get; } = new()
    {
        { "KO8000Motor_Run0_1", () => Wheels.Roll(700, 1615, 0.2, 4).Loud(RunLoud) },
        { "Brake01", () => Air(3700) },
        { "DoorO", () => Opening(620, 165) },
        { "DoorC", () => Closing(620, 165) },
    };

    /// <summary>Air that escapes from the brake cylinders; how fast they empty, the brake says.</summary>
    static Wave Air(double height) => Wave.Once(4).Noise(1).Above(height).Below(9000).Fade(3).Peak(0.13);

    static Wave Opening(double rattle, double thud) =>
        Valve().Add(Leaf(1.5, rattle), at: 0.2).Add(Thud(thud), 0.5, at: 1.65).Peak(0.18);

    /// <summary>The leaves meet when the doors count as closed.</summary>
    static Wave Closing(double rattle, double thud) =>
        Valve().Add(Leaf(2.7, rattle), at: 0.3).Add(Thud(thud), 0.8, at: 2.95).Add(Thud(thud * 1.1), 0.4, at: 3.06).Peak(0.22);

    static Wave Valve() => Wave.Once(4).Noise(0.5).Above(3000).Fade(0.09);

    /// <summary>A leaf that runs in its rail.</summary>
    static Wave Leaf(double seconds, double rattle) =>
        Wave.Once(seconds).Noise(1).About(rattle, 0.8).Peak(0.35).Shape(time => Math.Pow(Math.Sin(Math.PI * time / seconds), 0.7) * (0.8 + 0.2 * Math.Sin(time * 70)));

    static Wave Thud(double height) =>
        Wave.Once(0.4).Tone(height, 1).Tone(height * 2.3, 0.5).Fade(0.05).Add(Wave.Once(0.1).Noise(1).About(1400, 1).Fade(0.01));
}
