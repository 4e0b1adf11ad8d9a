using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The overlay: clock, fast-forward, views, the menu button and the track diagram.</summary>
static class OverlayScreen
{
    public static CanvasSystem Build()
    {
        CanvasSystem overlay = Look.Screen("Overlay", order: 1, active: false).Add<CanvasSystem>();
        overlay.circuitGraph = new SceneObject("CircuitGraph", overlay.Object).Add<ZVLine2DSystem>();
        overlay.ViewManager = new SceneObject("Views", overlay.Object).Add<ViewManager>();
        return overlay;
    }
}
