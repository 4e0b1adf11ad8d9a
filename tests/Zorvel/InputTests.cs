using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.Sound;
using Stage.Ui;
using Tests.Stage;

namespace Tests.Zorvel;

public class InputTests : CanvasTest
{
    static readonly Vector2 middle = new(640, 360);

    readonly SceneObject control;
    readonly AudioSource[] sounds;

    public InputTests()
    {
        control = Panel(Root, "Control");
        sounds = [Sound(), Sound(), Sound()];
    }

    AudioSource Sound()
    {
        AudioSource sound = new SceneObject("Sound", Root).Add<AudioSource>();
        sound.Clip = new("Tick", new float[48_000]);
        return sound;
    }

    /// <summary>Adds the components to the control as a layout does: they awake together.</summary>
    ZVPointerHandler Handler(bool button, bool layoutClick)
    {
        SceneObject built = SceneObject.Build("Handler", handler =>
        {
            handler.Add<Image>();
            if (button)
                handler.Add<Button>().LayoutClick = layoutClick ? () => { } : null;
            handler.Add<ZVPointerEventSound>().audios = [.. sounds];
            handler.Add<ZVPointerHandler>();
        }, control);
        return built.Get<ZVPointerHandler>()!;
    }

    /// <summary>The numbers of the sounds that have begun since the last time.</summary>
    string Heard()
    {
        string heard = "";
        for (int i = 0; i < sounds.Length; i++)
            if (sounds[i].Playing)
            {
                heard += i;
                sounds[i].Stop();
            }
        return heard;
    }

    static void Tap() => Hold(0);

    static void Hold(double seconds)
    {
        Pointers.Down(0, middle);
        if (seconds > 0)
            Rehearsal.Pass(seconds);
        Pointers.Up(0, middle);
    }

    [Theory]
    [InlineData("down, click: silent", true, true, false, false)]
    [InlineData("down, click: 2", true, true, true, false)]
    [InlineData("down, click: 1", true, true, true, true)]
    [InlineData("down: 1", true, false, true, false)]
    [InlineData("click: 2", false, true, true, false)]
    [InlineData(": 0", false, false, true, false)]
    public void A_press_sounds_once_as_its_callbacks_choose(string told, bool onDown, bool onClick, bool button, bool layoutClick)
    {
        List<string> calls = [];
        ZVPointerHandler handler = Handler(button, layoutClick);
        if (onDown)
            handler.onDownWithHander += pressed =>
            {
                calls.Add("down");
                pressed.soundIndex = 1;
            };
        if (onClick)
            handler.onClick += () =>
            {
                calls.Add("click");
                handler.soundIndex = 2;
            };
        Tap();
        string heard = Heard();
        Assert.Equal(told, $"{string.Join(", ", calls)}: {(heard == "" ? "silent" : heard)}");

        handler.interactable = false;
        Tap();
        Assert.Equal("", Heard());
    }

    [Theory]
    [InlineData(0.3, false)]
    [InlineData(0.5, true)]
    public void A_long_press_is_no_click(double seconds, bool isLong)
    {
        int clicks = 0;
        int longPresses = 0;
        ZVPointerHandler handler = Handler(button: true, layoutClick: false);
        handler.onClick += () => clicks++;
        ZVLongPressHandler longPress = handler.Object.Add<ZVLongPressHandler>();
        longPress.soundIndex = 1;
        longPress.onLongPress = _ => longPresses++;

        Hold(seconds);
        Assert.Equal(isLong ? (0, 1, "1") : (1, 0, "0"), (clicks, longPresses, Heard()));
        Frames(1);
        Tap();
        Assert.Equal(isLong ? 1 : 2, clicks);

        (clicks, longPresses) = (0, 0);
        Pointers.Down(0, middle);
        handler.interactable = false;
        Rehearsal.Pass(seconds);
        Pointers.Up(0, middle);
        Hold(seconds);
        Frames(2);
        Assert.Equal((0, 0, false), (clicks, longPresses, handler.interactable));
    }

    [Fact]
    public void A_finger_that_slides_off_presses_no_longer()
    {
        bool pressed = false;
        control.Add<ZVLongPressHandler>().onLongPress = _ => pressed = true;
        Pointers.Down(0, middle);
        Frames(10);
        Pointers.Move(0, middle + new Vector2(200, 0));
        Frames(60);
        Assert.False(pressed);
    }

    [Theory]
    [InlineData("tap tap fire tap", 0.4, 0.4, 0.4)]
    [InlineData("tap tap tap tap", 0.6, 0.1, 0.6)]
    [InlineData("tap tap tap fire", 0.6, 0.4, 0.4)]
    public void Three_taps_with_short_pauses_count_once(string expected, params double[] pauses)
    {
        string last = "";
        control.Add<ZVMultiTapHandler>().Action += () => last = "fire";
        List<string> taps = [];
        foreach (double pause in (double[])[10, .. pauses])
        {
            Rehearsal.Pass(pause);
            last = "tap";
            Tap();
            taps.Add(last);
        }
        Assert.Equal(expected, string.Join(" ", taps));
    }

    [Theory]
    [InlineData(40, 35, "right")]
    [InlineData(-40, 35, "left")]
    [InlineData(25, -40, "down")]
    [InlineData(40, 40, "up")]
    [InlineData(30, 0, "")]
    public void A_swipe_has_a_direction(float x, float y, string direction)
    {
        string flicked = "";
        control.Add<ZFlickHandler>().Flicked += towards => flicked += towards;
        Pointers.Down(0, middle);
        Pointers.Move(0, middle + new Vector2(90, 90));
        Pointers.Up(0, middle + new Vector2(x, y));
        Assert.Equal(direction, flicked);
    }

    [Fact]
    public void A_row_of_a_list_does_what_it_says()
    {
        Templates.Register("Row", row =>
        {
            row.Add<Image>();
            ZVScrollNode node = row.Add<ZVScrollNode>();
            node.button = row.Add<Button>();
            node.text = new SceneObject("Title", row).Add<Text>();
        }, transform: UiRect.New);
        int chosen = 0;
        ZVScrollNode.Create("Express", () => chosen++, Templates.Find("Row")!.Get<ZVScrollNode>()!, control.Transform);
        Assert.Equal(["Express"], Rehearsal.Texts());
        Tap();
        Assert.Equal(1, chosen);
    }

    [Fact]
    public void Tilt_is_measured_from_the_attitude_of_the_last_calibration()
    {
        Tilt.Attitude = Angles.ToRotation(new(40, 0, 0));
        ZVGyroManager gyro = new();
        Tilt.Attitude *= Angles.ToRotation(new(10, 0, -20));
        for (int step = 0; step < 300; step++)
            gyro.Run();
        Assert.Equal((10, 20), (MathF.Round(gyro.angX, 2), MathF.Round(gyro.angZ, 2)));

        gyro.Calibrate(ease: false);
        gyro.Run();
        Assert.Equal((0, 0), (MathF.Round(gyro.angX, 2), MathF.Round(gyro.angZ, 2)));
    }

    [Fact]
    public void A_device_that_turns_past_half_a_turn_tilts_on_without_a_jump()
    {
        ZVGyroManager gyro = new();
        float last = 0;
        for (int degrees = 0; degrees < 360; degrees++)
        {
            Tilt.Attitude = Angles.ToRotation(new(0, degrees, 0));
            gyro.Run();
            Assert.InRange(MathF.Abs(ZVCoordinateUtil.AdjustedAngDegf(gyro.angZ - last)), 0, 1.01f);
            Assert.InRange(gyro.angZ, -180, 180);
            last = gyro.angZ;
        }
    }
}
