using Raylib_cs;
using Stage.Device;
using Stage.Ui;

namespace Stage.Drawing;

/// <summary>Hands the mouse to the pointers: one pointer a button.</summary>
static class Mouse
{
    static readonly MouseButton[] buttons = [MouseButton.Left, MouseButton.Right];

    static Vector2 last;

    public static void Poll()
    {
        Vector2 place = Pixel(Raylib.GetMousePosition());
        for (int id = 0; id < buttons.Length; id++)
        {
            if (place != last)
                Pointers.Move(id, place);
            if (Raylib.IsMouseButtonPressed(buttons[id]))
                Pointers.Down(id, place, primary: id == 0);
            if (Raylib.IsMouseButtonReleased(buttons[id]))
                Pointers.Up(id, place);
        }
        last = place;
        float notches = Raylib.GetMouseWheelMove();
        if (notches != 0)
            Pointers.Wheel(place, notches);
    }

    /// <summary>The window counts from its upper left corner; only macOS does so in larger units than pixels.</summary>
    static Vector2 Pixel(Vector2 place)
    {
        if (OperatingSystem.IsMacOS())
            place *= Raylib.GetWindowScaleDPI();
        return new(place.X, Display.Height - place.Y);
    }
}
