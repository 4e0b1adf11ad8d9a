using Stage.Scene;

namespace Stage.Ui;

/// <summary>What a scene object has more when it is part of the UI.</summary>
public static class UiObject
{
    extension(SceneObject shown)
    {
        /// <summary>The transform of an object that is part of the UI.</summary>
        public UiRect Rect => shown.Transform as UiRect ?? throw new InvalidOperationException($"{shown.Path} is not part of the UI.");
    }
}
