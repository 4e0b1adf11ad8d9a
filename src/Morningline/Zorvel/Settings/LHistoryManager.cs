namespace Morningline.Zorvel;

/// <summary>The last few values of something, kept in the preferences.</summary>
public sealed class LHistoryManager<T>
{
    readonly ZVPlayerPrefs<T>[] valueList;

    /// <summary>The slot that the next value goes to, which holds the oldest.</summary>
    readonly ZVPlayerPrefs<int> indexNewest;

    public LHistoryManager(string key, int count)
    {
        valueList = new ZVPlayerPrefs<T>[count];
        for (int i = 0; i < count; i++)
            valueList[i] = new($"{key}History{i}", default!);
        indexNewest = new($"{key}Index", 0);
    }

    public void Add(T newValue)
    {
        Slot(0).v = newValue;
        indexNewest.v = (indexNewest.v + 1) % valueList.Length;
    }

    /// <summary>The values from the oldest to the newest.</summary>
    public T[] ValueList()
    {
        T[] values = new T[valueList.Length];
        for (int i = 0; i < values.Length; i++)
            values[i] = Slot(i).v;
        return values;
    }

    // The stored index may come from a longer history.
    ZVPlayerPrefs<T> Slot(int fromOldest) => valueList[(indexNewest.v + fromOldest) % valueList.Length];
}
