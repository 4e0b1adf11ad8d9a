namespace Morningline.Railway;

/// <summary>A position on a line or on a route, in metres from its start.</summary>
public readonly record struct LinePos<T>(T line, double pos)
{
    public override string ToString() => $"{{{line}, {pos}}}";
}

/// <summary>A point on a route with its height.</summary>
public readonly record struct RoutePosA(Route route, double pos, double altitude)
{
    public RoutePosA(LinePos<Route> routePos, double altitude) : this(routePos.line, routePos.pos, altitude) { }

    public override string ToString() => $"{{{route}, {pos}}}, {altitude}";
}

/// <summary>A route and the direction in which it is travelled; lists of them are the way ahead of a train.</summary>
public readonly record struct RouteDir(Route route, LineDir dir)
{
    public override string ToString() => $"[{route}, {dir}]";
}
