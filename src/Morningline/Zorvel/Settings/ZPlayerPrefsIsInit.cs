namespace Morningline.Zorvel;

/// <summary>Tells of the first use on this device: true once, and false ever after.</summary>
public sealed class ZPlayerPrefsIsInit(string key) : ZVPlayerPrefs<bool>(key, true)
{
    public bool isInit
    {
        get
        {
            bool first = v;
            v = false;
            return first;
        }
    }
}
