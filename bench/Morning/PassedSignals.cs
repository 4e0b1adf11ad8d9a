using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Notes the trains that run past a main signal at stop.</summary>
public sealed class PassedSignals(TrainManager trains)
{
    readonly Dictionary<Train, Circuit?> fronts = [];

    /// <summary>One line for each signal.</summary>
    public List<string> Found { get; } = [];

    /// <summary>Looks at every train, once a step.</summary>
    public void NoteStep()
    {
        foreach (Train train in trains.trainList)
        {
            RouteTrailerWSect front = train.routeTrailerWSect[0];
            bool known = fronts.TryGetValue(train, out Circuit? before);
            fronts[train] = front.circuit;
            if (!known || before == front.circuit || front.circuit is not { Velocity: 0 } entered)
                continue;
            if (entered.Signals.FirstOrDefault(signal => signal is Signal && signal.dir == front.vDir) is { } signal)
                Found.Add($"{train.StaffName} past {signal.name} with {train.physics.velocity:0} km/h at {TimeManager.NowStr}");
        }
    }
}
