using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>A circuit seen in a direction.</summary>
public readonly record struct CirDir(Circuit circuit, LineDir dir)
{
    /// <summary>The circuit's far end.</summary>
    public RoutePosA RoutePos => circuit.RoutePos(dir.Reversed());

    public CirDir Reversed => new(circuit, dir.Reversed());

    public TrainDirInfo? ForwardTrain => circuit.ForwardTrain(dir);

    public override string ToString() => $"[{circuit}, {dir}]";
}
