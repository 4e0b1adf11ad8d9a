using Stage.Scene;

namespace Stage.Sound;

/// <summary>Plays one clip; it costs a voice of the mixer only while it sounds.</summary>
public sealed class AudioSource : Component
{
    public Clip? Clip { get; set; }

    public bool Loop { get; set; }

    public bool PlayOnAwake { get; set; }

    /// <summary>How fast the clip is played; 1 as recorded.</summary>
    public float Pitch { get; set; } = 1;

    public float Volume { get; set; } = 1;

    /// <summary>Whether the source goes on while <see cref="Mixer.Paused"/> holds the others.</summary>
    public bool IgnoresPause { get; set; }

    /// <summary>True from Play until the clip's end, Stop or Pause.</summary>
    public bool Playing => throw new NotImplementedException();

    /// <summary>Plays the clip from its start.</summary>
    public void Play() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();

    /// <summary>Holds the clip where it is.</summary>
    public void Pause() => throw new NotImplementedException();

    /// <summary>Goes on from where Pause has held it.</summary>
    public void Resume() => throw new NotImplementedException();
}
