using Stage.Scene;

namespace Stage.Ui;

/// <summary>Where a canvas is drawn.</summary>
public enum CanvasMode
{
    /// <summary>Over everything.</summary>
    Overlay,

    /// <summary>Over one camera's image.</summary>
    Camera,

    /// <summary>In the world, at its object's place.</summary>
    World,
}

/// <summary>The root of a part of the UI. Its units are those of a window 720 high, whatever the window's height.</summary>
public sealed class Canvas : Component
{
    public const float Height = 720;

    public CanvasMode Mode { get; set; }

    public Camera? Camera { get; set; }

    /// <summary>Canvases of a higher order are drawn later and touched first.</summary>
    public int Order { get; set; }
}
