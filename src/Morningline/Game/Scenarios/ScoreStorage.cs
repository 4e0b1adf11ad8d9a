using Morningline.Zorvel;
using Stage.Device;

namespace Morningline.Game;

/// <summary>The best score of a scenario, kept from one game to the next.</summary>
public sealed class ScoreStorage : Score
{
    readonly ZVPlayerPrefs<int>[] stored;

    /// <param name="run">The train number of the scenario's run.</param>
    public ScoreStorage(string run)
    {
        stored = Array.ConvertAll(items, item => new ZVPlayerPrefs<int>($"Score{item}{run}", 0));
        foreach (ScoreItem item in items)
            this[item] = stored[(int)item].v;
    }

    /// <summary>Replaces the whole score. It is on disk when this returns.</summary>
    public void Update(Score score)
    {
        foreach (ScoreItem item in items)
            this[item] = stored[(int)item].v = score[item];
        Preferences.Save();
    }
}
