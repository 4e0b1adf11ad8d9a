using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>The panel of the debug overlay's lines. Its colour tells when there are more lines than it can show.</summary>
public sealed partial class ZVDispPanel : Component
{
    float[] positions = [];
    Image bgImage = null!;
    Color orgColor;
    Color overflow;

    /// <summary>One for each line.</summary>
    public Text[] texts { get; set; } = [];

    /// <summary>Whether every message found a line.</summary>
    public bool state
    {
        set => bgImage.Color = value ? orgColor : overflow;
    }

    protected override void Awake()
    {
        positions = [.. texts.Select(text => text.Transform.LocalPosition.Y)];
        bgImage = Object.Get<Image>()!;
        orgColor = bgImage.Color;
        overflow = new(1, 0.1f, 1, orgColor.A);
    }
}
