using Morningline.Zorvel;
using Stage.Device;

namespace Morningline.Trains;

/// <summary>What a car or a set sounds like whether or not it has motors: the wheels, the air and the doors.</summary>
public abstract class TrainBaseSounds(LTrainSounds samples, TrainSound run, TrainSound air, TrainSound doorOpen, TrainSound doorClose) : TrainSounds(samples)
{
    /// <summary>The speed at which the running noise was taken.</summary>
    const float RunV = 95;

    /// <summary>How steeply its loudness grows with the speed.</summary>
    const float RunPow = 0.6f;

    /// <summary>What the brake cylinders lose in a second when the air that escapes is loudest.</summary>
    const float FullFlow = 680;

    /// <summary>How much of the way to its new loudness the air makes in a frame.</summary>
    const float Swell = 0.15f;

    /// <summary>Softer air isn't heard, as while the brake only makes up for what the motors give.</summary>
    const float Faint = 0.02f;

    float lastPressure;
    float hiss;

    public void Door(bool open) => (open ? doorOpen : doorClose).Play();

    /// <summary>Lets the air be heard that escapes from the brake cylinders whenever their pressure falls.</summary>
    public void AirBrake(float pressure)
    {
        float flow = FFManager.view ? MathF.Max(0, lastPressure - pressure) / MathF.Max(Clock.Delta, Clock.Step) : 0;
        bool silent = hiss < Faint;
        hiss = float.Lerp(hiss, flow / FullFlow, Swell);
        if (silent && hiss >= Faint)
            air.Play();
        air.volume = hiss;
        lastPressure = pressure;
    }

    /// <summary>Only the cab has a horn to be heard.</summary>
    public virtual void Horn(float y) { }

    protected override void Update(float current, float velocity)
    {
        run.Playing(velocity != 0);
        run.pitch = MathF.Abs(velocity + 0.5f) / RunV;
        run.volume = MathF.Min(1, MathF.Pow(MathF.Abs(velocity) / RunV, RunPow));
    }
}

public sealed class LKO8000Sounds() : LTrainSounds(["KO8000Motor_Run0_1"], ["Air", "KT1252DoorOpen", "KT1252DoorClose"]);

public sealed class KO8000Sounds(LKO8000Sounds samples)
    : TrainBaseSounds(samples, samples["KO8000Motor_Run0_1"], samples["Air"], samples["KT1252DoorOpen"], samples["KT1252DoorClose"]);

public sealed class LKT22000Sounds() : LTrainSounds(["KO8000Motor_Run0_1"], ["Air", "DoorO", "DoorC"]);

public sealed class KT22000Sounds(LKT22000Sounds samples)
    : TrainBaseSounds(samples, samples["KO8000Motor_Run0_1"], samples["Air"], samples["DoorO"], samples["DoorC"]);

public sealed class LKT50000Sounds() : LTrainSounds(["Run_90"], ["Brake1", "Door_Open", "Door_Close"]);

public sealed class KT50000Sounds(LKT50000Sounds samples)
    : TrainBaseSounds(samples, samples["Run_90"], samples["Brake1"], samples["Door_Open"], samples["Door_Close"]);

public sealed class LKT8600Sounds() : LTrainSounds(["KO6000Motor_Run0"], ["KO6000_Air", "KO6000DoorO", "KO6000DoorC"]);

public sealed class KT8600Sounds(LKT8600Sounds samples)
    : TrainBaseSounds(samples, samples["KO6000Motor_Run0"], samples["KO6000_Air"], samples["KO6000DoorO"], samples["KO6000DoorC"]);

public sealed class LKT9020Sounds() : LTrainSounds(["KO8000Motor_Run0_1"], ["Brake01", "DoorO", "DoorC"]);

public sealed class KT9020Sounds(LKT9020Sounds samples)
    : TrainBaseSounds(samples, samples["KO8000Motor_Run0_1"], samples["Brake01"], samples["DoorO"], samples["DoorC"]);
