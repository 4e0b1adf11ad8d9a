namespace Morningline.Railway;

/// <summary>What a train does on a route: departs, passes or arrives.</summary>
public enum RCASPD
{
    Departure,
    Pass,
    Arrival,
}

/// <summary>The movement on a route.</summary>
/// <param name="FirstDepart">Whether the train starts its day here: the circuit that it stands on is reserved with the route.</param>
public readonly record struct ASPDInfo(RCASPD V, bool FirstDepart);
