namespace Morningline.Trains;

public sealed class LKT8600MSounds() : LTrainSounds(["Motor_108", "Motor_131", "Motor_182", "Motor_364", "Motor_514", "Motor_704"], []);

/// <summary>The motors of the KT8600, which are switched by a cam.</summary>
public sealed class KT8600MSounds(LKT8600MSounds samples) : TrainSounds(samples)
{
    readonly Window[] windows =
    [
        new(samples["Motor_108"], 10.8f, 3, 6, 10.1f, 12),
        new(samples["Motor_131"], 13.1f, 5, 12, 12.1f, 15),
        new(samples["Motor_182"], 18.2f, 5, 8, 30, 50),
        new(samples["Motor_364"], 36.4f, 20, 30, 35, 50),
        new(samples["Motor_514"], 51.4f, 40, 47, 58, 70),
        new(samples["Motor_704"], 70.4f, 50, 60, 100, 130),
    ];

    protected override void Update(float current, float velocity)
    {
        foreach (Window window in windows)
            Standard(window, current != 0, MathF.Abs(current / 600), MathF.Abs(velocity));
    }
}
