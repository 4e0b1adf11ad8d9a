using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Game;

/// <summary>Replaces the key that the layout has set in a text of the 3D world by what it stands for, before anything else reads it.</summary>
public sealed class LTextMeshLocalizer : Component
{
    protected override void Awake()
    {
        WorldText text = Object.Get<WorldText>()!;
        text.Value = LTextLocalizerCore.Text(text.Value);
    }
}
