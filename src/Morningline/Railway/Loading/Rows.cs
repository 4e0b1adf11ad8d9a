namespace Morningline.Railway;

/// <summary>A row that others name by a number. A new one takes the next number that is free, wherever it stands.</summary>
interface INumbered
{
    int number { get; }
}

/// <summary>How rows find those that they name by number.</summary>
static class Rows
{
    /// <summary>The rows in the order of their numbers.</summary>
    public static T[] ByNumber<T>(IEnumerable<T> rows) where T : class, INumbered
    {
        T[] written = [.. rows];
        T?[] numbered = new T?[written.Length];
        T? misplaced = null;
        foreach (T row in written)
        {
            if ((uint)row.number < (uint)numbered.Length && numbered[row.number] is null)
                numbered[row.number] = row;
            else
                misplaced ??= row;
        }
        if (misplaced is null)
            return numbered!;
        string fault = Array.Find(written, row => row.number == misplaced.number) is { } first && first != misplaced
            ? $"{first} has it already"
            : "numbers have no gaps";
        throw new RowException(misplaced, nameof(misplaced.number), $"{fault}, and {Array.IndexOf(numbered, null)} is free");
    }

    /// <summary>The entry that a row's field names; a wrong number stops the load.</summary>
    public static T Pick<T>(IReadOnlyList<T> list, int index, object row, string field) =>
        (uint)index < (uint)list.Count
            ? list[index]
            : throw new RowException(row, field, $"there is no {Kind(typeof(T).Name)} {index}, only 0 to {list.Count - 1}");

    public static T[] PickAll<T>(IReadOnlyList<T> list, int[] indices, object row, string field)
    {
        T[] picked = new T[indices.Length];
        for (int i = 0; i < indices.Length; i++)
            picked[i] = Pick(list, indices[i], row, field);
        return picked;
    }

    /// <summary>Stretches lie end to end along the whole of their line or route.</summary>
    public static void CheckCover<T>(LSection<T>[] rows, LRecurred of, double length) where T : class
    {
        if (rows.Length == 0)
            throw new RowException(of, Kind(rows.GetType().GetElementType()!.Name), "there is none");
        const double play = 0.001;
        double end = 0;
        foreach (LSection<T> row in rows)
        {
            // A few stretches of a plan go back some metres.
            if (Math.Abs(row.begin - end) > play || row.end < row.begin && row is LLimAbs<T>)
                throw new RowException(row, nameof(row.begin), $"it covers {row.begin} to {row.end} m, but what comes before it ends at {end} m");
            end = row.end;
        }
        if (Math.Abs(end - length) > play)
            throw new RowException(rows[^1], nameof(ISection.end), $"the last one ends at {end} m, but what it lies on is {length} m long");
    }

    /// <summary>What a row names, as the kind that the field asks for.</summary>
    public static T As<T>(object found, object row, string field) where T : class =>
        found as T ?? throw new RowException(row, field, $"{found} is no {typeof(T).Name}");

    /// <summary>What a clerk calls the rows of a class: the L in front only says that it is a row.</summary>
    public static string Kind(string type) => type switch
    {
        "LStaff" or "Staff" => "Run",
        ['L', >= 'A' and <= 'Z', ..] => type[1..],
        _ => type,
    };
}
