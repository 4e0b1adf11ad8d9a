using static Morningline.Zorvel.ZVDistanceManager;

namespace Morningline.Zorvel;

/// <summary>What is left of a fixed distance while another proceeds.</summary>
public sealed class LRestDistanceData(int baseMeter, int baseYard, LDistanceData<Meter>? proceeding)
    : LDistanceData<Meter>(0, ToIntMethod.Round)
{
    public void FrameUpdate() => meter = baseMeter - (proceeding?.meter ?? 0);

    /// <summary>Always in the unit that is shown, whichever is asked for.</summary>
    public override int MeterOrYardInt(UnitMethod unit)
    {
        if (proceeding is null)
            return 0;
        int whole = unitMethod == UnitMethod.Metric ? baseMeter : baseYard;
        return whole - proceeding.MeterOrYardInt(unitMethod);
    }
}
