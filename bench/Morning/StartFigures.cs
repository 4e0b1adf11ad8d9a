using System.Diagnostics;
using Morningline.Game;
using Morningline.Sets;
using Stage;
using Stage.Device;
using Stage.Drawing;
using Stage.Scene;
using Stage.Ui;

namespace Morning;

/// <summary>How soon a player sits in his cab: from the click on a scenario, and from "Try again".</summary>
static class StartFigures
{
    /// <summary>A player looks at the menu before he chooses, and at the cab before he tries again.</summary>
    const double LookSeconds = 2;

    public static void Print()
    {
        using Window window = new("Morningline");
        Loop.Screen = window;
        MainThread.Claim();
        MainScene.Register();
        SceneObject.Build("Boot", BootScene.Lay, transform: UiRect.New).GetDownwards<BootController>().Single().reference = new(MainScene.GameAddress);
        while (!Scenes.All<BGeneralManager>().Any(static general => general.gm is not null))
            Loop.Frame();
        LBGeneralManager scene = Scenes.All<LBGeneralManager>().Single();
        GeneralManager game = Scenes.All<BGeneralManager>().Single().gm!;

        // The latest one has the most hours before it.
        Scenario latest = game.srm.list.MaxBy(scenario => scenario.StartTime)!;
        Console.WriteLine($"click-to-cab-ms: {ToCab(scene, scene.canvasMenu.selectors.Single(row => row.scenario == latest).handler):0}");
        game.Finished(false);
        Console.WriteLine($"try-again-to-cab-ms: {ToCab(scene, scene.canvasResult.Retry):0}");
        Loop.Screen = null;
    }

    /// <summary>From a click until the first picture out of the cab.</summary>
    static double ToCab(LBGeneralManager scene, IPointerClick button)
    {
        for (double end = Clock.Now + LookSeconds; Clock.Now < end;)
            Loop.Frame();
        long start = Stopwatch.GetTimestamp();
        button.PointerClick(new Pointer(0));
        do
            Loop.Frame();
        while (scene.textLoading.Object.Active);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
