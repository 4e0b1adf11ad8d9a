using System.Collections;
using Stage.Sound;

namespace Morningline.Sets;

/// <summary>The clips of a sound set by their names. Each is computed once, for all trains, when it is first needed.</summary>
sealed class SampleSet : IEnumerable<Clip>
{
    readonly Dictionary<string, Clip> clips = [];

    public Clip? this[string name] => clips.GetValueOrDefault(name);

    /// <summary>Computes the clips of some sets in the background, in their order. Whoever plays one before its turn computes it on the spot.</summary>
    public static void Prepare(params SampleSet[] sets) => new Thread(() =>
    {
        foreach (Clip clip in sets.SelectMany(set => set))
            _ = clip.Samples;
    })
    { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    public void Add(string name, Func<Wave> make) => Add([name], make);

    /// <summary>Adds one sound under several names.</summary>
    public void Add(string[] names, Func<Wave> make)
    {
        Lazy<float[]> samples = new(() => make().Samples);
        foreach (string name in names)
            clips.Add(name, new(name, samples, Wave.Rate));
    }

    public IEnumerator<Clip> GetEnumerator() => clips.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
