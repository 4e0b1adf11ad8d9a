using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>The panel that shows the debug options.</summary>
public sealed class DebugOptionsCanvas : Component
{
    public Text info { get; set; } = null!;
}
