using Stage.Scene;
using Stage.Sound;

namespace Morningline.Trains;

/// <summary>Holds the samples of a sound set in the scene.</summary>
/// <param name="looped">Those that sound as long as something lasts.</param>
/// <param name="once">Those that tell of an event.</param>
public abstract class LTrainSounds(string[] looped, string[] once) : Component
{
    /// <summary>Finds the clip of a sample; those without one are silent.</summary>
    public Func<string, Clip?>? Clips { get; set; }

    /// <summary>Up to how many metres away the samples are heard as in the cab; 0 when they are heard alike everywhere.</summary>
    public float Near { get; set; }

    Dictionary<string, TrainSound> Samples => field ??= looped.Concat(once).ToDictionary(name => name, name => Sample(name, loop: looped.Contains(name)));

    public TrainSound[] Load() => [.. Samples.Values];

    /// <summary>The sample of that name.</summary>
    public TrainSound this[string name] => Samples[name];

    TrainSound Sample(string name, bool loop)
    {
        AudioSource source = Object.Add<AudioSource>();
        (source.Clip, source.Loop, source.FullVolumeMetres) = (Clips?.Invoke(name), loop, Near);
        return new(source);
    }
}
