using Morningline.Trains;

namespace Morningline.Game;

public sealed class LUFOSounds() : LTrainSounds(["PowerAsync", "PowerSync", "Motor40", "Motor70", "AsyncReverse"], []);

/// <summary>The flying craft's motors, which answer to its acceleration as a train's do to the current.</summary>
public sealed class UFOSounds(LUFOSounds samples) : TrainSounds(samples)
{
    const float MotorGain = 0.39666665f, SyncGain = 1.2466667f, ReverseGain = 1.1333333f;

    const float TuneChangeKmh = 38, SyncEndKmh = 44.5f;

    /// <summary>Below this, the last of the braking is heard.</summary>
    const float CrawlKmh = 1.2f;

    readonly TrainSound powerAsync = samples["PowerAsync"];
    readonly TrainSound powerSync = samples["PowerSync"];
    readonly TrainSound asyncReverse = samples["AsyncReverse"];
    readonly Window motor40 = new(samples["Motor40"], 6, 0.1f, 2, 7, 15);
    readonly Window motor70 = new(samples["Motor70"], 70, 40, 55, 150, 160);

    protected override void Update(float accel, float velocity)
    {
        float kmh = MathF.Abs(velocity);
        if (accel > 0)
        {
            PlayAsync(kmh < TuneChangeKmh, 0.56666666f, kmh);
            PlaySync(33, 0, kmh);
        }
        else if (accel < 0)
        {
            PlayAsync(kmh is > CrawlKmh and < TuneChangeKmh, 0.7933333f, kmh);
            PlaySync(18, 0.1f, kmh);
            if (asyncReverse.Playing(kmh is > 0 and <= CrawlKmh))
                asyncReverse.volume = ReverseGain * Between(0, 0.1f, 0.6f, 1, kmh);
        }
        Standard(motor40, true, MotorGain, kmh);
        Standard(motor70, true, MotorGain, kmh);
    }

    void PlayAsync(bool heard, float gain, float kmh)
    {
        if (powerAsync.Playing(heard))
            powerAsync.volume = kmh > 10 ? MathF.Pow((TuneChangeKmh - kmh) / 28 * gain + 0.01f, 1.3f) : gain;
    }

    void PlaySync(float fromKmh, float endGain, float kmh)
    {
        if (!powerSync.Playing(fromKmh <= kmh && kmh <= SyncEndKmh))
            return;
        bool rises = kmh < TuneChangeKmh;
        powerSync.pitch = rises ? 1 : MathF.Pow(1.55f, (kmh - TuneChangeKmh) * 2.59f / 6.5f);
        powerSync.volume = SyncGain * (rises ? Between(fromKmh, 0.1f, TuneChangeKmh, 1, kmh) : Between(TuneChangeKmh, 1, SyncEndKmh, endGain, kmh));
    }

    /// <summary>What lies between two gains as the speed does between two speeds.</summary>
    static float Between(float fromKmh, float fromGain, float toKmh, float toGain, float kmh) =>
        float.Lerp(fromGain, toGain, Math.Clamp((kmh - fromKmh) / (toKmh - fromKmh), 0, 1));
}
