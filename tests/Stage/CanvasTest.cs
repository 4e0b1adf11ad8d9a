using Stage.Scene;
using Stage.Ui;

namespace Tests.Stage;

/// <summary>A test on one overlay canvas in a window of 1280 by 720 pixels.</summary>
public abstract class CanvasTest : StageTest
{
    protected CanvasTest() => Root = Canvas("Canvas");

    protected SceneObject Root { get; }

    protected static SceneObject Canvas(string name, int order = 0)
    {
        SceneObject root = new(name, transform: UiRect.New);
        root.Add<Canvas>().Order = order;
        return root;
    }

    /// <summary>A panel of 100 by 100 units, so far from the middle of its parent.</summary>
    protected static SceneObject Panel(SceneObject parent, string name, float x = 0, float y = 0)
    {
        SceneObject panel = new(name, parent);
        panel.Rect.AnchoredPosition = new(x, y);
        panel.Add<Image>();
        return panel;
    }
}
