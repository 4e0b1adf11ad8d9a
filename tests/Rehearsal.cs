using System.Runtime.CompilerServices;
using Stage;
using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Tests;

/// <summary>Plays the game by script, with or without a window: lets time pass, uses the pointers, reads what is on screen.</summary>
public static class Rehearsal
{
    /// <summary>Not the mouse, which may move over the window meanwhile.</summary>
    const int Finger = 100;

    const double TapSeconds = 0.05;

    /// <summary>Lets frames pass until so many real seconds have gone by.</summary>
    public static void Pass(double seconds)
    {
        // A millionth less, so that sixty frames are a second whatever their sum is rounded to.
        double end = Clock.Now + seconds - 1e-6;
        while (Clock.Now < end)
            Loop.Frame();
    }

    /// <summary>Lets frames pass until something holds; fails when it doesn't within so many real seconds.</summary>
    public static void Until(Func<bool> holds, double seconds = 10, [CallerArgumentExpression(nameof(holds))] string awaited = "")
    {
        double end = Clock.Now + seconds;
        while (!holds())
        {
            if (Clock.Now >= end)
                throw new TimeoutException($"After {seconds} s this still doesn't hold: {awaited}");
            Loop.Frame();
        }
    }

    /// <summary>Every text on screen, from the back to the front.</summary>
    public static IReadOnlyList<string> Texts() => SeenTexts().ConvertAll(text => text.Value);

    /// <summary>Clicks in the middle of an object, as a player would: whatever covers it gets the click.</summary>
    public static void Click(SceneObject target) => Hold(target, TapSeconds);

    /// <summary>Clicks on the frontmost text that reads so.</summary>
    public static void Click(string text)
    {
        List<(string Value, Area Seen)> texts = SeenTexts();
        int front = texts.FindLastIndex(shown => shown.Value == text);
        if (front < 0)
            throw new InvalidOperationException($"No text on screen reads \"{text}\", only these do: {string.Join(" | ", Texts())}");
        Hold(texts[front].Seen.Middle, TapSeconds);
    }

    /// <summary>Presses in the middle of an object and lifts the finger after so many seconds.</summary>
    public static void Hold(SceneObject target, double seconds) => Hold(MiddleOf(target), seconds);

    /// <summary>Draws a finger from the middle of one object to that of another, and lifts it there.</summary>
    public static void Drag(SceneObject from, SceneObject to, double seconds = 0.25)
    {
        (Vector2 start, Vector2 end) = (MiddleOf(from), MiddleOf(to));
        Pointers.Down(Finger, start);
        for (double began = Clock.Now; Clock.Now < began + seconds;)
        {
            Loop.Frame();
            Pointers.Move(Finger, Vector2.Lerp(start, end, (float)Math.Min((Clock.Now - began) / seconds, 1)));
        }
        Loop.Frame();
        Pointers.Up(Finger, end);
        Loop.Frame();
    }

    static void Hold(Vector2 pixel, double seconds)
    {
        Pointers.Down(Finger, pixel);
        Pass(seconds);
        Pointers.Up(Finger, pixel);
        Loop.Frame();
    }

    static Vector2 MiddleOf(SceneObject target)
    {
        Vector3 middle = target.Rect.ToWorld(new(target.Rect.Area.Middle, 0));
        return new(middle.X, middle.Y);
    }

    /// <summary>The texts that a player can read, with the pixels of each that no mask cuts off.</summary>
    static List<(string Value, Area Seen)> SeenTexts()
    {
        List<(string Value, Area Seen)> texts = [];
        foreach (Canvas canvas in Canvas.BackToFront)
        {
            if (!canvas.OnScreen)
                continue;
            foreach (DisplayItem shown in canvas.DisplayItems())
            {
                Area seen = shown.Area.Placed(shown.Place).Within(shown.Clip);
                if (shown.Graphic is Text { Value: not "" } text && !seen.Empty && text.Color.A * shown.Opacity > 0)
                    texts.Add((text.Value, seen));
            }
        }
        return texts;
    }
}
