using Stage.Scene;

namespace Stage.Sound;

/// <summary>Plays one clip; it costs a voice of the mixer only while it sounds.</summary>
public sealed class AudioSource : Component
{
    bool paused;

    public Clip? Clip { get; set; }

    public bool Loop { get; set; }

    /// <summary>Whether the clip starts by itself whenever the source begins to act.</summary>
    public bool PlayOnAwake { get; set; }

    /// <summary>How fast the clip is played; 1 as recorded, below 0 backwards.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>1 as recorded; what lies beyond 0 or 1 sounds like the nearer of them.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>From the <see cref="Listener"/>; 0 when it is heard alike everywhere.</summary>
    public float FullVolumeMetres { get; set; }

    /// <summary>Whether the source goes on while <see cref="Mixer.Paused"/> holds the others.</summary>
    public bool IgnoresPause { get; set; }

    /// <summary>True from Play until the clip's end, Stop or Pause.</summary>
    public bool Playing => Voice is not null && !paused;

    /// <summary>What plays the clip now; a voice that its source has let go fades out.</summary>
    internal Voice? Voice { get; set; }

    internal bool Held => paused || (Mixer.Paused && !IgnoresPause);

    /// <summary>Plays the clip.</summary>
    /// <param name="from">Where in it to begin: 0 is its start, 1 its end.</param>
    public void Play(float from = 0)
    {
        Stop();
        if (Running && Clip is { Samples.Length: > 0 })
            Voice = Mixer.Start(this, Clip, from);
    }

    public void Stop()
    {
        Voice = null;
        paused = false;
    }

    /// <summary>Holds the clip where it is.</summary>
    public void Pause() => paused = Voice is not null;

    /// <summary>Goes on from where Pause has held it.</summary>
    public void Resume() => paused = false;

    protected internal override void OnRunning(bool running)
    {
        if (!running)
            Stop();
        else if (PlayOnAwake)
            Play();
    }
}
