using Stage.Motion;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Lets a UI object fly off, turn and fade.</summary>
public sealed class LUIVerticalFadeout : Component
{
    static readonly Quaternion turned = Angles.ToRotation(new(0, 135, 0));

    Tween? tween;

    LUIOriginalMemory original => field ??= Object.Get<LUIOriginalMemory>()!;

    /// <param name="dx">How far it flies, in widths of the canvas; <paramref name="dy"/> in heights.</param>
    public void MoveAndFadeout(float dx, float dy, float duration, float delay)
    {
        original.Identify();
        Vector3 target = original.localPosition + new Vector3(original.canvasDelta * new Vector2(dx, dy), 0);
        Tween fade = Fade(duration, delay);
        fade.Completed = () =>
        {
            Cancel();
            if (original.canvasGroup is null)
                Object.Active = false;
        };
        tween = Tween.Sequence(
            (0, Tween.To(() => Transform.LocalPosition, place => Transform.LocalPosition = place, target, duration, Easing.InCubic, delay)),
            (0, Tween.To(() => Transform.Rotation, way => Transform.Rotation = way, turned, duration, Easing.InCubic, delay)),
            (0, fade));
    }

    /// <summary>Stops where it is.</summary>
    public void Cancel()
    {
        tween?.Kill();
        tween = null;
    }

    Tween Fade(float duration, float delay) => original.canvasGroup is { } group
        ? Tween.To(() => group.Alpha, alpha => group.Alpha = alpha, 0, duration, Easing.InCubic, delay)
        : Tween.To(() => original.graphic!.Color.A, alpha => original.graphic!.Color = original.graphic.Color.WithAlpha(alpha), 0, duration, Easing.InCubic, delay);
}
