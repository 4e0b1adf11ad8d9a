using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>A position near one end of a train, which tells circuits and the train's automatic operation of each section that the train enters or leaves.</summary>
public sealed class RouteTrailerWSect : RouteTrailerCore
{
    static readonly Func<LinePos<Route>, Limit?> limitAt = at => at.line.Limit(at.pos);
    static readonly Func<LinePos<Route>, Circuit?> circuitAt = at => at.line.Circuit(at.pos);

    readonly Train train;
    readonly bool head;
    readonly LineSectionTrailer<Route, Limit> limitTrailer;
    readonly LineSectionTrailer<Route, Circuit> circuitTrailer;

    /// <param name="head">Whether this is the end that leads.</param>
    public RouteTrailerWSect(Train train, bool head)
    {
        this.train = train;
        this.head = head;
        limitTrailer = new(limitAt, ChangeLimit);
        circuitTrailer = new(circuitAt, ChangeCircuit);
    }

    /// <summary>The limit under the position.</summary>
    public Limit? limit { get; private set; }

    /// <summary>The circuit under the position.</summary>
    public Circuit? circuit { get; private set; }

    public override void Copyed(RouteTrailer4Copy copier)
    {
        limitTrailer.Warp(routePos);
        circuitTrailer.Warp(routePos);
    }

    protected override void Run(double ds)
    {
        (Route route, double pos) = routePos;
        // Past an open end it is still the last section that the train occupies. The tables round where that ends.
        const double rounding = 0.000001;
        pos = Math.Clamp(pos, route.ActPrev is null ? rounding : double.NegativeInfinity, route.ActNext is null ? route.length - rounding : double.PositiveInfinity);
        limitTrailer.MoveTo(pos);
        circuitTrailer.MoveTo(pos);
    }

    protected override void Stride(RouteEdgeInfo edgeInfo)
    {
        limitTrailer.Enter(edgeInfo, edgeInfo.edge.limit);
        circuitTrailer.Enter(edgeInfo, edgeInfo.edge.circuit);
    }

    bool Advances(EnterFrom from) => from == (vDir == LineDir.FW ? EnterFrom.Begin : EnterFrom.End);

    void ChangeLimit(Limit? entered, Limit? left, EnterFrom from)
    {
        limit = entered;
        bool enters = from == EnterFrom.Jumped || head == Advances(from);
        if (enters && entered is not null)
            train.ato.EnterLim(entered);
        else if (!enters && left is not null)
            train.ato.ExitLim(left);
    }

    void ChangeCircuit(Circuit? entered, Circuit? left, EnterFrom from)
    {
        circuit = entered;
        if (from == EnterFrom.Jumped)
        {
            if (head)
                Enter(entered);
            return;
        }
        if (head == Advances(from))
        {
            if (!head && entered is not null)
                train.Prohibition();
            Enter(entered);
        }
        else
        {
            left?.ExitTrain(train, true);
        }
    }

    void Enter(Circuit? entered)
    {
        if (entered is null)
            return;
        entered.EnterTrain(train);
        // What the rear rolls back into doesn't limit the train.
        if (head)
            train.ato.EnterCir(entered);
    }
}
