using Stage.Scene;

namespace Stage.World;

/// <summary>Shines ahead of its object on what is dark there. Of several, only the one nearest to the eye does.</summary>
public sealed class Spotlight : Tracked<Spotlight>
{
    /// <summary>How much lighter it makes what is nearest to it.</summary>
    const float FullStrength = 0.7f;

    /// <summary>Where the next one is so many times farther away. As it comes nearer, the light fades, so that it doesn't leap from one to the other.</summary>
    const float FullStrengthRatio = 1.25f;

    /// <summary>The one that shines for an eye, and how strongly.</summary>
    internal static Spotlight? Nearest(Vector3 eye, out float strength)
    {
        Spotlight? nearest = null;
        float nearestMetres = float.PositiveInfinity, nextMetres = float.PositiveInfinity;
        for (int i = 0; i < All.Count; i++)
        {
            float metres = Vector3.Distance(All[i].Transform.Position, eye);
            nextMetres = MathF.Min(nextMetres, MathF.Max(metres, nearestMetres));
            if (metres < nearestMetres)
                (nearest, nearestMetres) = (All[i], metres);
        }
        strength = FullStrength * Math.Clamp((nextMetres / nearestMetres - 1) / (FullStrengthRatio - 1), 0, 1);
        return nearest;
    }
}
