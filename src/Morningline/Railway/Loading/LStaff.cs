namespace Morningline.Railway;

// Times of day in these rows are written as digits with the colons left open: 9_05_30 is 9:05:30. -1 means that the public isn't told.

/// <summary>A row of the timetable: one run.</summary>
/// <param name="number">What other rows name the run by. A new run takes the next number that is free, wherever its row stands.</param>
/// <param name="name">The train number.</param>
/// <param name="type">The id of the service type.</param>
/// <param name="rcInfo">The routes that the run asks for. Where a train waits for the route by which it leaves, whoever moves its departure moves the request too.</param>
/// <param name="routeList">The routes that it runs over, in their order.</param>
/// <param name="next">What the train does afterwards; none when its day ends.</param>
public sealed record LStaff(int number, string name, string type, LineDir dir, LRCInfo[] rcInfo, int[] routeList, LStopInfo[] stopInfos, LStaffNext? next = null) : INumbered
{
    public override string ToString() => $"Run {number} \"{name}\"";
}

/// <summary>A route that a run asks for.</summary>
/// <param name="id">The route controller's number.</param>
/// <param name="index">The request's place among those of its station. Of two with the same place, that of the run with the lower number comes first.</param>
/// <param name="time">The time of day from which the route may be set: for a departure, some 20 s before the train leaves its stop.</param>
public sealed record LRCInfo(int id, int index, int time);

/// <summary>A stop of a run.</summary>
/// <param name="staID">The number of the station.</param>
/// <param name="stopList">The marks of the station that the run may stop at.</param>
/// <param name="dep">When the train leaves. If the run asks for the route that it leaves by, the time in <see cref="LRCInfo"/> may not come later.</param>
/// <param name="exStop">A number of cars that chooses the mark in place of the train's own; -1 for none.</param>
public sealed record LStopInfo(StopState state, int staID, int[] stopList, int arr, int dep, int exStop = -1);

/// <summary>What follows a run.</summary>
public sealed record LStaffNext(SNType type, LSNElem[] elemList);

/// <summary>The formations of the train that go on, and the run that they go on as.</summary>
public sealed record LSNElem(int[] form, int staff);

/// <summary>How a fault names a stop.</summary>
sealed record StopPlace(LStaff run, LStopInfo stop, Station station)
{
    public override string ToString() => $"{run}, stop at {stop.staID} {station.name}";
}
