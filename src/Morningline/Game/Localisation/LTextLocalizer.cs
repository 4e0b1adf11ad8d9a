using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Replaces the key that the layout has set in a text by what it stands for.</summary>
public sealed class LTextLocalizer : Component
{
    protected override void Start()
    {
        Text text = Object.Get<Text>()!;
        text.Value = LTextLocalizerCore.Text(text.Value);
    }
}
