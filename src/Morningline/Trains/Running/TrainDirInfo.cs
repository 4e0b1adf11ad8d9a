using Morningline.Railway;

namespace Morningline.Trains;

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
