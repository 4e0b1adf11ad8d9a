namespace Morningline.Railway;

/// <summary>A position on the route graph that moves by a distance, and crosses turnouts as they stand.</summary>
public abstract class RouteTrailerCore
{
    Route route = null!;
    double pos;

    protected RouteTrailerCore() { }

    protected RouteTrailerCore(LinePos<Line> def, LineDir vDir)
    {
        route = def.line.Route(def.pos) ?? throw new ArgumentException($"{def.line} has no routes to run on.");
        pos = def.pos - route.begin;
        this.vDir = vDir;
    }

    protected RouteTrailerCore(LinePos<Route> at) => (route, pos) = (at.line, at.pos);

    /// <summary>The route, and metres from its beginning; past an open end they count on.</summary>
    public LinePos<Route> routePos => new(route, pos);

    /// <summary>The direction of travel along the route.</summary>
    public LineDir vDir { get; internal set; }

    /// <summary>The same position along the track.</summary>
    protected LinePos<Line> linePos => LineUtil.LinePos(routePos);

    /// <summary>Moves by so many metres in the direction of travel; a negative distance moves back.</summary>
    public void RunSuper(double ds)
    {
        if (vDir == LineDir.RV)
            ds = -ds;
        pos += ds;
        Run(ds);
        if (pos < 0)
            StrideSuper(route.ActPrev, -pos);
        else if (pos > route.length)
            StrideSuper(route.ActNext, pos - route.length);
    }

    /// <summary>Takes the place and the direction of another position.</summary>
    internal void Take(RouteTrailerCore other) => (route, pos, vDir) = (other.route, other.pos, other.vDir);

    /// <summary>Follows after the position has been taken over from a trailer.</summary>
    public abstract void Copyed(RouteTrailer4Copy copier);

    /// <summary>Follows a move along the route's axis.</summary>
    protected abstract void Run(double ds);

    /// <summary>Follows the crossing of a turnout.</summary>
    protected abstract void Stride(RouteEdgeInfo edgeInfo);

    /// <summary>Enters the next route, so many metres from its end; at an open end nothing happens.</summary>
    void StrideSuper(RouteEdgeInfo? edgeInfo, double rest)
    {
        if (edgeInfo is null)
            return;
        route = edgeInfo.edge.route;
        pos = edgeInfo.edge.be == BE.B ? rest : route.length - rest;
        if (edgeInfo.jointInfo.reverse)
            vDir = vDir.Reversed();
        Stride(edgeInfo);
        // What follows the position catches up, and a short route may already end here.
        RunSuper(0);
    }

    public override string ToString() => $"{routePos}, {vDir}";
}
