using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>One row of a scrolling list.</summary>
public sealed class ZVScrollNode : Component
{
    public Button button { get; set; } = null!;

    public Text text { get; set; } = null!;

    /// <summary>Adds a row to a list.</summary>
    public static ZVScrollNode Create(string title, Action action, ZVScrollNode template, Transform parent)
    {
        ZVScrollNode node = template.Object.Copy(parent.Object).Get<ZVScrollNode>()!;
        node.text.Value = title;
        node.button.Clicked += action;
        return node;
    }
}
