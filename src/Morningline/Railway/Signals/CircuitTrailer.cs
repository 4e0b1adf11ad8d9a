namespace Morningline.Railway;

/// <summary>Walks from circuit to circuit, along a route and across turnouts as they stand.</summary>
public struct CircuitTrailer(LineDir dir, Circuit current)
{
    public LineDir dir { get; private set; } = dir;

    public Circuit current { get; private set; } = current;

    public readonly CirDir Current => new(current, dir);

    public void Reverse() => dir = dir.Reversed();

    /// <summary>The place after the next step; false at an open end.</summary>
    public readonly bool TryNext(out CircuitTrailer next, out bool crossed)
    {
        crossed = false;
        next = this;
        if (current.Next(dir) is { } neighbour)
        {
            next.current = neighbour;
            return true;
        }
        if (current.route.ActNext2(dir) is not { } across)
            return false;
        crossed = true;
        next.current = across.edge.circuit;
        if (across.jointInfo.reverse)
            next.Reverse();
        return true;
    }

    /// <summary>Takes the next step, and notes each route that it enters, as a train coming the other way travels it; false at an open end.</summary>
    public bool Proceed(List<RouteDir>? routes = null)
    {
        if (!TryNext(out CircuitTrailer next, out bool crossed))
            return false;
        this = next;
        if (crossed)
            routes?.Add(new(current.route, dir.Reversed()));
        return true;
    }
}
