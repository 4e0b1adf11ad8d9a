using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>A train on the route graph: its two ends, and near each of them the position that reports to circuits.</summary>
public sealed class Train
{
    /// <summary>The outermost axles stand this far from the ends, in metres.</summary>
    const float Overhang = 3.1f;

    readonly RouteTrailer4Copy routeTrailer4Copy = new();
    readonly CircuitTrailer4Train circuitTrailer;

    /// <param name="front">Where the front end stands, and <paramref name="vDir"/> where it faces.</param>
    public Train(Staff staff, LinePos<Line> front, LineDir vDir, float length, int carNum, ATO ato)
    {
        this.carNum = carNum;
        this.ato = ato;
        staffInfo = new(staff, 0);
        routeTrailer4Head = new(front, vDir);
        routeTrailerWSect = [new(this, true), new(this, false)];
        circuitTrailer = new(routeTrailerWSect);
        routeTrailer4Copy.CopyFrom(routeTrailer4Head);
        Place(routeTrailerWSect[0], Overhang);
        Place(routeTrailerWSect[1], length - 2 * Overhang);
        Place(routeTrailer4Tail, Overhang);
        circuitTrailer.Exec(circuit => circuit.EnterTrain(this));
    }

    public Staff.Info staffInfo { get; }

    public string StaffName => staffInfo.staff.name;

    public int carNum { get; }

    public ATO ato { get; }

    /// <summary>The front end; its direction is the train's.</summary>
    public RouteTrailer4Head routeTrailer4Head { get; }

    public RouteTrailer4Head routeTrailer4Tail { get; } = new();

    /// <summary>The section trailers near the front and near the rear.</summary>
    public RouteTrailerWSect[] routeTrailerWSect { get; }

    /// <summary>The train ahead, as the circuits last reported it.</summary>
    public TrainDirInfo? Forward { get; private set; }

    /// <summary>Moves the train by so many metres.</summary>
    public void Run(double ds)
    {
        routeTrailer4Head.RunSuper(ds);
        routeTrailer4Tail.RunSuper(ds);
        routeTrailerWSect[0].RunSuper(ds);
        routeTrailerWSect[1].RunSuper(ds);
    }

    /// <summary>Takes what the circuits tell of the way ahead.</summary>
    public void SetForwardInfo(List<RouteDir> routes, TrainDirInfo? forward, CirDir leadCir, RouteController.RCType type)
    {
        Forward = forward;
        ato.SetForwardInfo(routes, leadCir, forward?.RoutePos, type);
    }

    /// <summary>The rear has backed into a circuit, which no train may do.</summary>
    public void Prohibition() => Prohibited = true;

    public bool Prohibited { get; private set; }

    public RoutePosA RoutePos(HeadTail end)
    {
        RouteTrailer4Head trailer = end == HeadTail.Head ? routeTrailer4Head : routeTrailer4Tail;
        return new(trailer.routePos, trailer.lineTrailer.Altitude);
    }

    void Place(RouteTrailerCore trailer, double fartherBack)
    {
        routeTrailer4Copy.RunSuper(-fartherBack);
        routeTrailer4Copy.CopyTo(trailer);
    }
}

/// <summary>One end of a train.</summary>
public enum HeadTail
{
    Head,
    Tail,
}

/// <summary>A train, and the end of it that faces the one who asks.</summary>
public readonly record struct TrainDirInfo(Train train, HeadTail headTail)
{
    public RoutePosA RoutePos => train.RoutePos(headTail);
}
