using Stage.Scene;

namespace Stage.Ui;

/// <summary>A text that stands in the world, centred on its object and facing along its z axis.</summary>
public sealed class WorldText : Component
{
    public string Value { get; set; } = "";

    /// <summary>The height of the characters in metres.</summary>
    public float Size { get; set; } = 1;

    public Color Color { get; set; } = Color.White;
}
