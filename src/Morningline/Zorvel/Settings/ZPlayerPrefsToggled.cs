namespace Morningline.Zorvel;

/// <summary>A switch that flips each time it is read.</summary>
public sealed class ZPlayerPrefsToggled(string key, bool defaultValue) : ZVPlayerPrefs<bool>(key, defaultValue)
{
    public bool toggled => v = !v;
}
