using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>The text of a panel on which the debug options are tried out.</summary>
public sealed class DebugOptionsCanvas : Component
{
    public Text info { get; set; } = null!;
}
