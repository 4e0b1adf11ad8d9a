using Stage.Scene;

namespace Stage.Ui;

/// <summary>Gives a text's rectangle the size of the text: every frame while it is enabled, or when it is asked to.</summary>
public sealed class ContentFitter : Component, ILayout
{
    public bool FitsWidth { get; set; } = true;

    public bool FitsHeight { get; set; }

    /// <summary>How much larger than the text the rectangle is, left and right together and above and below together.</summary>
    public Vector2 Margin { get; set; }

    /// <summary>Sets the size now.</summary>
    public void Fit()
    {
        if (!Object.Has(out Text? text))
            return;
        Vector2 fitting = text.Extent + Margin;
        Vector2 size = Object.Rect.Size;
        Object.Rect.Size = new(FitsWidth ? fitting.X : size.X, FitsHeight ? fitting.Y : size.Y);
    }

    /// <summary>Sets the size now, and leaves it to others from then on.</summary>
    public void FitOnce()
    {
        Fit();
        Enabled = false;
    }

    void ILayout.Arrange() => Fit();
}
