using Morningline.Zorvel;
using Stage.Motion;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A panel that opens over a dimmed background, and closes when that is touched.</summary>
public class LUIPopup : Component, IBack
{
    const float OpeningSeconds = 0.2f;
    const float DimmedAlpha = 0.8f;

    Action? Closed;

    public ZVPointerHandler background { get; set; } = null!;

    /// <summary>A button that closes the panel too, if there is one.</summary>
    public ZVPointerHandler? close { get; set; }

    public UiRect panel { get; set; } = null!;

    public bool IsOpen => bgImage.CatchesPointers;

    Image bgImage => background.Object.Get<Image>()!;

    /// <param name="Closed">Called once the panel has closed.</param>
    public void Show(Action? Closed = null)
    {
        this.Closed = Closed;
        Object.Active = true;
        panel.LocalScale = Vector3.Zero;
        Animate(Vector3.One, DimmedAlpha);
    }

    /// <param name="tells">Whether whoever has opened the panel is told.</param>
    public void Close(bool tells) => Animate(Vector3.Zero, 0).Completed = () =>
    {
        if (tells)
            Closed?.Invoke();
    };

    public bool GoBack()
    {
        bool open = IsOpen;
        if (open)
            Close(true);
        return open;
    }

    protected override void Awake()
    {
        background.onDown += () => Close(true);
        close?.onDown += () => Close(true);
        panel.LocalScale = Vector3.Zero;
        bgImage.Color = bgImage.Color.WithAlpha(0);
        bgImage.CatchesPointers = false;
    }

    Tween Animate(Vector3 scale, float backgroundAlpha)
    {
        bgImage.CatchesPointers = backgroundAlpha > 0;
        Tween.To(() => bgImage.Color.A, a => bgImage.Color = bgImage.Color.WithAlpha(a), backgroundAlpha, OpeningSeconds);
        return Tween.To(() => panel.LocalScale, size => panel.LocalScale = size, scale, OpeningSeconds, Easing.Linear);
    }
}
