using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;
using Stage.World;
using Tests.Stage;

namespace Tests.Zorvel;

public class LayoutTests : CanvasTest
{
    [Fact]
    public void A_panel_changes_sides_and_keeps_its_distance()
    {
        UiRect panel = Panel(Root, "Panel", -40, 7).Rect;
        panel.AnchorMin = panel.AnchorMax = panel.Pivot = new(1, 0.25f);

        panel.DOLR(apx: 0, duration: 0);
        Frames(1);
        AssertAt(0, 40);
        panel.DOLR(apx: 1, duration: 0.3f);
        Frames(10);
        Assert.InRange(panel.AnchorMin.X, 0.1f, 0.9f);
        Frames(10);
        AssertAt(1, -40);

        // The device turns and at once back again.
        panel.DOLR(apx: 0, duration: 0.3f);
        Frames(5);
        panel.DOLR(apx: 1, duration: 0.3f);
        Frames(30);
        AssertAt(1, -40);

        void AssertAt(float side, float x) => Assert.Equal(
            (new(side, 0.25f), new(side, 0.25f), new(side, 0.25f), new(x, 7)),
            (panel.AnchorMin, panel.AnchorMax, panel.Pivot, panel.AnchoredPosition));
    }

    [Fact]
    public void A_group_lays_its_children_side_by_side_and_takes_their_size()
    {
        SceneObject group = Panel(Root, "Group");
        foreach (float size in (float[])[10, 20, 30])
            Panel(group, $"{size}", 500, 3).Rect.Size = new(size, size);
        SceneObject word = new("Word", group);
        Text text = word.Add<Text>();
        (text.Value, text.Size) = ("AB", 20);
        word.Add<ContentFitter>();

        ZLayoutGroup layout = group.Add<ZLayoutGroup>();
        layout.Layout(first: true);
        text.Value = "ABCD";
        Frames(1);
        layout.Layout(first: false);

        Assert.Equal([0, 10, 30, 60], group.Children.Select(child => child.Rect.AnchoredPosition.X));
        Assert.Equal(3, group.Children[0].Rect.AnchoredPosition.Y);
        Assert.Equal(new Vector2(80, 100), group.Rect.Size);
    }

    [Theory]
    [InlineData(CanvasMode.Overlay, 40)]
    [InlineData(CanvasMode.Camera, 2)]
    public void An_effect_stays_where_the_camera_sees_its_panel(CanvasMode mode, float depth)
    {
        Camera camera = new SceneObject("Camera").Add<Camera>();
        camera.IsMain = true;
        camera.Transform.Place(new(3, 4, 5), Angles.ToRotation(new(10, 70, 0)));
        Root.Get<Canvas>()!.Mode = mode;
        SceneObject panel = Panel(Root, "Panel", 200, -100);
        SceneObject effect = new("Effect", panel);
        effect.Add<ZUIParticleTransform>();
        Frames(1);

        Vector3 seen = camera.WorldToScreen(effect.Transform.Position);
        Assert.True(Vector3.Distance(new(840, 260, camera.Near * depth), seen) < 0.1f, $"{seen}");
        Assert.Same(Root, effect.Parent);
    }
}
