namespace Morningline.Country;

/// <summary>What lies between a track and the next one, seen from the track: half the way in metres, and half of how much higher the other's rails are.</summary>
/// <param name="Parting">How far beside the track lies one that has hardly parted from it: the walls beyond belong to both.</param>
readonly record struct Gap(float Half, float Rise, float Parting = 0)
{
    /// <summary>Nobody looks farther for a next track.</summary>
    public const float Widest = 5;

    /// <summary>A bed may rise so much towards the next track.</summary>
    const float Even = 0.35f;

    public static readonly Gap None = new(Widest, 0);

    /// <summary>Whether the two tracks lie on different levels, so that each keeps its own side.</summary>
    public bool Steep => Math.Abs(Rise) > Even;
}
