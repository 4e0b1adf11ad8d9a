using Morningline.Game;
using Morningline.Sets;
using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Tests.Game;

public sealed class BootTests : StageTest
{
    readonly BootController boot;

    public BootTests() => boot = SceneObject.Build("Boot", BootScene.Lay, transform: UiRect.New).GetDownwards<BootController>().Single();

    [Fact]
    public void The_spinner_turns_twice_a_second()
    {
        Clock.FrameRate = 16;
        List<string> seen = [];
        for (int frame = 0; frame < 8; frame++)
        {
            Frames(1);
            seen.Add(boot.counterText.Value["Now loading".Length..]);
        }
        Assert.Equal(["-", "\\", "\\", "|", "|", "/", "/", "-"], seen);
    }

    [Fact]
    public void The_main_scene_takes_the_place_of_the_boot_scene()
    {
        Scenes.Register("Main", () => new SceneObject("Main"));
        boot.reference = new("Main");
        Frames(2);
        Assert.Equal(["Main"], Scenes.Roots.Select(root => root.Name));
        Assert.Contains("<color=cyan>Main</color>", Assert.Single(Logged));
    }
}
