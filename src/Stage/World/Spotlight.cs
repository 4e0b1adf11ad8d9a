using Stage.Scene;

namespace Stage.World;

/// <summary>Shines ahead of its object on what is dark there. Of several, only the one nearest to the eye does.</summary>
public sealed class Spotlight : Tracked<Spotlight>
{
    /// <summary>How much lighter it makes what is nearest to it.</summary>
    const float Strength = 0.7f;

    /// <summary>The next one must be so many times farther away. As it comes nearer, the light fades, so that it doesn't leap from one to the other.</summary>
    const float Apart = 1.25f;

    /// <summary>The one that shines for an eye, and how strongly.</summary>
    internal static Spotlight? Nearest(Vector3 eye, out float strength)
    {
        Spotlight? nearest = null;
        float away = float.PositiveInfinity, next = float.PositiveInfinity;
        for (int i = 0; i < All.Count; i++)
        {
            float metres = Vector3.Distance(All[i].Transform.Position, eye);
            next = MathF.Min(next, MathF.Max(metres, away));
            if (metres < away)
                (nearest, away) = (All[i], metres);
        }
        strength = Strength * Math.Clamp((next / away - 1) / (Apart - 1), 0, 1);
        return nearest;
    }
}
