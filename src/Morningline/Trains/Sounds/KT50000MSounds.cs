using static Morningline.Trains.FadeParamType;

namespace Morningline.Trains;

public sealed class LKT50000MSounds()
    : LTrainSounds(["Accel_5", "Accel_15", "Accel_Async_25", "Accel_Motor_25", "Accel_Motor_55", "Decel_5", "Decel_10", "Motor_90"], []);

/// <summary>The motors of the KT50000: its inverter crosses from one tone to the next by the clock, not by the speed.</summary>
public sealed class KT50000MSounds(LKT50000MSounds samples) : TrainSounds(samples)
{
    readonly TrainSound Accel_5 = samples["Accel_5"];
    readonly TrainSound Decel_5 = samples["Decel_5"];

    // The sample that starts the clock comes before those that follow it.
    readonly Fade[] power =
    [
        new(samples["Accel_5"], 0.8f, new(0, 3), new(10, 15)),
        new(samples["Accel_15"], 1, new(10, 15), new(5, 4, 9, timeOut)),
        new(samples["Accel_Async_25"], 0.5f, new(5, 20, 25, timeIn), new(30, 50)),
        new(samples["Accel_Motor_25"], 0.8f, new(5, 20, 25, timeIn), new(30, 35), 35),
        new(samples["Accel_Motor_55"], 1, new(30, 35), new(55, 70), 55),
        new(samples["Motor_90"], 1, new(55, 70), new(130, 140), 90),
    ];

    readonly Fade[] brake =
    [
        new(samples["Motor_90"], 1, new(55, 70), new(130, 140), 90),
        new(samples["Accel_Motor_55"], 1, new(30, 35), new(55, 70), 55),
        new(samples["Accel_Motor_25"], 1, new(23, 27), new(40, 45), 35),
        new(samples["Accel_Async_25"], 1, new(23, 27), new(30, 50)),
        new(samples["Decel_10"], 1, new(3, 3, 6, timeOut), new(23, 27)),
        new(samples["Decel_5"], 0.8f, new(0, 3), new(3, 20, 25, timeIn)),
    ];

    protected override void Update(float current, float velocity)
    {
        float gain = MathF.Min(MathF.Abs(current) / 60, 1);
        foreach (Fade fade in current > 0 ? power : brake)
        {
            if (fade.pitchV is { } pitchV)
                SetSound(fade.sound, current != 0, gain * fade.gain, fade.inParam, fade.outParam, pitchV, velocity);
            else
                SetGain(fade.sound, current != 0, gain * fade.gain, fade.inParam, fade.outParam, velocity);
        }
        Accel_5.pitch = velocity / 20 + 0.7f;
        Decel_5.pitch = velocity / 12 - 0.2f;
    }

    sealed record Fade(TrainSound sound, float gain, FadeParam inParam, FadeParam outParam, float? pitchV = null);
}
