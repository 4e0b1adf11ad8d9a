using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Remembers how a UI object first looked, so that each animation sets off from there.</summary>
public sealed class LUIOriginalMemory : Component
{
    bool loaded;
    Quaternion rotation;
    Color color;
    float canvasGroupAlpha;

    public Graphic? graphic { get; private set; }

    public CanvasGroup? canvasGroup { get; private set; }

    public Vector3 localPosition { get; private set; }

    /// <summary>The size of the canvas that the object lies on.</summary>
    public Vector2 canvasDelta { get; private set; }

    /// <summary>Shows the object as it first was.</summary>
    public void Identify()
    {
        Object.Active = true;
        if (!loaded)
            Load();
        Transform.LocalPosition = localPosition;
        Transform.Rotation = rotation;
        graphic?.Color = color;
        canvasGroup?.Alpha = canvasGroupAlpha;
        Object.Get<LUIVerticalFadeout>()?.Cancel();
    }

    void Load()
    {
        loaded = true;
        localPosition = Transform.LocalPosition;
        rotation = Transform.Rotation;
        graphic = Object.Get<Graphic>();
        canvasGroup = Object.Get<CanvasGroup>();
        color = graphic?.Color ?? default;
        canvasGroupAlpha = canvasGroup?.Alpha ?? 1;
        canvasDelta = Object.GetUpwards<Canvas>()?.Object.Rect.Size ?? Vector2.Zero;
    }
}
