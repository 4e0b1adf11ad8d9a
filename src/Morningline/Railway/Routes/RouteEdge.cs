namespace Morningline.Railway;

/// <summary>The side of a turnout on which a route meets it: left, alone, or right.</summary>
public enum LR
{
    L,
    N,
    R,
}

/// <summary>The end of a route that meets a turnout: its beginning or its end.</summary>
public enum BE
{
    B,
    E,
}

/// <summary>One route end at a turnout.</summary>
public sealed class RouteEdge
{
    public RouteEdge(LRouteEdge row, LPoint turnout)
    {
        LRoute routeRow = Rows.Pick(row.lLPoint.routeList, row.routeIdx, turnout, nameof(row.routeIdx));
        route = routeRow.Loaded;
        lr = row.lr;
        be = row.be;
        // The route itself knows its limits only once it is completed, after the turnouts.
        limit = LineUtil.Section(routeRow.limList, be == BE.B ? 0 : route.length);
        circuit = Rows.As<CircuitHome>(Rows.Pick(row.lLPoint.circuitList, row.cirIdx, turnout, nameof(row.cirIdx)), turnout, nameof(row.cirIdx));
        if (routeRow.LCircuitList[be == BE.B ? 0 : ^1] is var last && last.number != row.cirIdx)
            throw new RowException(turnout, nameof(row.cirIdx), $"{row.cirIdx} isn't the circuit at that end of {route}, which is {last.number} {last.name}");
    }

    public Route route { get; }

    public LR lr { get; }

    public BE be { get; }

    /// <summary>The speed limit at that end; none on a route without limits.</summary>
    public Limit? limit { get; }

    /// <summary>The interlocked circuit over this leg of the turnout.</summary>
    public CircuitHome circuit { get; }

    /// <summary>Makes a route end the neighbour of this one.</summary>
    public RouteEdgeInfo Partner
    {
        set
        {
            if (be == BE.E)
                route.ActNext = value;
            else
                route.ActPrev = value;
        }
    }

    public override string ToString() => $"{route} {lr} {be}";
}

/// <summary>A route end, and the path through the turnout on which it is reached.</summary>
public sealed record RouteEdgeInfo(RouteEdge edge, RouteJointInfo jointInfo)
{
    public override string ToString() => edge.ToString();
}

/// <summary>One path through a turnout: it joins the single route end with one of the two others.</summary>
public sealed class RouteJointInfo
{
    public RouteJointInfo(RouteEdge single, RouteEdge branch)
    {
        edge1 = new(single, this);
        edge2 = new(branch, this);
        reverse = single.be == branch.be;
    }

    public RouteEdgeInfo edge1 { get; }

    public RouteEdgeInfo edge2 { get; }

    /// <summary>Whether a train that crosses here runs the other way along the next route.</summary>
    public bool reverse { get; }

    /// <summary>Joins the two route ends.</summary>
    public void Set()
    {
        edge1.edge.Partner = edge2;
        edge2.edge.Partner = edge1;
    }

    public override string ToString() => $"[{edge1}, {edge2}] reverse:{reverse}";
}
