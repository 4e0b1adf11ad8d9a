using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>A part of a plot that one sees from some distances only. It comes into sight and leaves it gradually, so that nothing leaps.</summary>
sealed class Layer(string name, SceneObject parent)
{
    public const float FadeSeconds = 1.5f;

    Solid[]? solids;
    InstancedMesh[]? instances;
    float opacity;

    public bool IsOpaque => opacity == 1;

    public SceneObject Object { get; } = new(name, parent) { Active = false };

    /// <summary>Shows the layer to who is near enough, or goes on to let it fade.</summary>
    /// <param name="covered">Whether a finer one hides it.</param>
    /// <param name="atOnce">Whether nobody has seen what was there a moment ago.</param>
    /// <returns>Whether it is opaque now.</returns>
    public bool Show(bool shown, bool covered, bool atOnce)
    {
        float step = atOnce ? 1 : Clock.RealDelta / FadeSeconds;
        float now = Math.Clamp(opacity + (shown ? step : -step), 0, 1);
        if (now != opacity)
            Fade(now);
        bool active = opacity > 0 && !covered;
        if (Object.Active != active)
            Object.Active = active;
        return IsOpaque;
    }

    void Fade(float now)
    {
        opacity = now;
        // So they come from the builders.
        if (solids is null && opacity == 1)
            return;
        solids ??= [.. Object.GetDownwards<Solid>(inactiveToo: true)];
        instances ??= [.. Object.GetDownwards<InstancedMesh>(inactiveToo: true)];
        foreach (Solid solid in solids)
            solid.Opacity = opacity;
        foreach (InstancedMesh instanced in instances)
            instanced.Opacity = opacity;
    }
}
