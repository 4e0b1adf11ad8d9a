namespace Morningline.Railway;

/// <summary>How rows find what they name by index.</summary>
static class Rows
{
    /// <summary>The entry that a row's field names; a wrong index stops the load.</summary>
    public static T Pick<T>(IReadOnlyList<T> list, int index, object row, string field) =>
        (uint)index < (uint)list.Count
            ? list[index]
            : throw new RowException(row, field, $"there is no {typeof(T).Name} {index}, only 0 to {list.Count - 1}");

    public static T[] PickAll<T>(IReadOnlyList<T> list, int[] indices, object row, string field)
    {
        T[] picked = new T[indices.Length];
        for (int i = 0; i < indices.Length; i++)
            picked[i] = Pick(list, indices[i], row, field);
        return picked;
    }

    /// <summary>What a row names, as the kind that the field asks for.</summary>
    public static T As<T>(object found, object row, string field) where T : class =>
        found as T ?? throw new RowException(row, field, $"{found} is no {typeof(T).Name}");
}
