namespace Morningline.Sets;

/// <summary>What lies between a track and the next one, seen from the track: half the way in metres, and half of how much higher the other's rails are.</summary>
readonly record struct Gap(float Half, float Rise)
{
    /// <summary>Nobody looks farther for a next track.</summary>
    public const float Widest = 5;

    public static readonly Gap None = new(Widest, 0);
}
