using Morningline.Game;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What the player sees while something is loaded.</summary>
static class LoadingScreen
{
    public static CanvasLoading Build()
    {
        CanvasLoading loading = Look.Screen("Loading", order: 9, active: false).Add<CanvasLoading>();
        loading.progress = new SceneObject("Progress", loading.Object).Add<Text>();
        return loading;
    }
}
