using Stage.Device;
using Stage.Motion;
using Stage.Scene;
using Stage.Sound;
using Stage.Ui;

namespace Stage;

/// <summary>What the loop needs of a window: its events, a picture of the scene, and whether someone has closed it.</summary>
public interface IScreen
{
    bool Closed { get; }

    /// <summary>Hands the window's events to the pointers, the tilt and the screen's size.</summary>
    void Poll();

    void Draw();

    /// <summary>Writes what the window shows to a PNG file.</summary>
    void Capture(string file);
}

/// <summary>Runs the scene: waits for the next frame, polls input, runs the due steps, updates, arranges the canvases, draws.</summary>
public static class Loop
{
    /// <summary>A slower frame drops time rather than fall further behind.</summary>
    const int MostStepsAFrame = 6;

    static bool quitting;
    static bool paused;

    /// <summary>The window; none when the game runs without one.</summary>
    public static IScreen? Screen { get; set; }

    /// <summary>Asked when the player wants to close the window; false keeps it open. To close it once more must always work.</summary>
    public static Func<bool>? MayClose { get; set; }

    /// <summary>Runs until the window closes or the game quits.</summary>
    public static void Run()
    {
        quitting = false;
        Clock.Start();
        while (!quitting && Screen?.Closed != true)
            Frame();
        Preferences.Save();
        Mixer.Output = null;
    }

    public static void Quit() => quitting = true;

    /// <summary>Tells every component that the player has left the game, which is silent then, or has come back to it.</summary>
    public static void Pause(bool pause)
    {
        if (pause == paused)
            return;
        paused = pause;
        foreach (Component component in AllComponents())
            Guard.Run(component, pause, static (component, pause) => component.OnPause(pause));
        if (pause)
        {
            Pointers.LetGo();
            Mixer.Hush();
            Preferences.Save();
        }
        else
        {
            Clock.Start();
        }
    }

    /// <summary>One frame. Without a window it takes no time to wait for: the clock jumps.</summary>
    public static void Frame()
    {
        MainThread.RunUntil(Clock.NextFrame);
        Screen?.Poll();
        Clock.BeginFrame();
        for (int steps = 0; steps < MostStepsAFrame && Clock.TakeStep(); steps++)
        {
            Scheduler.CallFixedUpdates();
            RigidBody.MoveAll();
        }
        Clock.DropLateSteps();
        Scheduler.CallUpdates();
        Coroutines.ResumeDue();
        Tween.MoveAll();
        Mixer.PassTime();
        Preferences.SaveWhenDue();
        Canvas.ArrangeAll();
        Screen?.Draw();
    }

    /// <summary>A bare stage and a clock at zero, for the next test.</summary>
    internal static void Reset()
    {
        Scenes.Clear();
        Templates.Clear();
        Scheduler.Clear();
        Coroutines.Clear();
        Tween.Clear();
        Pointers.Clear();
        Strips.Clear();
        Mixer.Clear();
        MainThread.Clear();
        Clock.Reset(new ManualTime());
        Preferences.Open(null);
        (Screen, MayClose) = (null, null);
        paused = false;
    }

    static Component[] AllComponents() => [.. Scenes.Roots.SelectMany(root => root.GetDownwards<Component>(inactiveToo: true))];
}
