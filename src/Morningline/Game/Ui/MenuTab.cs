using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>A tab of the menu. It is bright while its sheet is open.</summary>
public sealed class MenuTab : ZVPointerHandler
{
    public SceneObject sheet { get; set; } = null!;

    /// <summary>What the tab looks like while its sheet is open, and otherwise.</summary>
    public SceneObject bright { get; set; } = null!;

    public SceneObject plain { get; set; } = null!;

    public void Show(bool open)
    {
        sheet.Active = open;
        bright.Active = open;
        plain.Active = !open;
    }
}
