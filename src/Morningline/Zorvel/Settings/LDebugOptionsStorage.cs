using Stage.Device;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Has every setting on disk as soon as the player leaves the game, which may then end without a word.</summary>
public sealed class LDebugOptionsStorage : Component
{
    /// <summary>To be called as the program starts. It outlives every scene.</summary>
    public static void Create() => Scenes.Keep(ZVGameObject.Create<LDebugOptionsStorage>(nameof(LDebugOptionsStorage), parent: null).Object);

    protected override void OnPause(bool paused)
    {
        if (paused)
            Preferences.Save();
    }
}
