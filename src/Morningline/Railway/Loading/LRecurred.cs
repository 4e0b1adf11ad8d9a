namespace Morningline.Railway;

/// <summary>One row of a table, whatever it makes.</summary>
public abstract class LRecurred(string name, bool link)
{
    public string name { get; } = name;

    /// <summary>Whether the row's object refers to later rows or tables, and is completed only when they exist.</summary>
    public bool link { get; } = link;

    /// <summary>The rows whose objects wait to be completed, this one perhaps among them; the last one comes first.</summary>
    internal Stack<LRecurred> Waiting { get; set; } = null!;

    /// <summary>The row's number in its table.</summary>
    internal int Number { get; set; } = -1;

    /// <summary>Gives the row's object what it needs of others.</summary>
    internal abstract void Complete();

    public override string ToString() => Number < 0 ? $"{GetType().Name} \"{name}\"" : $"{GetType().Name} {Number} \"{name}\"";
}

/// <summary>One row of a table: it makes its run-time object, and the objects of the rows below it.</summary>
public abstract class LRecurred<I>(string name, ILLRecurred<I> loader, bool link) : LRecurred(name, link)
    where I : class
{
    public ILLRecurred<I> Loader { get; } = loader;

    /// <summary>The run-time object made from this row.</summary>
    public I Loaded { get; internal set; } = null!;

    /// <summary>Makes the object, with all that its own row says.</summary>
    public abstract I Instantiate();

    /// <summary>Loads the tables below this row.</summary>
    public virtual void LoadChild() { }

    /// <summary>The neighbours in the table; the next one only for a linked row, since it doesn't exist before.</summary>
    internal (I? prev, I? next) Neighbours => Loader.LoadPN(Number);
}

/// <summary>The list of a table's run-time objects, as its rows see it.</summary>
public interface ILLRecurred<I>
{
    /// <summary>The objects made from the rows before and after this one, as far as they exist.</summary>
    (I? prev, I? next) LoadPN(int number);
}
