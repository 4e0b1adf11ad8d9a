using Stage;
using Stage.Scene;
using Stage.Ui;

namespace Tests.Stage;

public class PointerTests : CanvasTest
{
    static readonly Vector2 middle = new(640, 360);

    /// <summary>Writes down every event that reaches its object.</summary>
    sealed class Diary : Component, IPointerDown, IPointerUp, IPointerExit, IPointerClick
    {
        public static readonly List<string> Lines = [];

        public void PointerDown(Pointer pointer) => Lines.Add($"{Object} down");
        public void PointerUp(Pointer pointer) => Lines.Add($"{Object} up");
        public void PointerExit(Pointer pointer) => Lines.Add($"{Object} exit");
        public void PointerClick(Pointer pointer) => Lines.Add($"{Object} click");
    }

    sealed class Faulty : Component, IPointerDown
    {
        public void PointerDown(Pointer pointer) => throw new InvalidOperationException("stuck");
    }

    public PointerTests() => Diary.Lines.Clear();

    [Fact]
    public void The_topmost_graphic_that_catches_pointers_is_hit()
    {
        SceneObject above = Canvas("Above", order: 1);
        SceneObject back = Panel(Root, "Back");
        SceneObject front = Panel(Root, "Front");
        Panel(front, "Child", 200);
        Panel(above, "Over");

        (string Hit, Vector2 At, Action Change)[] steps =
        [
            ("Over", middle, () => { }),
            ("Front", middle, () => above.Active = false),
            ("Child", middle + new Vector2(240, 0), () => { }),
            ("nothing", middle + new Vector2(240, 0), () => front.Add<Mask>()),
            ("Front", middle + new Vector2(60, 0), () => front.Transform.EulerAngles = new(0, 0, 45)),
            ("nothing", middle + new Vector2(48, 48), () => back.Active = false),
            ("Back", middle, () => (back.Active, front.Transform.LocalScale) = (true, Vector3.Zero)),
            ("Front", middle, () => front.Transform.LocalScale = Vector3.One),
            ("Back", middle, () => front.Add<CanvasGroup>().CatchesPointers = false),
            ("nothing", middle, () => back.Get<Image>()!.CatchesPointers = false),
        ];
        foreach ((string hit, Vector2 at, Action change) in steps)
        {
            change();
            Assert.Equal(hit, Pointers.ObjectAt(at)?.Name ?? "nothing");
        }
    }

    [Theory]
    [InlineData("Button down, Button up, Button click", 0f)]
    [InlineData("Button down, Button up, Button click", 40f)]
    [InlineData("Button down, Button exit, Button up", 80f)]
    public void A_press_that_ends_where_it_began_is_a_click(string events, float moved)
    {
        SceneObject button = Panel(Root, "Button");
        button.Add<Faulty>();
        button.Add<Diary>().Enabled = false;
        Panel(button, "Label");

        Pointers.Down(0, middle);
        Pointers.Move(0, middle + new Vector2(moved, 0));
        Pointers.Up(0, middle + new Vector2(moved, 0));

        Assert.Equal(events, string.Join(", ", Diary.Lines));
        Assert.Contains(Logged, line => line.Contains("stuck"));
    }

    [Fact]
    public void Two_fingers_hold_two_controls()
    {
        SceneObject left = Panel(Root, "Left", -200);
        SceneObject right = Panel(Root, "Right", 200);
        left.Add<Diary>();
        right.Add<Diary>();
        Pointers.Down(1, new(440, 360));
        Pointers.Down(2, new(840, 360));
        Pointers.Up(1, new(440, 360));
        Assert.False(Pointers.IsHeld(left));
        Assert.True(Pointers.IsHeld(right));
        Assert.Equal(["Left down", "Right down", "Left up", "Left click"], Diary.Lines);
    }

