using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shakes a text in red, to say no.</summary>
public sealed class LUITextShaker : Component
{
    /// <summary>In canvas units.</summary>
    const float Width = 8;

    const float Speed = 50;

    Vector3 orgPos;
    Color orgCol;
    Action? Completion;
    float time = 1;

    Graphic Text => field ??= Object.Get<Graphic>()!;

    /// <summary>Shakes for a second. A shake that still runs is over at once, and its caller told.</summary>
    public void Shake(Action? Completion = null)
    {
        if (time < 1)
            this.Completion?.Invoke();
        else
            (orgPos, orgCol) = (Transform.LocalPosition, Text.Color);
        this.Completion = Completion;
        time = 0;
        Text.Color = Color.Red;
    }

    protected override void Update()
    {
        if (time >= 1)
            return;
        time += Clock.Delta;
        Transform.LocalPosition = orgPos + new Vector3(Width * MathF.Sin(Speed * time), 0, 0);
        if (time < 1)
            return;
        (Transform.LocalPosition, Text.Color) = (orgPos, orgCol);
        Completion?.Invoke();
    }
}
