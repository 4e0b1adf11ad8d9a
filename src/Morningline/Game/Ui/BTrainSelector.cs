using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The list of all vehicles, from which a view button takes one.</summary>
public sealed class BTrainSelector : Component
{
    /// <summary>The template of a row.</summary>
    public ZVScrollNode nodePrefab { get; set; } = null!;

    public SceneObject content { get; set; } = null!;

    public ZVScrollNode AddComponent(string title, Action act) => ZVScrollNode.Create(title, act, nodePrefab, content.Transform);

    public void Clear()
    {
        while (content.Children is [.., SceneObject last])
            last.Destroy();
    }

    public void ClearAndClose()
    {
        Object.Active = false;
        Clear();
    }
}
