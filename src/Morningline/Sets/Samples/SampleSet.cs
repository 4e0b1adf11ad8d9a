using System.Collections;
using Stage.Sound;

namespace Morningline.Sets;

/// <summary>The clips of a sound set by their names. Each is computed once, for all trains, when it is first needed.</summary>
sealed class SampleSet : IEnumerable<Clip>
{
    readonly Dictionary<string, Clip> clips = [];

    public Clip? this[string name] => clips.GetValueOrDefault(name);

    public void Add(string name, Func<Wave> make) => clips.Add(name, new(name, new Lazy<float[]>(() => make().Samples), Wave.Rate));

    public IEnumerator<Clip> GetEnumerator() => clips.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
