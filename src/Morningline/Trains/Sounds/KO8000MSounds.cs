namespace Morningline.Trains;

public sealed class LKO8000MSounds()
    : LTrainSounds(
        [
            "Motor_a32", "Motor_a38", "Motor_a48", "Motor_a63_2", "Motor_a78_2", "Motor_a97_2", "Motor_aHentyo0", "Motor_aHentyo1", "Motor_aHentyo2",
            "Motor_aVVVF0", "Motor_aVVVF1", "Motor_aVVVF2", "Motor_g41", "Motor_gHentyo1", "Motor_gHentyo2", "Motor_gHentyo3", "Motor_gHentyo4",
        ],
        []);

/// <summary>The motors of the KT1252: an inverter that changes its tone five times on the way up, and as often on the way down.</summary>
public sealed class KO8000MSounds(LKO8000MSounds samples) : TrainSounds(samples)
{
    readonly TrainSound Motor_aVVVF0 = samples["Motor_aVVVF0"];
    readonly TrainSound Motor_aVVVF1 = samples["Motor_aVVVF1"];
    readonly TrainSound Motor_aVVVF2 = samples["Motor_aVVVF2"];
    readonly TrainSound Motor_aHentyo0 = samples["Motor_aHentyo0"];
    readonly TrainSound Motor_aHentyo1 = samples["Motor_aHentyo1"];
    readonly TrainSound Motor_aHentyo2 = samples["Motor_aHentyo2"];

    readonly Window[] power =
    [
        new(samples["Motor_a32"], 32, 32, 32, 38, 43),
        new(samples["Motor_a38"], 38, 35, 38, 48, 53),
        new(samples["Motor_a48"], 48, 45, 48, 63, 68),
        new(samples["Motor_a63_2"], 63, 60, 63, 78, 83, 0.7f),
        new(samples["Motor_a78_2"], 78, 75, 78, 97, 102, 0.5f),
        new(samples["Motor_a97_2"], 97, 94, 97, 120, 150, 0.3f),
    ];

    readonly Window[] brake =
    [
        new(samples["Motor_gHentyo4"], 16, 5, 8, 16, 16.1f),
        new(samples["Motor_gHentyo3"], 26, 15.9f, 16, 25.6f, 25.7f),
        new(samples["Motor_gHentyo2"], 32, 25.5f, 25.6f, 30.1f, 30.2f),
        new(samples["Motor_gHentyo1"], 40, 30, 30.1f, 37.1f, 37.2f),
        new(samples["Motor_g41"], 41, 37, 37.1f, 48, 53),
        new(samples["Motor_a48"], 48, 45, 48, 63, 68),
        new(samples["Motor_a63_2"], 63, 60, 63, 78, 83, 0.7f),
        new(samples["Motor_a78_2"], 78, 75, 78, 97, 102, 0.5f),
        new(samples["Motor_a97_2"], 97, 94, 97, 120, 150, 0.3f),
    ];

    protected override void Update(float current, float velocity)
    {
        if (current == 0)
            return;
        float v = MathF.Abs(velocity);
        float gain = MathF.Abs(current / 600) + 0.3f;
        if (current > 0)
            PlayPower(gain, v);
        foreach (Window window in current > 0 ? power : brake)
            Standard(window, true, gain, v);
    }

    void PlayPower(float gain, float v)
    {
        Ramp(Motor_aVVVF0, true, gain, 0, 0, 5, 8, v);
        Ramp(Motor_aVVVF1, true, gain, 3, 7, 14, 17, v);
        Ramp(Motor_aVVVF2, true, gain, 12, 18, 20, 20, v);
        if (Ramp(Motor_aHentyo0, true, gain, 20, 20, 21.7f, 22.7f, v))
            Motor_aHentyo0.pitch = (v - 20) * 0.1f / 1.7f + 1;
        if (Ramp(Motor_aHentyo1, true, gain, 21.7f, 21.7f, 25.4f, 26.4f, v))
            Motor_aHentyo1.pitch = (v - 21) * 0.21f / 3.7f + 1;
        if (Ramp(Motor_aHentyo2, true, gain, 25.4f, 25.4f, 32.2f, 32.2f, v))
            Motor_aHentyo2.pitch = (v - 25.4f) * 0.23f / 6.8f + 1;
    }
}
