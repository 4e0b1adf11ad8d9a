using Morningline.Trains;

namespace Morningline.Game;

public sealed class LUFOSounds() : LTrainSounds(["PowerAsync", "PowerSync", "Motor40", "Motor70", "AsyncReverse"], []);

/// <summary>The flying craft's motors, which answer to its acceleration as a train's do to the current.</summary>
public sealed class UFOSounds(LUFOSounds samples) : TrainSounds(samples)
{
    const float MotorGain = 0.39666665f, SyncGain = 1.2466667f, ReverseGain = 1.1333333f;

    /// <summary>Where the drive changes its tune, and where that tune ends, in km/h.</summary>
    const float Change = 38, SyncEnd = 44.5f;

    /// <summary>Below this speed the last of the braking is heard.</summary>
    const float Crawl = 1.2f;

    readonly TrainSound powerAsync = samples["PowerAsync"];
    readonly TrainSound powerSync = samples["PowerSync"];
    readonly TrainSound asyncReverse = samples["AsyncReverse"];
    readonly Window motor40 = new(samples["Motor40"], 6, 0.1f, 2, 7, 15);
    readonly Window motor70 = new(samples["Motor70"], 70, 40, 55, 150, 160);

    protected override void Update(float accel, float velocity)
    {
        float speed = MathF.Abs(velocity);
        if (accel > 0)
        {
            Async(speed < Change, 0.56666666f, speed);
            Sync(33, 0, speed);
        }
        else if (accel < 0)
        {
            Async(speed is > Crawl and < Change, 0.7933333f, speed);
            Sync(18, 0.1f, speed);
            if (asyncReverse.Playing(speed is > 0 and <= Crawl))
                asyncReverse.volume = ReverseGain * Between(0, 0.1f, 0.6f, 1, speed);
        }
        Standard(motor40, true, MotorGain, speed);
        Standard(motor70, true, MotorGain, speed);
    }

    void Async(bool heard, float gain, float speed)
    {
        if (powerAsync.Playing(heard))
            powerAsync.volume = speed > 10 ? MathF.Pow((Change - speed) / 28 * gain + 0.01f, 1.3f) : gain;
    }

    void Sync(float from, float rest, float speed)
    {
        if (!powerSync.Playing(from <= speed && speed <= SyncEnd))
            return;
        bool rises = speed < Change;
        powerSync.pitch = rises ? 1 : MathF.Pow(1.55f, (speed - Change) * 2.59f / 6.5f);
        powerSync.volume = SyncGain * (rises ? Between(from, 0.1f, Change, 1, speed) : Between(Change, 1, SyncEnd, rest, speed));
    }

    /// <summary>What lies between two gains as the speed does between two speeds.</summary>
    static float Between(float fromSpeed, float fromGain, float toSpeed, float toGain, float speed) =>
        float.Lerp(fromGain, toGain, Math.Clamp((speed - fromSpeed) / (toSpeed - fromSpeed), 0, 1));
}
