using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>A hint for who has never driven: it shows while its moment lasts, the first time only.</summary>
public sealed class FirstHint(string key)
{
    readonly ZPlayerPrefsIsInit first = new(key);
    bool wasMoment;
    bool isFirstTime;

    /// <summary>What it says.</summary>
    public string key { get; } = key;

    public bool Shows(bool moment)
    {
        if (moment && !wasMoment)
            isFirstTime = first.isInit;
        wasMoment = moment;
        return moment && isFirstTime;
    }
}
