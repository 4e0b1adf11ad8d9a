using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Game;

/// <summary>
/// Draws what keeps its absolute place in the world as seen from the floating origin.
/// It shifts in two parts: by whole kilometres, which singles hold exactly, and then by the rest, which is small.
/// Shifted at once, a rail 35 km out would tremble by millimetres.
/// </summary>
public sealed class WorldShift
{
    const double WholeStepMetres = 1024;

    readonly Transform rest;
    readonly Transform whole;

    /// <param name="fixtures">They hang below the shifted object from now on; their local places stay those in the world.</param>
    public WorldShift(params SceneObject[] fixtures)
    {
        SceneObject world = new("World");
        SceneObject steps = new("Whole steps", world);
        (rest, whole) = (world.Transform, steps.Transform);
        foreach (SceneObject fixture in fixtures)
            fixture.MoveUnder(steps, keepPlace: false);
    }

    /// <summary>To be called once the floating origin has moved.</summary>
    public void FrameUpdate()
    {
        ZPoint origin = GeneralManager.LI.pos;
        ZPoint steps = new(ToWholeSteps(origin.x), 0, ToWholeSteps(origin.z));
        Daylight.GroundPoint = steps.ToVect(false);
        whole.LocalPosition = -Daylight.GroundPoint;
        rest.LocalPosition = Daylight.GroundPointInScene = (steps - origin).ToVect(false);
    }

    static double ToWholeSteps(double metres) => Math.Round(metres / WholeStepMetres) * WholeStepMetres;
}
