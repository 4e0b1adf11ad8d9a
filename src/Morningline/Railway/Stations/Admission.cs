using Morningline.Trains;
using static Morningline.Railway.RouteController;

namespace Morningline.Railway;

/// <summary>Decides whether a station may let a train in between its turnouts while the rest of the way to its stop is still taken.</summary>
/// <remarks>
/// The rule of the signal box: let nobody in who would bar the way of one that has to go before him, or both wait for each other for ever.
/// Before him go those who are on the rest of his way, those whose turn on it comes earlier, and whoever has to go before one of these.
/// </remarks>
sealed class Admission(StationHome station)
{
    /// <summary>The rest of the train's way, then all that has to be set before it. Kept from look to look, since stations look often.</summary>
    readonly List<RCInfo> before = [];

    /// <summary>The route that a train would bar and that has to be set before its own way is free; none if it may come in.</summary>
    /// <param name="entry">The request for the first part of its way.</param>
    public RCInfo? BarredBy(RCInfo entry)
    {
        before.Clear();
        foreach (RCInfo part in entry.staff.rcInfo)
            if (part != entry && !part.IsSet && part.BelongsTo(entry))
                before.Add(part);
        for (int i = 0; i < before.Count; i++)
        {
            RCInfo request = before[i];
            if (request.staff != entry.staff && request.rc.IsBarredBy(entry.rc))
                return request;
            AddThoseInTheWay(request);
            AddThoseWhoseTurnIsEarlier(request);
        }
        return null;
    }

    void AddThoseInTheWay(RCInfo request)
    {
        foreach (CircuitHome circuit in request.rc.needed)
        {
            foreach (Train train in circuit.trainList)
                AddNextMovement(train.staffInfo.staff, request);
            if (circuit.holder is { } run)
                AddNextMovement(run, request);
        }
    }

    void AddThoseWhoseTurnIsEarlier(RCInfo request)
    {
        for (int i = 0; i < station.Pending.Count && station.Pending[i] != request; i++)
        {
            RCInfo earlier = station.Pending[i];
            if (Array.IndexOf(request.rc.fbList, earlier.rc) < 0)
                continue;
            foreach (RCInfo part in earlier.staff.rcInfo)
                if (part.index <= earlier.index)
                    Add(part);
        }
    }

    /// <summary>A train between the turnouts goes on before the request in any case, one at a stop only if its turn comes earlier.</summary>
    void AddNextMovement(Staff run, RCInfo request)
    {
        foreach (RCInfo next in run.rcInfo)
        {
            if (!IsToBeSet(next))
                continue;
            if (next.index < request.index || next.IsUnderWay)
                foreach (RCInfo part in run.rcInfo)
                    if (part.BelongsTo(next))
                        Add(part);
            return;
        }
    }

    void Add(RCInfo request)
    {
        if (IsToBeSet(request) && request.staff != before[0].staff && !before.Contains(request))
            before.Add(request);
    }

    bool IsToBeSet(RCInfo request) => request.rc.station == station && request.rc.type != RCType.Overrun && !request.IsSet;
}
