using Stage.Scene;

namespace Morningline.Game;

/// <summary>The loading screen.</summary>
public sealed class CanvasLoading : Component
{
    /// <summary>Shows what is being loaded.</summary>
    public Stage.Ui.Text progress { get; set; } = null!;

    public string Text
    {
        set => progress.Value = value;
    }
}
