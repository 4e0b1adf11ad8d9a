namespace Morningline.Railway;

/// <summary>How a position came into a section: placed there, or across its beginning or its end.</summary>
public enum EnterFrom
{
    Jumped,
    Begin,
    End,
    Etc,
}

/// <summary>Keeps the section under a moving position, and reports each one that it enters and leaves.</summary>
/// <param name="Section4Pos">Finds the section at a position.</param>
/// <param name="DidStride">Told of the new section, the old one, and how the new one was entered.</param>
public sealed class LineSectionTrailer<L, S>(Func<LinePos<L>, S?> Section4Pos, Action<S?, S?, EnterFrom>? DidStride = null)
    where S : Section<S>
{
    public S? current { get; private set; }

    public void Warp(LinePos<L> lp) => Place(Section4Pos(lp));

    public void Copy(LineSectionTrailer<L, S> other) => Place(other.current);

    /// <summary>Enters a section across a turnout.</summary>
    public void Enter(RouteEdgeInfo joint, S? section)
    {
        current = section;
        DidStride?.Invoke(section, null, joint.edge.be == BE.E ? EnterFrom.End : EnterFrom.Begin);
    }

    /// <summary>Follows the position section by section; past an open end there is none.</summary>
    public void MoveTo(double pos)
    {
        while (current is { } left && pos < left.begin)
        {
            current = left.prev;
            DidStride?.Invoke(current, left, EnterFrom.End);
        }
        while (current is { } left && pos > left.end)
        {
            current = left.next;
            DidStride?.Invoke(current, left, EnterFrom.Begin);
        }
    }

    void Place(S? section)
    {
        current = section;
        DidStride?.Invoke(section, null, EnterFrom.Jumped);
    }
}
