using Stage.Sound;

namespace Morningline.Zorvel;

/// <summary>The sounds of the debug overlay.</summary>
public sealed class AudioData(AudioData.Sound[] sounds) : ZDebugChild<AudioData.Sound>
{
    public override Sound this[int i] => sounds[i];

    /// <summary>One of the sounds.</summary>
    public sealed class Sound(AudioSource sound)
    {
        public void Play() => sound.Play();
    }
}
