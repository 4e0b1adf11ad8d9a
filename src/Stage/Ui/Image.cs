using Stage.Scene;

namespace Stage.Ui;

/// <summary>A rectangle of one colour, with round corners and a border where they are given.</summary>
public sealed class Image : Graphic
{
    /// <summary>In canvas units.</summary>
    public float CornerRadius { get; set; }

    /// <summary>It lies inside the rectangle.</summary>
    public float BorderWidth { get; set; }

    public Color BorderColor { get; set; } = Color.Clear;

    /// <summary>The colour at the lower edge; the same as <see cref="Graphic.Color"/> unless set.</summary>
    public Color? LowerColor { get; set; }
}
