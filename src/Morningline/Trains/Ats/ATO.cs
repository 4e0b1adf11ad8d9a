using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>A train's automatic operation: it learns of each speed limit and circuit that the train enters or leaves, and of the way that it may run.</summary>
public abstract class ATO
{
    public abstract void EnterLim(Limit current);

    public abstract void ExitLim(Limit old);

    public abstract void EnterCir(Circuit current);

    /// <param name="routes">The permitted way, the farthest route first.</param>
    /// <param name="leadCir">The last circuit of it.</param>
    /// <param name="forwardTrain">The end of the train ahead, when it is known.</param>
    public abstract void SetForwardInfo(List<RouteDir> routes, CirDir leadCir, RoutePosA? forwardTrain, RouteController.RCType rcType);
}
