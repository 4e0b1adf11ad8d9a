using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Puts the preferences on disk whenever the player leaves the game. The debug options themselves are not kept.</summary>
public sealed class LDebugOptionsStorage : Component
{
    /// <summary>Called once, as the program starts.</summary>
    public static void Create()
    {
        SceneObject storage = new(nameof(LDebugOptionsStorage));
        storage.Add<LDebugOptionsStorage>();
        Scenes.Keep(storage);
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            Preferences.Save();
    }
}
