using static Morningline.Zorvel.ZVDistanceManager;

namespace Morningline.Zorvel;

/// <summary>A length in metres, or a speed in km/h, that knows how it becomes a whole number.</summary>
public class LDistanceData<T>(double meter, ToIntMethod toIntMethod) where T : UnitType
{
    public double meter { get; set; } = meter;

    public int meterInt => ToInt(meter);

    /// <summary>Thousandths of a mile.</summary>
    public double mile1000 => meter / KilometersPerMile;

    public int mile1000Int => ToInt(mile1000);

    /// <summary>Thousandths of the large unit that is shown.</summary>
    public double kiloOrMile1000 => unitMethod == UnitMethod.Metric ? meter : mile1000;

    public int kiloOrMile1000Int => ToInt(kiloOrMile1000);

    /// <summary>Whole metres or yards.</summary>
    public virtual int MeterOrYardInt(UnitMethod unit) => ToInt(unit == UnitMethod.Metric ? meter : ToYard(meter));

    int ToInt(double value) => ZVNumber4GC.ToInt(value, toIntMethod);
}
