namespace Morningline.Zorvel;

/// <summary>How fast the game's time passes.</summary>
public static class FFManager
{
    public enum Mode
    {
        Pause,
        Single,
        Fourth,

        /// <summary>A minute a second: trains are calculated in long steps.</summary>
        Minute,
        Minutes4,

        /// <summary>The hours before a scenario begins, and the last half hour of them.</summary>
        Skipping,
        SkippingLastHour,
    }

    public static Mode mode { get; set; }

    /// <summary>Whether the player watches the world in its own time, or near it.</summary>
    public static bool view => mode <= Mode.Fourth;

    /// <summary>How many times as fast time passes. The hours before a scenario take as long as the machine needs.</summary>
    public static int Speed => mode switch
    {
        Mode.Pause => 0,
        Mode.Single => 1,
        Mode.Fourth => 4,
        Mode.Minute => 60,
        Mode.Minutes4 => 240,
        _ => 1000,
    };

    /// <summary>For whoever looks for a fault.</summary>
    public static string Description => $"{nameof(FFManager)} {mode} {(int)mode} {Speed} {Speed}";

    /// <summary>Goes one mode faster or slower, by the sign of <paramref name="i"/>; 0 returns to normal time.</summary>
    public static void SetSpeed(int i)
    {
        if (i > 0)
            Fast();
        else if (i < 0)
            Slow();
        else
            mode = Mode.Single;
    }

    public static void Fast() => mode = (Mode)Math.Min((int)mode + 1, (int)Mode.Minutes4);

    public static void Slow() => mode = (Mode)Math.Max((int)mode - 1, (int)Mode.Pause);

    public static void Toggle() => mode = mode == Mode.Single ? Mode.Fourth : Mode.Single;
}
