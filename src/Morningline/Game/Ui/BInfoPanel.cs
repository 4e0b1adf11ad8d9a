using Morningline.Zorvel;
using Stage.Device;

namespace Morningline.Game;

/// <summary>The information about the game, from which two further panels open.</summary>
public sealed class BInfoPanel : PanelSheet
{
    public ZVPointerHandler BStopInfo { get; set; } = null!;

    public BStopInfoPanel StopInfoPanel { get; set; } = null!;

    public ZVPointerHandler Credits { get; set; } = null!;

    public BCreditsPanel CreditsPanel { get; set; } = null!;

    /// <summary>Opens a page of the game's own.</summary>
    /// <param name="primary">The app that shows it too. The browser can do without.</param>
    public static void OpenAppOrURL(string primary, string secondary) => Player.OpenPage(new(secondary, UriKind.RelativeOrAbsolute));

    protected override void Awake()
    {
        base.Awake();
        BStopInfo.onDown += () => StopInfoPanel.Object.Active = true;
        Credits.onDown += () => CreditsPanel.Object.Active = true;
    }
}
