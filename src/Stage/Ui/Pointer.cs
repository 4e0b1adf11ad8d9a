namespace Stage.Ui;

/// <summary>A finger on the screen, or the mouse.</summary>
public sealed class Pointer(int id)
{
    public int Id { get; } = id;

    /// <summary>Screen pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far the pointer has moved since its last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where it came down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>A finger, or the mouse's main button.</summary>
    public bool Primary { get; internal set; } = true;
}

/// <summary>Told that a pointer came down on the object or on one below it.</summary>
public interface IPointerDown
{
    void PointerDown(Pointer pointer);
}

/// <summary>Told that the pointer that came down here was lifted, wherever it is by now.</summary>
public interface IPointerUp
{
    void PointerUp(Pointer pointer);
}

/// <summary>Told that a pointer that came down here has left.</summary>
public interface IPointerExit
{
    void PointerExit(Pointer pointer);
}

/// <summary>Told that a pointer came down and was lifted on the object.</summary>
public interface IPointerClick
{
    void PointerClick(Pointer pointer);
}

/// <summary>Told of each move of a pointer that came down here, and of the wheel above it.</summary>
public interface IPointerDrag
{
    void PointerDrag(Pointer pointer);
}
