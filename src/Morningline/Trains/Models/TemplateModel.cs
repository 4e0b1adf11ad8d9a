using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A part of a train whose looks come from a template.</summary>
public abstract class TemplateModel(string templateName)
{
    public string templateName { get; } = templateName;

    /// <summary>A new copy under its parent; without a template it is an empty one.</summary>
    public virtual SceneObject Build(SceneObject parent) =>
        Templates.Find(templateName)?.Copy(parent) ?? new SceneObject(templateName, parent);
}
