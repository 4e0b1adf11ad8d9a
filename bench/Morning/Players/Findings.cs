using Morningline.Game;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Notes what was wrong in a drive, each fault once.</summary>
sealed class Findings(GeneralManager game)
{
    readonly HashSet<string> known = [];
    readonly Dictionary<string, float> since = [];

    public List<string> All { get; } = [];

    public void Add(string what, string more = "")
    {
        if (!known.Add(what))
            return;
        string where = game.ownTrain is { } train
            ? $"{train.StaffName}, {train.ato.stopOP.calcDist:0.0} m before {train.staffInfo.stopInfo.name}, {train.physics.velocity:0.0} km/h, handle {train.fm.Cockpit.mascon.Notch}, notch {train.ato.notch}, {train.ato.mode}"
            : "";
        All.Add($"{what} {more} at {TimeManager.NowStr.Trim()} ({where})");
    }

    /// <summary>Notes what has held without a break for so many seconds.</summary>
    public void Watch(string what, bool holds, float patience)
    {
        if (!holds)
            since.Remove(what);
        else if (!since.TryGetValue(what, out float began))
            since[what] = TimeManager.Now;
        else if (TimeManager.Now - began > patience)
            Add(what);
    }
}
