using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>A panel that goes away as soon as its back button is touched.</summary>
public abstract class PanelSheet : Component
{
    /// <summary>None on a panel that goes away with its screen.</summary>
    public ZVPointerHandler? back { get; set; }

    protected override void Awake() => back?.onDown += () => Object.Active = false;
}
