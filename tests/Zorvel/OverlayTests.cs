/*
 * Drives the debug overlay through its public calls and reads back what its canvas shows. The
 * constructor registers a hand-built canvas template, creates the ZVDispBrain and keeps the canvas
 * that then stands in the scene. The tests log lines, tap the trigger or advance a progress bar,
 * let time pass with Frames or Rehearsal.Pass, and compare texts, colours and scales found by
 * object name. Renaming an object in LayOut therefore breaks the lookups.
 */
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Sound;
using Stage.Ui;

namespace Tests.Zorvel;

public class OverlayTests : StageTest
{
    readonly SceneObject canvas;

    public OverlayTests()
    {
        Templates.Register("ZVButtonSound", sound => sound.Add<AudioSource>());
        Templates.Register("ZVDebugCanvas", LayOut, transform: UiRect.New);
        // Both templates must be registered before this, since creating the brain puts the canvas
        // into the scene where the next line looks for it.
        _ = new ZVDispBrain();
        canvas = Scenes.Find("ZVDebugCanvas")!;
    }

    /// <summary>Two lines and a bar.</summary>
    static void LayOut(SceneObject root)
    {
        root.Add<Canvas>();
        ZVDispCanvas canvas = root.Add<ZVDispCanvas>();
        SceneObject trigger = new("Trigger", root);
        trigger.Add<Image>();
        canvas.trigger = trigger.Add<ZVMultiTapHandler>();

        SceneObject panel = new("Panel", root);
        panel.Rect.AnchoredPosition = new(300, 0);
        panel.Add<Image>();
        canvas.panel = panel.Add<ZVDispPanel>();
        // Two lines are the whole capacity, so a third key finds no room.
        canvas.panel.texts = [Line(40), Line(20)];

        SceneObject bar = new("Status", root);
        bar.Rect.AnchoredPosition = new(-300, 0);
        canvas.statusBar = bar.Add<ZProgressBar>();
        canvas.statusBar.percentage = bar.Add<ZNumFixedText>();
        _ = new SceneObject("Bar", bar);
        new SceneObject("Description", bar).Add<Text>();

        Text Line(float y)
        {
            SceneObject line = new("Line", panel);
            line.Rect.AnchoredPosition = new(0, y);
            // Lines() takes an Alpha above zero as the sign that a line is visible.
            line.Add<CanvasGroup>();
            return line.Add<Text>();
        }
    }

    /// <summary>What the lines read, from the top.</summary>
    string Lines() => string.Join(" | ", canvas.Find("Panel")!.Children
        .Where(line => line.Get<CanvasGroup>()!.Alpha > 0)
        .OrderByDescending(line => line.Rect.AnchoredPosition.Y)
        .Select(line => line.Get<Text>()!.Value)
        .Where(text => text != ""));

    /// <summary>
    /// Color.Clear counts as no colour given: the test below expects such a line in white.
    /// </summary>
    static void Log(string key, string message, int sortOrder = 0, bool calcTime = false) =>
        ZVDispBrain.Log(key, message, Color.Clear, sortOrder, calcTime);

    [Fact]
    public void Lines_stand_in_order_until_they_fade_and_one_too_many_is_dropped()
    {
        Image panel = canvas.Find("Panel")!.Get<Image>()!;
        Log("speed", "60", sortOrder: 2);
        Log("notch", "P1", sortOrder: 1);
        // The sort order now defaults to 0, yet the line stays below notch: a key keeps the order
        // of its first message.
        Log("speed", "61");
        Frames(1);
        Assert.Equal("[notch] P1 | [speed] 61", Lines());
        Assert.Equal((Color.White, Color.White), (panel.Color, canvas.Find("Panel/Line")!.Get<Text>()!.Color));

        // Both lines are taken, so this third key is dropped; the panel's colour departs from
        // white afterwards.
        Log("door", "open");
        Rehearsal.Pass(5);
        Assert.Equal("[notch] P1 | [speed] 61", Lines());
        Assert.NotEqual(Color.White, panel.Color);

        Log("notch", "P2");
        // By now speed was last logged 11 seconds ago and has faded, while notch, renewed 6
        // seconds ago, still shows.
        Rehearsal.Pass(6);
        Assert.Equal("[notch] P2", Lines());
        Assert.Equal(Color.White, panel.Color);
    }

    [Fact]
    public void A_timed_line_tells_the_seconds_since_its_first_message()
    {
        Log("load", "begun", calcTime: true);
        Rehearsal.Pass(20);
        // Timing is not asked for again, but the key keeps counting from its first message.
        Log("load", "done");
        Frames(1);
        Assert.Equal("[load] done 20.00", Lines());
    }

    [Fact]
    public void Three_taps_hide_the_overlay_and_bring_it_back()
    {
        SceneObject trigger = canvas.Find("Trigger")!;
        foreach (bool shown in (bool[])[false, true])
        {
            for (int tap = 0; tap < 3; tap++)
                Rehearsal.Click(trigger);
            // The choice is also stored under "ZDebugBrain"; it is read through v because reading
            // toggled would flip it.
            Assert.Equal((shown, shown), (canvas.Find("Panel")!.Active, new ZPlayerPrefsToggled("ZDebugBrain", true).v));
            Rehearsal.Pass(1);
        }
    }

    [Fact]
    public void Progress_goes_on_from_range_to_range()
    {
        ProgressBarData.ProgressBar loading = ZVDispBrain.progressBarData![7];
        loading.SetHeaderAndRange("Loading ", null, totalInRange: 10, rangeEnd: 0.5f, resetStart: false);
        loading.ProceedProgress(4, "trains");
        // 4 of 10 steps in a range that ends at 0.5 give 0.4 × 0.5 = 0.2.
        Assert.Equal((0.2f, "Loading trains"), Shown());
        // The new range starts at 0.5, where the former one ends, not at the 0.2 reached. Two of
        // its 4 steps give 0.5 + 0.5 × 0.5 = 0.75, and progressInRange prints that overall 75, not
        // 50.
        loading.SetHeaderAndRange("", (text, data) => text.Append($"{data.progressInRange}%"), 4, 1, resetStart: false);
        loading.ProceedProgress(1);
        loading.ProceedProgress(1);
        Assert.Equal((0.75f, "75%"), Shown());

        (float, string) Shown() => (canvas.Find("Status/Bar")!.Transform.LocalScale.X, canvas.Find("Status/Description")!.Get<Text>()!.Value);
    }
}
