using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The lamps, heads and posts of the signals.</summary>
static class SignalHeads
{
    /// <summary>The lamps of one signal head, lit or not, each to be placed in the world by its signal.</summary>
    public static BSigLight Lamps(SigType type, SceneObject parent)
    {
        SceneObject head = new($"{type}", parent);
        BSigLight lights = head.Add<BSigLight>();
        lights.Light = [.. Enumerable.Range(0, type.LampCount()).Select(lamp => new SceneObject($"Lamp {lamp}", head).Transform)];
        return lights;
    }
}
