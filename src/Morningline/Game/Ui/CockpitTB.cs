using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The cab screen, from which the player drives.</summary>
public sealed class CockpitTB : Component
{
    public MasconTBStandard mascon { get; set; } = null!;

    public Reverser reverser { get; set; } = null!;

    public HornPedal hornPedal { get; set; } = null!;

    public KTCockpitSounds sounds { get; set; } = null!;
}
