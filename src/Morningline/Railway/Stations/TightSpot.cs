using Morningline.Trains;

namespace Morningline.Railway;

/// <summary>A stretch of a circuit on which a train bars a track beside it. Circuits end where tracks have parted, but mostly a few metres too soon: whose rear has only just left a turnout would still be touched.</summary>
sealed record TightSpot(Circuit circuit, double from, double to)
{
    /// <summary>Whether a train of another run stands there, or is still to come by.</summary>
    public bool IsTaken(Staff run)
    {
        if (circuit is CircuitHome { trainList.Count: 0, lockState: not CircuitLock.Free } home && home.holder != run)
            return true;
        foreach (Train train in circuit.trainList)
            if (train.staffInfo.staff != run && !IsPast(train.routeTrailer4Tail, ahead: false) && (GoesOn(train) || !IsPast(train.routeTrailer4Head, ahead: true)))
                return true;
        return false;
    }

    /// <summary>Whether a train has its way out of the circuit.</summary>
    bool GoesOn(Train train) => train.ato.LeadCir.circuit is { } end && end != circuit;

    /// <summary>Whether the spot lies outside of one end of a train: ahead of its front, or behind its rear.</summary>
    bool IsPast(RouteTrailer end, bool ahead)
    {
        (Route route, double pos) = end.routePos;
        return route == circuit.route && (end.vDir == LineDir.FW == ahead ? pos < from : pos > to);
    }
}
