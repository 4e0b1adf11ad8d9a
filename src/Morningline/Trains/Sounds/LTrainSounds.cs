using Stage.Scene;
using Stage.Sound;

namespace Morningline.Trains;

/// <summary>Holds the samples of a sound set in the scene.</summary>
/// <param name="looped">Those that sound as long as something lasts.</param>
/// <param name="once">Those that tell of an event.</param>
public abstract class LTrainSounds(string[] looped, string[] once) : Component
{
    TrainSound[]? list;

    /// <summary>The samples, the looped ones first.</summary>
    public TrainSound[] Load() => list ??= [.. looped.Select(_ => Sample(loop: true)), .. once.Select(_ => Sample(loop: false))];

    /// <summary>The sample of that name.</summary>
    public TrainSound this[string name]
    {
        get
        {
            int index = Array.IndexOf(looped, name);
            return Load()[index >= 0 ? index : looped.Length + Array.IndexOf(once, name)];
        }
    }

    TrainSound Sample(bool loop)
    {
        AudioSource source = Object.Add<AudioSource>();
        source.Loop = loop;
        return new(source);
    }
}
