using Morningline.Game;
using Stage.Motion;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The flying craft with its screen.</summary>
static class Craft
{
    const int Sides = 24;

    /// <summary>The saucer's outline from the top down: the radius and the height of each edge, and the colour below it.</summary>
    static readonly (float Radius, float Height, Color Color)[] outline =
    [
        (0.02f, 0.2f, Color.Rgb(150, 214, 224)),
        (0.12f, 0.17f, Color.Rgb(118, 190, 204)),
        (0.18f, 0.09f, Color.Rgb(226, 230, 232)),
        (0.45f, 0.02f, Color.Rgb(92, 104, 118)),
        (0.47f, -0.02f, Color.Rgb(168, 176, 186)),
        (0.2f, -0.09f, Color.Rgb(92, 200, 214)),
        (0.02f, -0.1f, default),
    ];

    static readonly Color lamp = Color.Rgb(255, 214, 120);

    public static SceneObject Build()
    {
        SceneObject craft = new("UFO") { Active = false };
        UFOBehaviour behaviour = craft.Add<UFOBehaviour>();
        behaviour.cockpit = CraftScreen.Build();
        behaviour.sounds = craft.Add<LUFOSounds>();
        behaviour.sounds.Clips = name => CraftHum.Craft[name];
        behaviour.body = new SceneObject("Motion", craft).Add<RigidBody>();
        // The eye is at the craft's own place, so the saucer flies ahead of it.
        SceneObject ahead = new("Ahead", craft);
        ahead.Transform.LocalPosition = new(0, -0.3f, 2);
        SceneObject saucer = new("Saucer", ahead);
        saucer.Add<Solid>().Mesh = Saucer();
        saucer.Add<UFOBody>();
        return craft;
    }

    static Mesh Saucer()
    {
        Shape shape = new();
        for (int side = 0; side < Sides; side++)
        {
            for (int edge = 0; edge < outline.Length - 1; edge++)
            {
                bool lit = edge == 3 && side % 4 == 0;
                shape.Quad(At(side + 1, edge), At(side, edge), At(side, edge + 1), At(side + 1, edge + 1), lit ? lamp : outline[edge].Color);
            }
        }
        return shape.Mesh();
    }

    static Vector3 At(int side, int edge)
    {
        (float sin, float cos) = MathF.SinCos(side * MathF.Tau / Sides);
        return new(outline[edge].Radius * sin, outline[edge].Height, outline[edge].Radius * cos);
    }
}
