using Stage.Scene;
using Stage.Ui;
using Stage.World;

namespace Morningline.Zorvel;

/// <summary>Keeps an effect of the 3D world in front of a UI element.</summary>
public sealed class ZUIParticleTransform : Component
{
    UiRect parent = null!;
    Canvas canvas = null!;

    /// <summary>The camera that sees the effect; the main one unless set.</summary>
    public Camera? camera_ { get; set; }

    /// <summary>The canvas above an object; null when there is none.</summary>
    public static Canvas? ParentCanvas(Transform transform) => transform.Object.Parent?.GetUpwards<Canvas>();

    /// <summary>The world point that a camera sees where a UI element is on screen; the origin for an element that stands in the world itself.</summary>
    public static Vector3 UIParticlePosition(UiRect target, Canvas canvas, Camera camera)
    {
        if (canvas.Mode == CanvasMode.World)
            return Vector3.Zero;
        float ahead = camera.Near * (canvas.Mode == CanvasMode.Camera ? 2 : 40);
        return camera.ScreenToWorld(target.Position with { Z = ahead });
    }

    public static Vector3 UIParticlePosition(UiRect target, Camera camera) =>
        UIParticlePosition(target, ParentCanvas(target)!, camera);

    public static Vector3 UIParticlePosition(UiRect target) =>
        UIParticlePosition(target, (ParentCanvas(target)!.Camera ?? Camera.Main)!);

    protected override void Start()
    {
        camera_ ??= Camera.Main;
        parent = Object.Parent!.Rect;
        Object.MoveUnder(parent.Object.Parent);
        canvas = ParentCanvas(Transform)!;
    }

    protected override void Update() => Transform.Position = UIParticlePosition(parent, canvas, camera_!);
}
