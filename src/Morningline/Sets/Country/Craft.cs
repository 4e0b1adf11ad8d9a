using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The flying craft with its screen.</summary>
static class Craft
{
    public static SceneObject Build() => new("UFO") { Active = false };
}
