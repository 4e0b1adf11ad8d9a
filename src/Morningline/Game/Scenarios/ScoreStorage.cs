using Morningline.Zorvel;
using Stage.Device;

namespace Morningline.Game;

/// <summary>The best score of a scenario, kept from one game to the next.</summary>
public sealed class ScoreStorage : Score
{
    readonly string[] keys;
    SSPlayerPrefs[] stored = [];

    /// <param name="run">The train number of the scenario's run.</param>
    public ScoreStorage(string run)
    {
        keys = Array.ConvertAll(items, item => $"Score{item}{run}");
        Preferences.KeepBest(points: keys[..(int)ScoreItem.Excellent], keys[(int)ScoreItem.Excellent..]);
        Read();
    }

    /// <summary>Takes the score as it is stored now, which another game may have beaten.</summary>
    public void Read()
    {
        stored = Array.ConvertAll(items, item => new SSPlayerPrefs(keys[(int)item], ref counts[(int)item]));
        Adjust();
    }

    /// <summary>Replaces the whole score. It is on disk when this returns.</summary>
    public void Update(Score score)
    {
        foreach (ScoreItem item in items)
            stored[(int)item].Set(ref counts[(int)item], score[item]);
        Adjust();
        Preferences.Save();
    }

    /// <summary>Keeps one of the counts in the preferences.</summary>
    sealed class SSPlayerPrefs
    {
        readonly ZVPlayerPrefs<int> pref;

        public SSPlayerPrefs(string key, ref int count)
        {
            pref = new(key, 0);
            count = pref.v;
        }

        public void Set(ref int count, int value) => count = pref.v = value;
    }
}
