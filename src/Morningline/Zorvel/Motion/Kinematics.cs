namespace Morningline.Zorvel;

/// <summary>How far one gets at speeds in km/h that change by km/h a second.</summary>
public static class Kinematics
{
    /// <summary>Who brakes by 1 km/h/s loses so much of the square of his speed with each metre.</summary>
    public const float SquaredKmhAMetre = 7.2f;

    /// <summary>The metres run at a speed in so many seconds.</summary>
    public static double Metres(float kmh, double seconds) => kmh / 3.6 * seconds;

    /// <summary>The same while the speed changes evenly.</summary>
    public static double Metres(float fromKmh, float toKmh, double seconds) => Metres((fromKmh + toKmh) / 2, seconds);
}
