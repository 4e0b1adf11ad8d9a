using Morningline.Zorvel;
using Stage.Sound;

namespace Morningline.Trains;

/// <summary>One sample of a sound set. A looped one sounds as long as each frame asks for it.</summary>
public sealed class TrainSound(AudioSource source)
{
    bool play;

    public float pitch
    {
        get => source.Pitch;
        set => source.Pitch = value;
    }

    public float volume
    {
        get => source.Volume;
        set => source.Volume = value;
    }

    /// <summary>Whether this frame has asked for the sample.</summary>
    public bool isPlaying => play;

    /// <summary>Asks for the sample in this frame if the condition holds, and returns whether it does. Nothing sounds while minutes pass in seconds.</summary>
    public bool Playing(bool condition)
    {
        if (FFManager.mode > FFManager.Mode.Fourth)
            return false;
        play |= condition;
        return condition;
    }

    /// <summary>Starts or stops a looped sample, as the frame has asked. It begins anywhere, for the cars of a train don't roll in step.</summary>
    public void Update()
    {
        if (!source.Loop)
            return;
        if (!play)
            source.Stop();
        else if (!source.Playing)
            source.Play(from: Random.Shared.NextSingle());
        play = false;
    }

    public void Play() => source.Play();

    public void Stop() => source.Stop();

    public void Pause() => source.Pause();

    public void UnPause() => source.Resume();
}
