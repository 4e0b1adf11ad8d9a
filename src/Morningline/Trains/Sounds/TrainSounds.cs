using Morningline.Zorvel;

namespace Morningline.Trains;

/// <summary>The sounds of a car or a train set. Each frame asks for the samples that fit the current and the speed; the others fall silent.</summary>
public abstract class TrainSounds(LTrainSounds samples)
{
    const float fadePow = 0.5f;
    const float WindowPow = 1.3f;

    readonly TrainSound[] list = samples.Load();

    /// <summary>When the timed transition in progress ends, on the game clock; negative when there is none. All samples of the set share it.</summary>
    float baseTime = -1;

    float lastNow;

    public void UpdateSuper(float current, float velocity)
    {
        Update(current, velocity);
        foreach (TrainSound sound in list)
            sound.Update();
    }

    public void Reset()
    {
        foreach (TrainSound sound in list)
            sound.Stop();
    }

    public void Pause(bool b)
    {
        foreach (TrainSound sound in list)
        {
            if (b)
                sound.Pause();
            else
                sound.UnPause();
        }
    }

    /// <summary>Asks for the samples of this frame.</summary>
    protected abstract void Update(float current, float velocity);

    /// <summary>Plays a sample within its window of speeds, at a pitch that follows the speed.</summary>
    protected static void Standard(Window window, bool term, float gain, float absV)
    {
        if (Standard(window.sound, term, gain * window.gain, window.startV, window.startEndV, window.endStartV, window.endV, absV))
            window.sound.pitch = absV / window.pitchV;
    }

    protected static bool Standard(TrainSound sound, bool term, float maxGain, float startV, float startEndV, float endStartV, float endV, float absV)
    {
        if (!sound.Playing(term && startV <= absV && absV <= endV))
            return false;
        float share = 1;
        if (absV < startEndV)
            share = MathF.Pow((absV - startV) / (startEndV - startV), WindowPow);
        else if (endStartV < absV)
            share = MathF.Pow((endV - absV) / (endV - endStartV), WindowPow);
        sound.volume = share * maxGain;
        return true;
    }

    /// <summary>Plays a sample below a speed: its volume rises, stays, and falls in straight lines.</summary>
    protected static bool Ramp(TrainSound sound, bool term, float maxGain, float rise, float full, float fall, float end, float absV)
    {
        if (!sound.Playing(term && absV < end))
            return false;
        float share = 1;
        if (absV < full)
            share = MathF.Max((absV - rise) / (full - rise), 0);
        else if (absV >= fall)
            share = (end - absV) / (end - fall);
        sound.volume = share * maxGain;
        return true;
    }

    /// <summary>Plays a sample between two fades, each of which goes by the speed or by the clock.</summary>
    protected void SetGain(TrainSound sound, bool term, float maxGain, FadeParam inParam, FadeParam outParam, float absV)
    {
        if (!term)
            return;
        float now = TimeManager.Now;
        // A new scenario sets the clock back, perhaps by hours.
        if (now < lastNow)
            baseTime = -1;
        lastNow = now;
        sound.volume = maxGain;
        bool ok = Enter(sound, maxGain, inParam, outParam, absV, now);
        sound.Playing(Leave(ok, sound, maxGain, inParam, outParam, absV, now));
    }

    /// <summary>The same at a pitch that follows the speed.</summary>
    protected void SetSound(TrainSound sound, bool term, float maxGain, FadeParam inParam, FadeParam outParam, float basePitchV, float absV)
    {
        SetGain(sound, term, maxGain, inParam, outParam, absV);
        if (term && sound.isPlaying)
            sound.pitch = absV / basePitchV;
    }

    bool Enter(TrainSound sound, float maxGain, FadeParam inParam, FadeParam outParam, float absV, float now)
    {
        if (inParam.type == FadeParamType.timeOut)
            return FadeByClock(true, sound, maxGain, inParam, outParam, absV, now);
        return inParam.type == FadeParamType.timeIn && baseTime >= 0
            ? fadeIn(sound, maxGain, now, baseTime - inParam.time, baseTime)
            : fadeIn(sound, maxGain, absV, inParam.begin, inParam.end);
    }

    bool Leave(bool ok, TrainSound sound, float maxGain, FadeParam inParam, FadeParam outParam, float absV, float now)
    {
        if (outParam.type == FadeParamType.timeOut)
            return FadeByClock(ok, sound, maxGain, outParam, inParam, absV, now);
        if (!ok)
            return false;
        return outParam.type == FadeParamType.timeIn && baseTime >= 0
            ? fadeIn(sound, maxGain, now, baseTime - outParam.time, baseTime)
            : fadeOut(sound, maxGain, absV, outParam.begin, outParam.end);
    }

    /// <summary>Starts the clock while the speed lies in the other end's range, and fades out towards its end.</summary>
    bool FadeByClock(bool ok, TrainSound sound, float maxGain, FadeParam own, FadeParam other, float absV, float now)
    {
        if (baseTime < 0 && other.begin < absV && absV < other.end)
            baseTime = now + own.end;
        ok = ok && fadeOut(sound, maxGain, now, baseTime - own.time, baseTime);
        if (now > baseTime)
            baseTime = -1;
        return ok;
    }

    static bool fadeIn(TrainSound sound, float maxGain, float now, float begin, float end)
    {
        if (begin < now && now < end)
            sound.volume = MathF.Pow((now - begin) / (end - begin), fadePow) * maxGain;
        return begin < now;
    }

    static bool fadeOut(TrainSound sound, float maxGain, float now, float begin, float end)
    {
        if (begin < now && now < end)
            sound.volume = MathF.Pow((end - now) / (end - begin), fadePow) * maxGain;
        return now < end;
    }

    /// <summary>Where a sample sounds, in km/h: it swells from the first speed to the second and fades from the third to the fourth.</summary>
    /// <param name="pitchV">The speed at which the sample was taken.</param>
    /// <param name="gain">Its share of the set's volume.</param>
    protected sealed record Window(TrainSound sound, float pitchV, float startV, float startEndV, float endStartV, float endV, float gain = 1);
}
