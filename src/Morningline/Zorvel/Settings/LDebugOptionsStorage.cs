using System.Reflection;
using Stage.Device;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Has every setting on disk as soon as the player leaves the game, which may then end without a word. Debug options that are properties are settings too.</summary>
public sealed class LDebugOptionsStorage : Component
{
    static readonly PropertyInfo[] options =
        [.. typeof(DebugOptions).GetProperties(BindingFlags.Public | BindingFlags.Instance).Where(option => option.PropertyType == typeof(bool))];

    /// <summary>To be called as the program starts. It outlives every scene.</summary>
    public static void Create()
    {
        foreach (PropertyInfo option in options)
            option.SetValue(DebugOptions.Current, new ZVPlayerPrefs<bool>(option.Name, false).v);
        Scenes.Keep(ZVGameObject.Create<LDebugOptionsStorage>(nameof(LDebugOptionsStorage), parent: null).Object);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            return;
        foreach (PropertyInfo option in options)
            new ZVPlayerPrefs<bool>(option.Name, false).v = (bool)option.GetValue(DebugOptions.Current)!;
        Preferences.Save();
    }
}
