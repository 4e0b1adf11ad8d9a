namespace Morningline.Railway;

/// <summary>One row of a table, whatever it makes.</summary>
public abstract class LRecurred(string name, bool link)
{
    public string name { get; } = name;

    /// <summary>Whether the row's object refers to later rows or tables, and is completed only when they exist.</summary>
    public bool link { get; } = link;

    /// <summary>The rows whose objects wait to be completed, this one perhaps among them; the last one comes first.</summary>
    internal Stack<LRecurred> Waiting { get; set; } = null!;

    /// <summary>Where the row stands, such as: Track 3 "奈良下", Route 0 "奈良下[(null) - 難波下副S]", Limit 1.</summary>
    internal abstract string Place { get; }

    /// <summary>Gives the row's object what it needs of others.</summary>
    internal abstract void Complete();

    public override string ToString() => Place;
}

/// <summary>One row of a table: it makes its run-time object, and the objects of the rows below it.</summary>
public abstract class LRecurred<I>(string name, ILLRecurred<I> loader, bool link) : LRecurred(name, link)
    where I : class
{
    public ILLRecurred<I> Loader { get; } = loader;

    /// <summary>The row's number in its table.</summary>
    internal int Number { get; } = loader.NextNumber();

    /// <summary>The run-time object made from this row.</summary>
    public I Loaded { get; internal set; } = null!;

    /// <summary>Makes the object, with all that its own row says.</summary>
    public abstract I Instantiate();

    /// <summary>Loads the tables below this row.</summary>
    public virtual void LoadChild() { }

    /// <summary>The neighbours in the table; the next one only for a linked row, since it doesn't exist before.</summary>
    internal (I? prev, I? next) Neighbours => Loader.LoadPN(Number);

    internal override string Place
    {
        get
        {
            string table = Loader.Above is { } above ? $"{above.Place}, " : "";
            // The L of a row's class says that it is a row.
            string row = $"{table}{GetType().Name.Split('`')[0][1..]} {Number}";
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
    int NextNumber();

    /// <summary>The objects made from the rows before and after this one, as far as they exist.</summary>
    (I? prev, I? next) LoadPN(int number);
}
