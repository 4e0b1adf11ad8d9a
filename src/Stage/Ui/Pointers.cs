using Stage.Device;
using Stage.Scene;

namespace Stage.Ui;

/// <summary>Hands the events of all fingers and the mouse to the objects under them. The window calls it, or a test.</summary>
public static class Pointers
{
    const double DoubleClickSeconds = 0.5;

    static readonly Dictionary<int, Press> presses = [];
    static (double Time, Vector2 Place, SceneObject? Control)? lastDown;
    static SceneObject? underMouse;
    static long underMouseFrame;

    static Pointers() => Display.Resized += LetGo;

    /// <summary>Told of what a pointer has come down on, if there was anything.</summary>
    public static event Action<SceneObject?>? Pressed;

    /// <summary>The control that was used last.</summary>
    public static SceneObject? Selected { get; set; }

    /// <summary>Where the mouse is, pressed or not. There is none outside the window, nor where one plays with fingers.</summary>
    public static Vector2? Mouse { get; set; }

    public static void Down(int id, Vector2 pixel, bool primary = true)
    {
        if (IsStray(pixel))
            return;
        SceneObject? hit = ObjectAt(pixel);
        Pointer pointer = new(id) { Position = pixel, PressPosition = pixel, Primary = primary };
        Press press = new(pointer, hit is not null && Reacts(hit) ? hit : null);
        // Whoever has a control keeps it: neither another finger nor the other mouse button takes it from him.
        if (press.Control is not null && presses.Values.Any(other => other.Control == press.Control))
            return;
        presses[id] = press;
        Selected = press.Control ?? Selected;
        lastDown = (Clock.Now, pixel, press.Control);
        Pressed?.Invoke(hit);
        press.Begin();
    }

    public static void Move(int id, Vector2 pixel)
    {
        if (presses.TryGetValue(id, out Press? press))
            press.Move(pixel);
    }

    public static void Up(int id, Vector2 pixel)
    {
        if (!presses.TryGetValue(id, out Press? press))
            return;
        press.Move(pixel);
        presses.Remove(id);
        press.End();
    }

    /// <summary>Turns the wheel by so many notches above a place.</summary>
    public static void Wheel(Vector2 pixel, float notches)
    {
        if (ObjectAt(pixel) is { } hit && Reacts(hit))
            Send<IPointerWheel, float>(Nearest<IPointerWheel>(hit), notches, static (handler, turned) => handler.PointerWheel(turned));
    }

    /// <summary>The topmost object that catches pointers at a place; null when there is none.</summary>
    public static SceneObject? ObjectAt(Vector2 pixel)
    {
        ReadOnlySpan<Canvas> canvases = Canvas.BackToFront;
        for (int i = canvases.Length - 1; i >= 0; i--)
        {
            if (!canvases[i].OnScreen)
                continue;
            ReadOnlySpan<DisplayItem> graphics = canvases[i].DisplayItems();
            for (int j = graphics.Length - 1; j >= 0; j--)
                if (graphics[j].Touchable && graphics[j].Covers(pixel))
                    return graphics[j].Graphic.Object;
        }
        return null;
    }

    /// <summary>Whether a pointer that came down on an object, or on one below it, is still down there.</summary>
    public static bool IsHeld(SceneObject control)
    {
        foreach (Press press in presses.Values)
            if (IsWithin(press.Held, control))
                return true;
        return false;
    }

    /// <summary>Whether the mouse is on an object, or on one below it.</summary>
    public static bool IsOver(SceneObject control)
    {
        if (underMouseFrame != Clock.Frames)
            (underMouseFrame, underMouse) = (Clock.Frames, Mouse is { } pixel ? ObjectAt(pixel) : null);
        return IsWithin(underMouse, control);
    }

    /// <summary>Ends every press without a click: the player has left, or in a window of another size no control lies under his finger any more.</summary>
    internal static void LetGo()
    {
        foreach (int id in (int[])[.. presses.Keys])
            if (presses.Remove(id, out Press? press))
                press.Lose();
    }

    internal static void Clear()
    {
        (Mouse, underMouse) = (null, null);
        presses.Clear();
        (Selected, lastDown) = (null, null);
    }

    /// <summary>The nearest object, from one upwards, that handles a kind of event.</summary>
    internal static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        while (from is not null && from.Get<T>() is null)
            from = from.Parent;
        return from;
    }

    /// <summary>Whether an object is another one or lies below it.</summary>
    public static bool IsWithin(SceneObject? inner, SceneObject outer)
    {
        while (inner is not null && inner != outer)
            inner = inner.Parent;
        return inner is not null;
    }

    /// <summary>Tells every handler on an object. A fault in one doesn't keep the event from the others, but a handler that destroys the object does.</summary>
    internal static void Send<T, News>(SceneObject? receiver, News news, Action<T, News> tell) where T : class
    {
        for (int i = 0; receiver is { Destroyed: false } && i < receiver.Components.Count; i++)
            if (receiver.Components[i] is T handler)
                Guard.Run(handler, news, tell);
    }

    /// <summary>Whether a press is the second click of a double click whose first one has brought another control under the finger, such as the row below a sheet that it has closed.</summary>
    static bool IsStray(Vector2 pixel)
    {
        if (lastDown is not { } first
            || Clock.Now > first.Time + DoubleClickSeconds
            || Vector2.Distance(pixel, first.Place) > Press.LongestStray * Canvas.PixelsPerUnit
            || Nearest<IControl>(ObjectAt(first.Place)) == first.Control)
            return false;
        lastDown = first with { Time = Clock.Now };
        return true;
    }

    static bool Reacts(SceneObject hit)
    {
        for (SceneObject? at = hit; at is not null; at = at.Parent)
            if (at.Get<CanvasGroup>() is { Running: true, Interactable: false })
                return false;
        return true;
    }
}
