using static Morningline.Zorvel.ZVDistanceManager;
using static Morningline.Zorvel.ZVNumber4GC;

namespace Morningline.Zorvel;

/// <summary>A distance as the posts beside the track show it: 12k345.500m.</summary>
public sealed class LDistanceUsingYardFormat : ZVNumFormat<LDistanceData<Meter>>
{
    /// <param name="UnitChanged">Told whenever the unit texts have changed, and before the constructor returns.</param>
    public LDistanceUsingYardFormat(Action<LDistanceUsingYardFormat>? UnitChanged = null) => DistanceUnitChanged += units =>
    {
        unitK = units[typeof(Kilo)];
        unitM = units[typeof(Meter)];
        // Runs after both texts are set, so the callback can read them; the digits stay in the old
        // unit until SetMeter is called again.
        UnitChanged?.Invoke(this);
    };

    public string unitK { get; private set; } = "";

    public string unitM { get; private set; } = "";

    public override string Text => kilo + unitK + integral + point + dec + unitM;

    public override void NumberStr(LDistanceData<Meter> value) => SetMeter(value.meter);

    public void SetMeter(double meter)
    {
        bool metric = unitMethod == UnitMethod.Metric;
        double length = Math.Abs(metric ? meter : ToYard(meter));
        // Whole and decimals are both cut, not rounded, so 999.9996 m gives 0, 999 and 999 with no
        // carry.
        int whole = ToInt(length, ToIntMethod.Floor);
        int perKilo = metric ? 1000 : male2Yard;
        kilo = paddedStr[1][whole / perKilo];
        // In yards the rest runs up to 1759, past the end of the three-place table, hence yardStr:
        // 1,800 yards give 1 and 0040.
        integral = (metric ? paddedStr[3] : yardStr)[whole % perKilo];
        point = ".";
        dec = paddedStr[3][(int)(length % 1 * 1000)];
    }
}
