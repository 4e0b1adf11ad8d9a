using Morningline.Railway;
using Morningline.Trains;

namespace Tests.Railway;

/// <summary>Writes down what a train hears of the sections under it and of the way ahead.</summary>
sealed class Listener : ATO
{
    public List<Limit> Limits { get; } = [];

    public List<Circuit> Circuits { get; } = [];

    /// <summary>The routes that the train may run, the nearest first.</summary>
    public Route[] Way { get; private set; } = [];

    public Circuit? LeadCir { get; private set; }

    public RoutePosA? TrainAhead { get; private set; }

    public override void EnterLim(Limit current) => Limits.Add(current);

    public override void ExitLim(Limit old) { }

    public override void EnterCir(Circuit current) => Circuits.Add(current);

    public override void SetForwardInfo(List<RouteDir> routes, CirDir leadCir, RoutePosA? forwardTrain, RouteController.RCType rcType)
    {
        Way = [.. routes.Select(route => route.route).Reverse()];
        LeadCir = leadCir.circuit;
        TrainAhead = forwardTrain;
    }
}
