using Stage.Ui;

namespace Stage.Scene;

/// <summary>The light of the world and the air in it.</summary>
public static class Daylight
{
    /// <summary>Where the sun stands, seen from anywhere.</summary>
    public static Vector3 Sun { get; set; } = Vector3.Normalize(new(0.5f, 0.6f, -0.4f));

    public static Color SunColor { get; set; } = Color.Rgb(255, 244, 224);

    /// <summary>The sky overhead and at the horizon; the horizon's colour is the haze's too.</summary>
    public static Color Zenith { get; set; } = Color.Rgb(112, 152, 190);

    public static Color Horizon { get; set; } = Color.Rgb(208, 218, 214);

    /// <summary>How brightly lamps shine in the open: 0 by day, 1 at night.</summary>
    public static float Lamps { get; set; }

    public static Color LampColor { get; set; } = Color.Rgb(255, 226, 176);

    /// <summary>At so many metres, haze hides everything.</summary>
    public static float Sight { get; set; } = 16000;
}
