using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A turnout with the position that a route or a signal asks of it.</summary>
public sealed class PPInfo(Point point, bool assign)
{
    public Point point { get; } = point;

    public bool assign { get; } = assign;

    public string Name => point.name;

    /// <summary>Whether the turnout stands as asked.</summary>
    public bool Predicate => point.Assign == assign;

    public bool AllowedChange() => point.AllowedChange();

    public void Reserve(RouteController.RCType type, LineDir dir) => point.Reserve(assign, type, dir);

    public void Switch() => point.Assign = assign;

    public override string ToString() => $"{point.name}:{assign}";

    /// <summary>The turnouts that a row names by number.</summary>
    internal static PPInfo[] List(IB[] named, Point[] points, object row, string field)
    {
        PPInfo[] list = new PPInfo[named.Length];
        for (int i = 0; i < list.Length; i++)
            list[i] = new(Rows.Pick(points, named[i].i, row, field), named[i].b);
        return list;
    }
}
