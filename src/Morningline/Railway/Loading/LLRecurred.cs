namespace Morningline.Railway;

/// <summary>
/// Turns the rows of one table into run-time objects, in row order, each with the tables below it first.
/// The objects of linked rows are completed when the whole table exists, the last one first; when the row
/// above the table is linked too, they wait with it.
/// </summary>
public abstract class LLRecurred<I, L, A>(LRecurred? parent, A any) : ILLRecurred<I>
    where I : class
    where L : LRecurred<I>
{
    int count;

    /// <summary>What the rows may ask for: the railway, or the row above the table.</summary>
    public A any { get; } = any;

    public LRecurred? Above => any as LRecurred;

    public L[] lList { get; private set; } = [];

    /// <summary>The run-time objects, in row order.</summary>
    public List<I> list { get; } = [];

    public int NextPlace() => count++;

    public (I? prev, I? next) LoadPN(int place) =>
        (place > 0 ? lList[place - 1].Loaded : null, place + 1 < lList.Length ? lList[place + 1].Loaded : null);

    /// <param name="LoadInDeepest">Called when every row has its object, before those that wait are completed.</param>
    protected void Load(L[] rows, Action? LoadInDeepest = null)
    {
        lList = rows;
        bool waitsWithParent = parent is { link: true };
        Stack<LRecurred> waiting = waitsWithParent ? parent!.Waiting : new();
        foreach (L row in rows)
        {
            row.Waiting = waiting;
            row.Loaded = row.Instantiate();
            list.Add(row.Loaded);
            if (row.link)
                waiting.Push(row);
            row.LoadChild();
            if (!row.link)
                row.Complete();
        }
        LoadInDeepest?.Invoke();
        while (!waitsWithParent && waiting.TryPop(out LRecurred? row))
            row.Complete();
    }
}
