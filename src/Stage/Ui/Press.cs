using Stage.Scene;

namespace Stage.Ui;

/// <summary>What one pointer does from coming down to being lifted: hold a control, drag it, click it, or scroll the list that it belongs to.</summary>
sealed class Press(Pointer pointer, SceneObject? hit)
{
    /// <summary>In canvas units. A pointer on a control of a list that strays farther scrolls the list.</summary>
    public const float LongestStray = 10;

    SceneObject? clickable = pointer.Primary ? Pointers.Nearest<IPointerClick>(hit) : null;
    bool outside;

    /// <summary>The control that the pointer came down on.</summary>
    public SceneObject? Control { get; } = Pointers.Nearest<IControl>(hit);

    /// <summary>The object that has the press: the one that was hit, until its list begins to scroll.</summary>
    public SceneObject? Held { get; private set; } = hit;

    public void Begin()
    {
        // Whoever stops a gliding list means none of its rows.
        if (Held?.GetUpwards<ScrollView>()?.StopGliding() == true)
            clickable = null;
        Tell<IPointerDown>(static (handler, pointer) => handler.PointerDown(pointer));
    }

    public void Move(Vector2 pixel)
    {
        pointer.Delta = pixel - pointer.Position;
        pointer.Position = pixel;
        if (pointer.Delta == Vector2.Zero)
            return;
        TellOfExit();
        if (Pointers.Nearest<IPointerDrag>(Held) is not { } dragged)
            return;
        bool strays = Vector2.Distance(pixel, pointer.PressPosition) > LongestStray * Canvas.PixelsPerUnit;
        if (strays && clickable != dragged)
            clickable = null;
        if (Held != dragged && Control != dragged && Pointers.IsWithin(Control, dragged))
        {
            if (!strays)
                return;
            TellOfUp();
            Held = dragged;
        }
        Tell<IPointerDrag>(static (handler, pointer) => handler.PointerDrag(pointer));
    }

    public void End()
    {
        TellOfUp();
        if (clickable is not null && Pointers.Nearest<IPointerClick>(Pointers.ObjectAt(pointer.Position)) == clickable)
            Pointers.Send<IPointerClick, Pointer>(clickable, pointer, static (handler, pointer) => handler.PointerClick(pointer));
    }

    /// <summary>Ends without a place: a lever stays where it is.</summary>
    public void Lose()
    {
        pointer.Position = new(float.NaN);
        TellOfUp();
    }

    void TellOfUp() => Tell<IPointerUp>(static (handler, pointer) => handler.PointerUp(pointer));

    void TellOfExit()
    {
        if (Pointers.Nearest<IPointerExit>(Held) is not { } exited)
            return;
        bool wasOutside = outside;
        outside = !Pointers.IsWithin(Pointers.ObjectAt(pointer.Position), exited);
        if (outside && !wasOutside)
            Tell<IPointerExit>(static (handler, pointer) => handler.PointerExit(pointer));
    }

    void Tell<T>(Action<T, Pointer> tell) where T : class => Pointers.Send(Pointers.Nearest<T>(Held), pointer, tell);
}
