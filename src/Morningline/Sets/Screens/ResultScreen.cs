using Morningline.Game;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The result of a scenario.</summary>
static class ResultScreen
{
    /// <summary>The height of the buttons below the score sheet.</summary>
    const float Button = 48;

    public static CanvasResult Build()
    {
        CanvasResult result = Look.Screen("Result", order: 3, active: false).Add<CanvasResult>();
        PanelParts.Shade(result.Object, "Shade");
        SceneObject frame = PanelParts.Frame(result.Object, PanelScore.Size + new Vector2(0, Look.Edge + Button));
        result.Panel = Look.Panel(frame, "Score", new(0.5f, 1), Vector2.Zero, PanelScore.Size, Look.DeepGlass).Object.Add<BScorePanel>();
        PanelScore.Lay(result.Panel, result.Panel.Object);
        result.Menu = PanelParts.Plain(frame, "Menu", new(1, 0), new(-340, 0), new(130, Button), "result_menu");
        result.Next = PanelParts.Plain(frame, "Next", new(1, 0), new(-152, 0), new(176, Button), "result_next");
        result.Retry = PanelParts.Primary(frame, "Retry", new(1, 0), Vector2.Zero, new(140, Button), "result_retry");
        return result;
    }
}
