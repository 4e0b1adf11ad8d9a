namespace Morningline.Railway;

/// <summary>Visits every circuit under a train, from its front to its rear.</summary>
public sealed class CircuitTrailer4Train(RouteTrailerWSect[] routeTrailers)
{
    public void Exec(Action<Circuit> act)
    {
        RouteTrailerWSect front = routeTrailers[0];
        if (front.circuit is null)
            return;
        CircuitTrailer trailer = new(front.vDir.Reversed(), front.circuit);
        do
            act(trailer.current);
        while (trailer.current != routeTrailers[1].circuit && trailer.Proceed());
    }
}
