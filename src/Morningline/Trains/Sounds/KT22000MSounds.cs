namespace Morningline.Trains;

public sealed class LKT22000MSounds()
    : LTrainSounds(["hidouki_0", "hidouki_1", "hidouki_2", "mt_330", "mt_361", "mt_396", "mt_449", "mt_629", "mt_890"], []);

/// <summary>The motors of the KT22000.</summary>
public sealed class KT22000MSounds(LKT22000MSounds samples) : TrainSounds(samples)
{
    readonly TrainSound hidouki_0 = samples["hidouki_0"];
    readonly TrainSound hidouki_1 = samples["hidouki_1"];
    readonly TrainSound hidouki_2 = samples["hidouki_2"];

    readonly Window[] windows =
    [
        new(samples["mt_330"], 33, 33, 33, 36, 40),
        new(samples["mt_361"], 36.1f, 36, 36, 40, 43),
        new(samples["mt_396"], 39.6f, 39, 39, 45, 50),
        new(samples["mt_449"], 44.9f, 40, 45, 60, 70),
        new(samples["mt_629"], 62.9f, 50, 60, 80, 90),
        new(samples["mt_890"], 89, 60, 70, 100, 180),
    ];

    protected override void Update(float current, float velocity)
    {
        float v = MathF.Abs(velocity);
        float gain = MathF.Abs(current / 60);
        Ramp(hidouki_0, true, gain, 0, 3, 13, 25, v);
        Ramp(hidouki_1, true, gain, 7, 15, 20, 30, v);
        Ramp(hidouki_2, true, gain, 10, 22, 33, 33, v);
        foreach (Window window in windows)
            Standard(window, true, gain, v);
    }
}
