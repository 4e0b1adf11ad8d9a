using Stage.Scene;
using Stage.Sound;

namespace Morningline.Trains;

/// <summary>Holds the samples of a sound set in the scene.</summary>
/// <param name="looped">Those that sound as long as something lasts.</param>
/// <param name="once">Those that tell of an event.</param>
public abstract class LTrainSounds(string[] looped, string[] once) : Component
{
    Dictionary<string, TrainSound> Samples => field ??= looped.Concat(once).ToDictionary(name => name, name => Sample(loop: looped.Contains(name)));

    public TrainSound[] Load() => [.. Samples.Values];

    /// <summary>The sample of that name.</summary>
    public TrainSound this[string name] => Samples[name];

    TrainSound Sample(bool loop)
    {
        AudioSource source = Object.Add<AudioSource>();
        source.Loop = loop;
        return new(source);
    }
}
