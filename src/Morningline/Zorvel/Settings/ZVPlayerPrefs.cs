using System.Reflection;
using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>A typed setting under one key of the preferences: read once, and written only when it changes.</summary>
public class ZVPlayerPrefs<T>
{
    readonly string key;
    readonly T defaultValue;
    T innerValue;

    /// <summary>A type without a form of its own is stored as its text, and needs a constructor that takes it.</summary>
    public ZVPlayerPrefs(string key, T defaultValue)
    {
        this.key = key;
        this.defaultValue = defaultValue;
        innerValue = Read();
    }

    public T v
    {
        get => innerValue;
        set
        {
            if (EqualityComparer<T>.Default.Equals(value, innerValue))
                return;
            // "This isn't called again and again from an update": a setting that floods the log is set too often.
            Log.Line($"[ここはUpdateで連続で呼ばれない] Set {key} {value}");
            Write(value);
            innerValue = value;
        }
    }

    public void Delete()
    {
        Preferences.Delete(key);
        innerValue = defaultValue;
    }

    T Read() => (T)(defaultValue switch
    {
        int number => Preferences.Get(key, number),
        float number => Preferences.Get(key, number),
        bool flag => Preferences.Get(key, flag ? 1 : 0) == 1,
        Enum member => Enum.ToObject(typeof(T), Preferences.Get(key, Convert.ToInt32(member))),
        double number => double.TryParse(Preferences.Get(key, ""), out double stored) ? stored : number,
        _ => FromText(Preferences.Get(key, $"{defaultValue}")),
    });

    void Write(T value)
    {
        switch (value)
        {
            case int number:
                Preferences.Set(key, number);
                break;
            case float number:
                Preferences.Set(key, number);
                break;
            case bool flag:
                Preferences.Set(key, flag ? 1 : 0);
                break;
            case Enum member:
                Preferences.Set(key, Convert.ToInt32(member));
                break;
            default:
                Preferences.Set(key, $"{value}");
                break;
        }
    }

    static object FromText(string text)
    {
        if (typeof(T) == typeof(string))
            return text;
        ConstructorInfo constructor = typeof(T).GetConstructor([typeof(string)])
            ?? throw new NotSupportedException($"specified type of T ({typeof(T).FullName}) is not supported.");
        return constructor.Invoke([text]);
    }
}
