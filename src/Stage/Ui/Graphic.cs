using Stage.Scene;

namespace Stage.Ui;

/// <summary>Something that a UI object shows in its rectangle.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether pointers stop here instead of reaching what lies behind.</summary>
    public bool CatchesPointers { get; set; } = true;

    /// <summary>How far beyond its edge they stop here too, in canvas units: a finger is larger than a small button.</summary>
    public float Reach { get; set; }
}
