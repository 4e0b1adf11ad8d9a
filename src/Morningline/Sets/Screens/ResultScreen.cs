using Morningline.Game;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The result of a scenario.</summary>
static class ResultScreen
{
    const float ButtonHeight = 48;

    public static CanvasResult Build()
    {
        CanvasResult result = Look.Screen("Result", order: 3, active: false).Add<CanvasResult>();
        PanelParts.Shade(result.Object, "Shade");
        SceneObject frame = PanelParts.CentredFrame(result.Object, PanelScore.Size + new Vector2(0, Look.WindowMargin + ButtonHeight));
        result.Panel = Look.Panel(frame, "Score", new(0.5f, 1), Vector2.Zero, PanelScore.Size, Look.DeepGlass).Object.Add<BScorePanel>();
        PanelScore.Lay(result.Panel, result.Panel.Object);
        result.Menu = PanelParts.PlainButton(frame, "Menu", new(1, 0), new(-340, 0), new(130, ButtonHeight), "result_menu");
        result.Next = PanelParts.PlainButton(frame, "Next", new(1, 0), new(-152, 0), new(176, ButtonHeight), "result_next");
        result.Retry = PanelParts.PrimaryButton(frame, "Retry", new(1, 0), Vector2.Zero, new(140, ButtonHeight), "result_retry");
        return result;
    }
}
