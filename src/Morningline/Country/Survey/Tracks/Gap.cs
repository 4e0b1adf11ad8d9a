namespace Morningline.Country;

/// <summary>What lies between a track and the next one, seen from the track: half the way in metres, and half of how much higher the other's rails are.</summary>
readonly record struct Gap(float Half, float Rise)
{
    /// <summary>Nobody looks farther for a next track.</summary>
    public const float Widest = 5;

    /// <summary>A bed may rise so much towards the next track.</summary>
    const float Even = 0.35f;

    public static readonly Gap None = new(Widest, 0);

    /// <summary>Whether the two tracks lie on different levels, so that each keeps its own side.</summary>
    public bool Steep => Math.Abs(Rise) > Even;
}
