using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A pantograph on the roof of a car model.</summary>
/// <param name="y">How high it stands on the car, in metres.</param>
/// <param name="z">How far it is from the middle of the car towards the front of the body.</param>
/// <param name="raised">How far it reaches up, as a factor.</param>
/// <param name="rev">Whether it is turned round.</param>
public sealed class PantoModel(string templateName, float y, float z, float raised, bool rev = false) : TemplateModel(templateName)
{
    public override SceneObject Build(SceneObject parent)
    {
        SceneObject panto = base.Build(parent);
        panto.Transform.LocalPosition = new(0, y, z);
        panto.Transform.LocalRotation = Angles.ToRotation(new(0, rev ? 180 : 0, 0));
        panto.Transform.LocalScale = new(1, raised, 1);
        return panto;
    }
}
