using static Morningline.Zorvel.ZVDistanceManager;
using static Morningline.Zorvel.ZVNumber4GC;

namespace Morningline.Zorvel;

/// <summary>A speed with two decimals, its whole part in three places. It counts on from 0 at 1,000.</summary>
public sealed class LKPHUsingYardFormat : ZVNumFormat<LDistanceData<KPH>>
{
    /// <param name="UnitChanged">Told whenever the unit text has changed, and before the constructor returns.</param>
    public LKPHUsingYardFormat(Action<LKPHUsingYardFormat>? UnitChanged = null) => DistanceUnitChanged += units =>
    {
        unit = units[typeof(KPH)];
        UnitChanged?.Invoke(this);
    };

    public string unit { get; private set; } = "";

    public override string Text => kilo + point + dec + unit;

    public override void NumberStr(LDistanceData<KPH> value) => SetKPH((float)value.meter);

    public void SetKPH(float kph)
    {
        float speed = MathF.Abs(Velocity(kph));
        kilo = paddedStr[4][ToInt(speed, ToIntMethod.Floor) % 1000];
        point = ".";
        dec = paddedStr[2][(int)(speed % 1 * 100)];
    }
}
