namespace Stage.Sound;

/// <summary>Mixes all sounding sources into one stream.</summary>
public static class Mixer
{
    /// <summary>Holds every source that doesn't ignore it.</summary>
    public static bool Paused { get; set; }
}
