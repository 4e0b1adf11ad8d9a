using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A pantograph on the roof of a car model.</summary>
public sealed class PantoModel(LPanto row) : TemplateModel(TemplateOf(row.type))
{
    public override SceneObject Build(SceneObject parent)
    {
        SceneObject panto = base.Build(parent);
        panto.Transform.LocalPosition = new(0, row.y, row.z);
        panto.Transform.LocalRotation = Angles.ToRotation(new(0, row.rev ? 180 : 0, 0));
        panto.Transform.LocalScale = new(1, row.raised, 1);
        return panto;
    }

    static string TemplateOf(PantoType type) => type switch
    {
        PantoType.Single => "PantoSingle",
        PantoType.Cross => "PantoCross",
        _ => "PantoDia",
    };
}
