using Morningline.Trains;

namespace Morning;

/// <summary>Why the automatic stop brakes a train.</summary>
static class Intervention
{
    public static string Cause(ATO ato)
    {
        if (ato.atsOP.ApplyATS)
            return $"the end of its way in {ato.atsOP.calcDist:0} m";
        if (ato.stopOP.ApplyATS)
            return $"its stop in {ato.stopOP.calcDist:0} m";
        if (ato.limPs.Find(limit => limit.ApplyATS) is { } ahead)
            return $"the limit of {ahead.lim} km/h in {ahead.calcDist:0} m, on {ahead.section.route} from {ahead.section.begin:0} to {ahead.section.end:0} m";
        if (ato.circuitPs.Find(circuit => circuit.ApplyATS) is { } signal)
            return $"the signal for {signal.lim} km/h in {signal.calcDist:0} m, at {signal.section}";
        return $"the limit of {ato.FlatLim.Lim} km/h that it is in";
    }
}
