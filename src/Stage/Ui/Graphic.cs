using Stage.Scene;

namespace Stage.Ui;

/// <summary>Something that a UI object shows in its rectangle.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether pointers stop here instead of reaching what lies behind.</summary>
    public bool CatchesPointers { get; set; } = true;

    /// <summary>In canvas units beyond its edge, where they stop here too: a finger is larger than a small button.</summary>
    public float TouchMargin { get; set; }
}
