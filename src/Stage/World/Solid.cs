using Stage.Scene;

namespace Stage.World;

/// <summary>Shows a mesh at its object's place, in daylight and haze.</summary>
public sealed class Solid : Tracked<Solid>
{
    public Mesh? Mesh { get; set; }

    /// <summary>Whether it gives light of its own, as a lamp does: neither shade nor haze takes its colour.</summary>
    public bool Glows { get; set; }

    /// <summary>Whether it is glass: one sees through it, and the sky in it.</summary>
    public bool Glass { get; set; }

    /// <summary>How much of the sky the object sees where it is now: 1 in the open, 0 in a tunnel.</summary>
    public float Skylight { get; set; } = 1;

    /// <summary>How brightly the lamps shine that light it: 0 when they are switched off.</summary>
    public float Lamplight { get; set; } = 1;

    /// <summary>1 as long as it hides what is behind; on the way to 0, what comes into sight or leaves it doesn't leap.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Makes an object that shows a mesh.</summary>
    public static Solid Place(string name, SceneObject parent, Mesh mesh, bool glows = false)
    {
        Solid solid = new SceneObject(name, parent).Add<Solid>();
        (solid.Mesh, solid.Glows) = (mesh, glows);
        return solid;
    }
}
