using Stage.Motion;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Slides a UI object into its place, or out of it.</summary>
public abstract class LUISlider(Vector3 axis, Easing curve) : Component
{
    protected const float UsualSeconds = 0.6f;

    Tween? tween;

    /// <summary>Whether the object waits out of sight for its first slide.</summary>
    public bool defaultHidden { get; set; } = true;

    LUIOriginalMemory original => field ??= Object.Get<LUIOriginalMemory>() ?? Object.Add<LUIOriginalMemory>();

    protected override void Awake() => Object.Active &= !defaultHidden;

    /// <summary>Slides in from so many canvas sizes beside its place.</summary>
    protected Tween MoveFrom(float offset, float duration, Action? Completion)
    {
        original.Identify();
        Transform.LocalPosition += offset * CanvasSpan;
        return Move(original.localPosition, duration, Completion);
    }

    /// <summary>Slides out to so many canvas sizes from its parent's middle.</summary>
    protected Tween MoveTo(float offset, float duration, Action? Completion)
    {
        original.Identify();
        return Move(original.localPosition * (Vector3.One - axis) + offset * CanvasSpan, duration, Completion);
    }

    Vector3 CanvasSpan => axis * new Vector3(original.canvasDelta, 0);

    Tween Move(Vector3 target, float duration, Action? Completion)
    {
        tween?.Kill();
        tween = Tween.To(() => Transform.LocalPosition, place => Transform.LocalPosition = place, target, duration, curve);
        tween.Completed = Completion;
        return tween;
    }
}

/// <summary>Slides sideways.</summary>
public sealed class LUIXSlider() : LUISlider(Vector3.UnitX, Easing.OutCubic)
{
    public Tween MoveXFrom(float offset, float duration = UsualSeconds, Action? Completion = null) => MoveFrom(offset, duration, Completion);

    public Tween MoveXTo(float offset, float duration = UsualSeconds, Action? Completion = null) => MoveTo(offset, duration, Completion);
}

/// <summary>Slides up and down.</summary>
public sealed class LUIYSlider() : LUISlider(Vector3.UnitY, Easing.Linear)
{
    public Tween MoveYFrom(float offset, float duration = UsualSeconds, Action? Completion = null) => MoveFrom(offset, duration, Completion);

    public Tween MoveYTo(float offset, float duration = UsualSeconds, Action? Completion = null) => MoveTo(offset, duration, Completion);
}
