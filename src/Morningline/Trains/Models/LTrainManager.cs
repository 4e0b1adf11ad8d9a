using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>Loads what runs on the railway.</summary>
public sealed class LTrainManager(LRailway.LCRailway rl, TrainType[] typeList)
{
    public LRailway.LCRailway rl { get; } = rl;

    /// <summary>The service types, by their index in the timetable.</summary>
    public TrainType[] typeList { get; } = typeList;
}
