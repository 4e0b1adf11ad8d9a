using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>The information about the game, from which two further panels open.</summary>
public sealed class BInfoPanel : PanelSheet
{
    public ZVPointerHandler BStopInfo { get; set; } = null!;

    public BStopInfoPanel StopInfoPanel { get; set; } = null!;

    public ZVPointerHandler Credits { get; set; } = null!;

    public BCreditsPanel CreditsPanel { get; set; } = null!;

    protected override void Awake()
    {
        base.Awake();
        BStopInfo.onDown += () => StopInfoPanel.Object.Active = true;
        Credits.onDown += () => CreditsPanel.Object.Active = true;
    }
}
