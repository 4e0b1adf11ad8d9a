namespace Morningline.Zorvel;

/// <summary>Looks entries up, and makes those that are missing.</summary>
public static class LDictionary
{
    /// <summary>The entry; a new one is made and added when there is none.</summary>
    public static V GetValue<K, V>(this Dictionary<K, V> dict, K key) where K : notnull where V : new() =>
        dict.GetValue(key, _ => new V());

    /// <summary>The entry; when there is none, <paramref name="Constract"/> makes it from the key.</summary>
    public static V GetValue<K, V>(this Dictionary<K, V> dict, K key, Func<K, V> Constract) where K : notnull =>
        dict.TryGetValue(key, out V? value) ? value : dict[key] = Constract(key);

    /// <summary>The entry, or the type's empty value; nothing is added.</summary>
    public static V? Value<K, V>(this Dictionary<K, V> dict, K key) where K : notnull => dict.GetValueOrDefault(key);
}
