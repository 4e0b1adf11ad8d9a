namespace Morningline.Trains;

public sealed class LKT9020MSounds()
    : LTrainSounds(
        [
            "Cutting1_rev2_1x", "Motor_v13", "Motor_gHentyo3", "Motor_a32", "Motor_a38", "Motor_a48", "Motor_a63_2", "Motor_a78_2", "Motor_a97_2",
            "Motor_g41", "Motor_Deceleration25", "Motor_Deceleration38", "D60", "Motor_D20",
        ],
        ["Shut"]);

/// <summary>The motors of the KT9020: an inverter that can be heard to shut off at the end of electric braking.</summary>
public sealed class KT9020MSounds(LKT9020MSounds samples) : TrainSounds(samples)
{
    readonly TrainSound Cutting1_rev2_1x = samples["Cutting1_rev2_1x"];
    readonly TrainSound Motor_v13 = samples["Motor_v13"];
    readonly TrainSound Motor_gHentyo3 = samples["Motor_gHentyo3"];
    readonly TrainSound Motor_Deceleration25 = samples["Motor_Deceleration25"];
    readonly TrainSound Motor_Deceleration38 = samples["Motor_Deceleration38"];
    readonly TrainSound Shut = samples["Shut"];

    readonly Window[] power =
    [
        new(samples["Motor_a32"], 32, 32, 32, 38, 43, 0.7f),
        new(samples["Motor_a38"], 38, 35, 38, 48, 53, 0.7f),
        new(samples["Motor_a48"], 48, 45, 48, 63, 68, 0.7f),
        new(samples["Motor_a63_2"], 63, 60, 63, 78, 83, 0.7f),
        new(samples["Motor_a78_2"], 78, 75, 78, 97, 102, 0.5f),
        new(samples["Motor_a97_2"], 97, 94, 97, 120, 150, 0.3f),
    ];

    readonly Window[] brake =
    [
        new(samples["Motor_D20"], 9, 13, 15, 20, 25, 0.7f),
        new(samples["D60"], 40, 37.9f, 38, 44, 44.1f, 0.7f),
        new(samples["Motor_g41"], 17, 37.9f, 44.1f, 60, 70, 0.7f),
        new(samples["Motor_a48"], 48, 45, 48, 63, 68, 0.7f),
        new(samples["Motor_a63_2"], 63, 60, 63, 78, 83, 0.6f),
        new(samples["Motor_a78_2"], 78, 75, 78, 97, 102, 0.5f),
        new(samples["Motor_a97_2"], 97, 94, 97, 120, 150, 0.3f),
    ];

    float prevCurrent;

    protected override void Update(float current, float velocity)
    {
        if (current == 0 && prevCurrent < 0)
            Shut.Play();
        prevCurrent = current;
        if (current == 0)
            return;
        float v = MathF.Abs(velocity);
        float gain = MathF.Abs(current / 600);
        float inverterPitch = (v - 0.7f) * 0.155f + 0.945f;
        if (current > 0)
            PlayPower(gain, v, inverterPitch);
        else
            PlayBraking(gain, v, inverterPitch);
        foreach (Window window in current > 0 ? power : brake)
            Standard(window, true, gain, v);
    }

    void PlayPower(float gain, float v, float inverterPitch)
    {
        if (Ramp(Cutting1_rev2_1x, true, gain, 0, 1, 5.5f, 13.5f, v))
            Cutting1_rev2_1x.pitch = v < 0.7f ? 0.945f : inverterPitch;
        if (Ramp(Motor_v13, true, gain, 1.5f, 13.5f, 22, 32, v))
            Motor_v13.pitch = GearPitch(v, inverterPitch);
        if (Ramp(Motor_gHentyo3, true, 0.7f * gain, 15, 15, 21.7f, 36.7f, v))
            Motor_gHentyo3.pitch = v / 15;
    }

    void PlayBraking(float gain, float v, float inverterPitch)
    {
        if (Standard(Motor_Deceleration25, v is > 5 and < 35.1f, gain, 5, 5, 30, 35.1f, v))
            Motor_Deceleration25.pitch = GearPitch(v, inverterPitch);
        if (Standard(Motor_Deceleration38, v is > 15 and < 38.1f, gain, 12, 22, 38, 38.1f, v))
            Motor_Deceleration38.pitch = (38 - v) * 0.005f + 1;
    }

    static float GearPitch(float v, float inverterPitch) => v < 13.5f ? inverterPitch / 2.929f : 1;
}
