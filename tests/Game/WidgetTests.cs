using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Tests.Game;

public sealed class WidgetTests : StageTest
{
    readonly SceneObject canvas;
    readonly List<string> told = [];

    public WidgetTests()
    {
        canvas = new("Canvas", transform: UiRect.New);
        canvas.Add<Canvas>();
    }

    [Theory]
    [InlineData(3, 10, 10)]
    [InlineData(3, 10.7f, 10)]
    [InlineData(10, 3, 10)]
    public void A_number_counts_up_and_ends(float now, float dest, int shown)
    {
        LText4Number number = new SceneObject("Number", canvas).Add<LText4Number>();
        number.SetValue(now, dest);
        Rehearsal.Pass(0.7);
        Assert.InRange(number.Value, (int)now, Math.Max((int)now, (int)dest - 1));
        Rehearsal.Pass(1);
        Assert.Equal(shown, number.Value);
    }

    [Fact]
    public void An_alert_acts_at_once_and_tells_when_it_has_closed()
    {
        SceneObject popup = SceneObject.Build("Popup", layout =>
        {
            LUIAlert alert = layout.Add<LUIAlert>();
            SceneObject background = new("Background", layout);
            background.Rect.SizeDelta = new(500);
            background.Add<Image>();
            alert.background = background.Add<ZVPointerHandler>();
            alert.panel = new SceneObject("Panel", layout).Rect;
            alert.ok = new SceneObject("OK", alert.panel.Object).Add<ZVPointerHandler>();
            alert.ok.Object.Add<Image>();
        }, canvas);
        LUIAlert alert = popup.Get<LUIAlert>()!;
        alert.Show(() => told.Add("ok"), () => told.Add("closed"));
        Rehearsal.Pass(0.3);
        Rehearsal.Click(alert.ok.Object);
        Assert.Equal(["ok"], told);
        Rehearsal.Pass(0.3);
        Assert.Equal(["ok", "closed"], told);
    }

    [Fact]
    public void Widgets_come_back_to_where_they_were()
    {
        SceneObject sliding = new("Sliding", canvas);
        sliding.Rect.AnchoredPosition = new(30, 0);
        LUIXSlider slider = sliding.Add<LUIXSlider>();
        Assert.False(sliding.Active);
        slider.MoveXFrom(-1, Completion: () => told.Add("slid"));
        Assert.Equal(30 - canvas.Rect.Size.X, sliding.Rect.AnchoredPosition.X, 1e-3);
        SceneObject text = new("Text", canvas);
        text.Add<Text>();
        LUITextShaker shaker = text.Add<LUITextShaker>();
        shaker.Shake(() => told.Add("first"));
        Rehearsal.Pass(0.5);
        shaker.Shake(() => told.Add("second"));
        Rehearsal.Pass(1.1);
        Assert.Equal((30, 0, Color.White), (sliding.Rect.AnchoredPosition.X, text.Rect.AnchoredPosition.X, text.Get<Text>()!.Color));
        Assert.Equal(["first", "slid", "second"], told);
    }

    [Fact]
    public void An_element_glides_between_its_place_and_where_it_waits()
    {
        SceneObject element = new("Element");
        TransInfo way = new(element.Transform, 50);
        way.MoveToDest();
        Frames(1);
        Assert.Equal(45, element.Transform.Position.X, 1e-3f);
        Rehearsal.Pass(2);
        Assert.True(LUIUtil.Vector3Equals(Vector3.Zero, element.Transform.Position));
        way.MoveToStandby();
        Rehearsal.Pass(2);
        Assert.True(LUIUtil.Vector3Equals(new(50, 0, 0), element.Transform.Position));
    }

    [Fact]
    public void A_status_bar_empties_at_once_and_fills_in_time()
    {
        LStatusBar bar = SceneObject.Build("Bar", layout =>
        {
            LStatusBar bar = layout.Add<LStatusBar>();
            (bar.targetBar, bar.currentBar) = (new SceneObject("Target", layout).Transform, new SceneObject("Current", layout).Transform);
        }).Get<LStatusBar>()!;
        bar.status = 0.5f;
        Assert.Equal(0.5f, bar.currentBar.LocalScale.X);
        bar.status = 0.8f;
        Rehearsal.Pass(0.5);
        Assert.Equal(0.65f, bar.currentBar.LocalScale.X, 0.01f);
        Rehearsal.Pass(1);
        Assert.Equal(0.8f, bar.currentBar.LocalScale.X);
    }

    [Theory]
    [InlineData('A', true)]
    [InlineData('あ', false)]
    [InlineData('ー', true)]
    public void Latin_letters_and_those_that_are_named_lie_in_a_column(char character, bool lies) =>
        Assert.Equal(lies, new LTextRotater { nonrotatableCharacters = "ー" }.IsNonrotatableCharactor(character));

    [Fact]
    public void A_layout_may_hold_what_has_nothing_to_show_yet()
    {
        new LAdvert().Show(() => told.Add("closed"), []);
        Assert.Equal(["closed"], told);
        BInfoPanel.OpenAppOrURL("app", "nowhere");
        Assert.Contains("nowhere is not a web page.", Assert.Single(Logged));
        Scenes.Register("Main_2_3", () => { });
        Result(Scenes.Load("Main_2_3"));
        Assert.Equal("Main", new EURLs().number);
    }
}
