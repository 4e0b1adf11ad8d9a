namespace Morningline.Railway;

/// <summary>One row of a table, whatever it makes.</summary>
public abstract class LRecurred(string name, bool link) : INumbered
{
    /// <summary>What other rows name this one by; where none do, its place in its table.</summary>
    public abstract int number { get; }

    public string name { get; } = name;

    /// <summary>Whether the row's object refers to later rows or tables, and is completed only when they exist.</summary>
    public bool link { get; } = link;

    /// <summary>The rows whose objects wait to be completed, this one perhaps among them; the last one comes first.</summary>
    internal Stack<LRecurred> Waiting { get; set; } = null!;

    /// <summary>Where the row stands, such as: Track 3 "奈良下", Route 17 "奈良下[尼崎1-1E - 尼崎下順渡S]", Limit 1.</summary>
    internal abstract string Place { get; }

    /// <summary>The row above the table, if there is one.</summary>
    internal abstract LRecurred? Above { get; }

    /// <summary>Gives the row's object what it needs of others.</summary>
    internal abstract void Complete();

    public override string ToString() => Place;

    /// <summary>Rows of other tables exist only for those that wait for them, with all that is above them.</summary>
    protected void CheckLinksAbove()
    {
        for (LRecurred? above = Above; above is not null; above = above.Above)
            if (!above.link)
                throw new RowException(above, above is LRoute ? "hasExElem" : nameof(link), $"must be true, since {this} names rows of other tables");
    }
}

/// <summary>One row of a table: it makes its run-time object, and the objects of the rows below it.</summary>
public abstract class LRecurred<I>(string name, ILLRecurred<I> loader, bool link) : LRecurred(name, link)
    where I : class
{
    readonly int place = loader.NextPlace();

    public ILLRecurred<I> Loader { get; } = loader;

    public override int number => place;

    /// <summary>The run-time object made from this row.</summary>
    public I Loaded { get; internal set; } = null!;

    /// <summary>Makes the object, with all that its own row says.</summary>
    public abstract I Instantiate();

    /// <summary>Loads the tables below this row.</summary>
    public virtual void LoadChild() { }

    /// <summary>The neighbours in the table; the next one only for a linked row, since it doesn't exist before.</summary>
    internal (I? prev, I? next) Neighbours => Loader.LoadPN(place);

    internal override LRecurred? Above => Loader.Above;

    internal override string Place
    {
        get
        {
            string table = Above is { } above ? $"{above.Place}, " : "";
            string row = $"{table}{Rows.Kind(GetType().Name.Split('`')[0])} {number}";
            return name.Length > 0 ? $"{row} \"{name}\"" : row;
        }
    }
}

/// <summary>A table as its rows see it.</summary>
public interface ILLRecurred<I>
{
    /// <summary>The row above the table, if there is one.</summary>
    LRecurred? Above { get; }

    /// <summary>Counts the rows as they are written down.</summary>
    int NextPlace();

    /// <summary>The objects made from the rows before and after this one, as far as they exist.</summary>
    (I? prev, I? next) LoadPN(int place);
}
