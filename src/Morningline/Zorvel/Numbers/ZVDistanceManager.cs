using Units = System.Collections.Generic.IReadOnlyDictionary<System.Type, string>;

namespace Morningline.Zorvel;

/// <summary>The units that lengths and speeds are shown in.</summary>
public static class ZVDistanceManager
{
    public const int male2Yard = 1760;

    public const double KilometersPerMile = 1.609344;

    const double MetersPerYard = 0.9144;

    /// <summary>The yards within a mile.</summary>
    public static readonly NumberTable yardStr = new(male2Yard, "{0:0000}");

    static readonly Units metric = new Dictionary<Type, string>
    {
        [typeof(Kilometer)] = "km",
        [typeof(Kilo)] = "k",
        [typeof(Meter)] = "m",
        [typeof(KPH)] = "km/h",
        [typeof(MPS)] = "m/s",
        [typeof(AccelKPHS)] = "km/h/s",
    };

    static readonly Units imperial = new Dictionary<Type, string>
    {
        [typeof(Kilometer)] = "mile",
        [typeof(Kilo)] = "m",
        [typeof(Meter)] = "y",
        [typeof(KPH)] = "mph",
        // No display shows this one: nobody speaks of thousandths of a mile a second.
        [typeof(MPS)] = "mili mile ps (TODO)",
        [typeof(AccelKPHS)] = "mph/s",
    };

    static Action<Units>? changed;

    /// <summary>Tells of the unit texts: at once when one subscribes, and whenever they change.</summary>
    public static event Action<Units> DistanceUnitChanged
    {
        add
        {
            changed += value;
            value(units);
        }
        remove => changed -= value;
    }

    public enum UnitMethod
    {
        Metric,
        Imperial,
    }

    public static UnitMethod unitMethod
    {
        get;
        set
        {
            field = value;
            changed?.Invoke(units);
        }
    }

    /// <summary>The text of each unit.</summary>
    public static Units units => unitMethod == UnitMethod.Metric ? metric : imperial;

    public static string Unit<T>() where T : UnitType => units[typeof(T)];

    public static float ToMPH(float velocity) => velocity / (float)KilometersPerMile;

    /// <summary>A speed in km/h, in the unit that is shown.</summary>
    public static float Velocity(float value) => unitMethod == UnitMethod.Metric ? value : ToMPH(value);

    public static double ToYard(double meter) => meter / MetersPerYard;

    /// <summary>Names a unit as the type of a number.</summary>
    public abstract class UnitType
    {
        /// <summary>A text to try a display with.</summary>
        public static string test => "Test#ZDistanceManager";
    }

    public sealed class Kilometer : UnitType;

    public sealed class Kilo : UnitType;

    public sealed class Meter : UnitType;

    public sealed class KPH : UnitType;

    public sealed class MPS : UnitType;

    public sealed class AccelKPHS : UnitType;
}
