using Morningline.Game;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What the player sees while something is loaded.</summary>
static class LoadingScreen
{
    static readonly Color ground = Color.Rgb(12, 17, 23);
    static readonly Color dawn = Color.Rgb(28, 42, 56);

    public static CanvasLoading Build(Camera eye)
    {
        CanvasLoading loading = Look.Screen("Loading", order: 9, active: false).Add<CanvasLoading>();
        loading.eye = eye;
        Image dark = new SceneObject("Ground", loading.Object).Add<Image>();
        dark.Object.FillParent();
        (dark.Color, dark.LowerColor) = (ground, dawn);
        Look.Label(loading.Object, "Title", new(0.5f), new(0, 30), new(600, 50), 31, Look.Bright, Align.Center, bold: true).Value = "Morningline";
        loading.progress = Look.Label(loading.Object, "Progress", new(0.5f), new(0, -44), new(800, 90), Look.BodySize, Look.Dim, Align.Center);
        // A fault that ends the loading is told here too, and may take some lines.
        (loading.progress.Wraps, loading.progress.VerticalAlign) = (true, 1);
        return loading;
    }
}
