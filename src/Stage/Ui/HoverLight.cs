using Stage.Scene;

namespace Stage.Ui;

/// <summary>Answers the mouse: something that is seen while the mouse is on its object.</summary>
public sealed class HoverLight : Component
{
    public SceneObject Light { get; set; } = null!;

    protected internal override void Update() => Light.Active = Pointers.IsOver(Object);
}
