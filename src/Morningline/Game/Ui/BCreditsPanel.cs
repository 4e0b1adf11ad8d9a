using Morningline.Zorvel;
using Stage.Device;

namespace Morningline.Game;

/// <summary>Names those whose work the game is built on. Each name opens its web page.</summary>
public sealed class BCreditsPanel : PanelSheet
{
    public (ZVPointerHandler Button, Uri Page)[] credits { get; set; } = [];

    protected override void Awake()
    {
        base.Awake();
        foreach ((ZVPointerHandler button, Uri page) in credits)
            button.onClick += () => Player.OpenPage(page);
    }
}
