using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A line in space: positions on it are metres from its start, measured along the track.</summary>
public class Line(LLine row) : Recurred(row)
{
    public double length { get; } = row.length;

    public Route[] routeList { get; private set; } = [];

    public LongitudinalCrossSection[] lcsList { get; private set; } = [];

    public Alignment[] alignmentList { get; private set; } = [];

    internal void Load(LLine row)
    {
        routeList = row.routeList;
        LLLCS profile = new(row.llcsList, row);
        LLAlignment plan = new(row.laliList, row);
        lcsList = [.. profile.list];
        alignmentList = [.. plan.list];
        PlaceCheck.Check(row, profile.lList, plan.lList);
    }

    /// <summary>The section of the vertical profile at a position.</summary>
    public LongitudinalCrossSection Lcs(double pos) => LineUtil.Section(lcsList, pos)!;

    public Alignment Alignment(double pos) => LineUtil.Section(alignmentList, pos)!;

    /// <summary>The route at a position; none on a reference line, which has no routes.</summary>
    public Route? Route(double pos) => LineUtil.Section(routeList, pos);

    /// <inheritdoc cref="LineUtil.RelativeLI"/>
    public Alignment? RelativeLI(out ZLocInfo relative, in ZLocInfo now) => LineUtil.RelativeLI(out relative, now, alignmentList, lcsList);

    /// <summary>The same for something that moves ahead: looks from its last stretch on, and takes the first one that it is near.</summary>
    public Alignment? RelativeLI(out ZLocInfo relative, in ZLocInfo now, ref Alignment? current)
    {
        const float near = 30;
        relative = default;
        while (current is not null && !NewMethod(out relative, now, current, near))
            current = current.next;
        return current;
    }

    /// <summary>Whether a place lies beside a stretch of the line, less than <paramref name="distX"/> metres away, and how it is seen from there.</summary>
    public bool NewMethod(out ZLocInfo relative, in ZLocInfo now, Alignment ali, float distX) => LineUtil.IsBeside(out relative, now, ali, lcsList, distX);

    public override string ToString() => $"[{name}]: Line";
}

/// <summary>A running track.</summary>
public sealed class Track(LTrack row) : Line(row)
{
    /// <summary>Empties every circuit of the track.</summary>
    public void Reset()
    {
        foreach (Route route in routeList)
            route.Reset();
    }

    /// <summary>Starts the aspects of every empty circuit.</summary>
    public void LoadSignal()
    {
        foreach (Route route in routeList)
            route.LoadSignal();
    }
}
