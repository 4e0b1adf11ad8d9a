using Stage.Scene;

namespace Stage.Ui;

/// <summary>Something that a UI object shows in its rectangle.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether pointers stop here instead of reaching what lies behind.</summary>
    public bool CatchesPointers { get; set; } = true;
}

/// <summary>A rectangle of one colour, with round corners and a border where they are given.</summary>
public sealed class Image : Graphic
{
    /// <summary>The corners' radius in canvas units.</summary>
    public float Corner { get; set; }

    /// <summary>The border's width in canvas units; it lies inside the rectangle.</summary>
    public float Border { get; set; }

    public Color BorderColor { get; set; } = Color.Clear;

    /// <summary>The colour at the lower edge; the same as <see cref="Graphic.Color"/> unless set.</summary>
    public Color? LowerColor { get; set; }
}

/// <summary>Fades a UI object with everything below it, and may keep pointers from it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    public bool Interactable { get; set; } = true;

    public bool CatchesPointers { get; set; } = true;
}

/// <summary>Cuts off whatever lies below its object and outside its rectangle.</summary>
public sealed class Mask : Component;
