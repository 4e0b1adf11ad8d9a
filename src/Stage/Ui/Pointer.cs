namespace Stage.Ui;

/// <summary>A finger on the screen, or the mouse, from coming down to being lifted.</summary>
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
