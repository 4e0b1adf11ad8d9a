using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A text on a ground whose colour says something too.</summary>
public class TextWithBGC : Component
{
    public Image background { get; set; } = null!;

    public Text text { get; set; } = null!;

    /// <summary>The ground as the layout has it, when it says nothing.</summary>
    public Color baseColor { get; private set; }

    public void Set(string text, Color color)
    {
        this.text.Value = text;
        background.Color = color;
    }

    protected override void Awake() => baseColor = background.Color;
}
