namespace Morningline.Zorvel;

/// <summary>Small animations that many controls share.</summary>
public static class TweenUtil
{
    /// <summary>Nothing flickers in this game: controls may ask for it, and stay as they are.</summary>
    public static void Flick(Action<bool> act, float duration) { }
}