    [Fact]
    public void Who_has_a_control_keeps_it()
    {
        Panel(Root, "Lever").Add<Diary>();
        Pointers.Down(1, middle);
        Pointers.Down(2, middle);
        Pointers.Up(2, middle);
        Assert.Equal(["Lever down"], Diary.Lines);
        Pointers.Up(1, middle);
        Assert.Equal(["Lever down", "Lever up", "Lever click"], Diary.Lines);
    }

    [Theory]
    [InlineData(0.2, 0, "Sheet")]
    [InlineData(0.2, 30, "Sheet, Row")]
    [InlineData(0.6, 0, "Sheet, Row")]
    public void The_second_click_of_a_double_click_does_not_go_through_what_the_first_one_has_closed(double pause, float aside, string clicked)
    {
        List<SceneObject> clicks = [];
        foreach (string name in (string[])["Row", "Sheet"])
        {
            SceneObject control = Panel(Root, name);
            control.Add<Button>().Clicked += () =>
            {
                clicks.Add(control);
                control.Active = false;
            };
        }
        foreach (float x in (float[])[0, aside])
        {
            Pointers.Down(0, middle + new Vector2(x, 0));
            Pointers.Up(0, middle + new Vector2(x, 0));
            Rehearsal.Pass(pause);
        }
        Assert.Equal(clicked, string.Join(", ", clicks));
    }

    [Fact]
    public void Who_leaves_the_game_lets_go_of_everything()
    {
        SceneObject button = Panel(Root, "Button");
        button.Add<Diary>();
        Pointers.Down(0, middle);
        Loop.Pause(true);
        Loop.Pause(false);
        Pointers.Up(0, middle);
        Assert.Equal(["Button down", "Button up"], Diary.Lines);
        Assert.False(Pointers.IsHeld(button));
    }

    [Fact]
    public void A_press_that_scrolls_a_list_is_no_click_and_lets_it_glide_on()
    {
        SceneObject view = Panel(Root, "View");
        SceneObject row = Panel(view, "Row");
        row.Rect.Size = new(100, 1000);
        row.Add<Diary>();
        ScrollView scroll = view.Add<ScrollView>();
        scroll.Content = row.Rect;
        scroll.Offset = 0;

        Pointers.Down(0, middle);
        for (int i = 1; i <= 8; i++)
        {
            Pointers.Move(0, middle + new Vector2(0, 5 * i));
            Frames(1);
        }
        float dragged = scroll.Offset;
        Pointers.Up(0, middle + new Vector2(0, 40));
        Assert.Equal(["Row down", "Row up"], Diary.Lines);
        Assert.InRange(dragged, 20, 40);

        // Whoever stops it doesn't click on what is there.
        Frames(20);
        float gliding = scroll.Offset;
        Diary.Lines.Clear();
        Pointers.Down(0, middle);
        Pointers.Up(0, middle);
        Assert.Equal(["Row down", "Row up"], Diary.Lines);
        Assert.InRange(gliding, dragged + 20, 200);
        float rest = scroll.Offset;
        Frames(10);
        Assert.Equal(rest, scroll.Offset);
    }

    [Fact]
    public void A_rehearsal_finds_what_a_player_sees()
    {
        int clicks = 0;
        SceneObject button = Panel(Root, "Button");
        button.Add<Button>().Clicked += () => clicks++;
        button.Add<Text>().Value = "Start";
        SceneObject hidden = Panel(Root, "Hidden", 2000);
        hidden.Add<Text>().Value = "Elsewhere";

        Assert.Equal(["Start"], Rehearsal.Texts());
        Rehearsal.Click("Start");
        Assert.Equal(1, clicks);

        Panel(Root, "Cover");
        Rehearsal.Click("Start");
        Assert.Equal(1, clicks);
        Assert.Throws<InvalidOperationException>(() => Rehearsal.Click("Elsewhere"));
        Assert.Throws<TimeoutException>(() => Rehearsal.Until(() => clicks > 1, seconds: 0.1));
    }
}
