namespace Morningline.Railway;

/// <summary>A run-time object made from a table row.</summary>
public abstract class Recurred(LRecurred row)
{
    public string name { get; } = row.name;
}

/// <summary>A run-time object that knows its neighbours in the table.</summary>
public abstract class LinkPN<T>(LRecurred<T> row) : Recurred(row) where T : class
{
    public T? prev { get; private set; }

    /// <summary>None when the row isn't linked.</summary>
    public T? next { get; private set; }

    public T? this[LineDir dir] => dir == LineDir.RV ? next : prev;

    internal void LoadNeighbours(LRecurred<T> row) => (prev, next) = row.Neighbours;

    public override string ToString() => $"{GetType().Name} [prev {prev?.GetType().Name} next {next?.GetType().Name}]";
}

/// <summary>A stretch of a line or of a route, in metres from its start.</summary>
public abstract class Section<T>(LSection<T> row) : LinkPN<T>(row), ISection where T : class
{
    public double begin { get; } = row.begin;

    public double end { get; } = row.end;

    /// <summary>How far a position lies before the first section of the list or after the last one; 0 anywhere else.</summary>
    protected double Beyond(double pos, double from, double to)
    {
        if (pos > to && next is null)
            return pos - to;
        return pos < from && prev is null ? pos - from : 0;
    }

    public override string ToString() => $"{GetType().Name} [{begin}-{end}] prev {prev?.GetType().Name} next {next?.GetType().Name}]";
}

/// <summary>Something with a beginning and an end along a line.</summary>
public interface ISection
{
    double begin { get; }

    double end { get; }
}
