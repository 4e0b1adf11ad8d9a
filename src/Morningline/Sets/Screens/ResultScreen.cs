using Morningline.Game;

namespace Morningline.Sets;

/// <summary>The result of a scenario.</summary>
static class ResultScreen
{
    public static CanvasResult Build() => Look.Screen("Result", order: 3, active: false).Add<CanvasResult>();
}
