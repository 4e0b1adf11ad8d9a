using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>A part of a plot that one sees from some distances only. It comes into sight and leaves it gradually, so that nothing leaps.</summary>
sealed class Layer(string name, SceneObject parent)
{
    /// <summary>So many seconds it takes.</summary>
    public const float Moment = 1.5f;

    Solid[]? solids;
    InstancedMesh[]? instances;
    float opacity;

    /// <summary>Whether one sees nothing of what lies behind it.</summary>
    public bool Stands => opacity == 1;

    public SceneObject Object { get; } = new(name, parent) { Active = false };

    /// <summary>Shows the layer to who is near enough, or goes on to let it fade.</summary>
    /// <param name="covered">Whether a finer one hides it.</param>
    /// <param name="atOnce">Whether nobody has seen what was there a moment ago.</param>
    /// <returns>Whether one sees nothing any more of what lies behind it.</returns>
    public bool Show(bool shown, bool covered, bool atOnce)
    {
        float step = atOnce ? 1 : Clock.RealDelta / Moment;
        float now = Math.Clamp(opacity + (shown ? step : -step), 0, 1);
        if (now != opacity)
            Fade(now);
        bool active = opacity > 0 && !covered;
        if (Object.Active != active)
            Object.Active = active;
        return Stands;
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
