using Morningline.Game;

namespace Morningline.Sets;

/// <summary>The main menu.</summary>
static class MenuScreen
{
    public static CanvasMenu Build() => Look.Screen("Menu", order: 2, active: false).Add<CanvasMenu>();
}
