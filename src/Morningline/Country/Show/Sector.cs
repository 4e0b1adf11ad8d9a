using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>A square of the land as one sees it from far away.</summary>
/// <param name="x">Where it begins, in metres to the east; <paramref name="z"/> to the north.</param>
/// <param name="squares">How finely it is drawn, each way.</param>
sealed class Sector(double x, double z, int size, int squares)
{
    Solid? solid;

    /// <summary>For how many fades: during the first one it stays whole, while something else takes its place.</summary>
    float stillSeen;

    /// <summary>Whether it has been drawn, or is being drawn.</summary>
    public bool Begun { get; private set; }

    public bool Drawn => solid is not null;

    /// <summary>How far it is from a place to the nearest part of the sector, to the east or to the north.</summary>
    public double Away(in ZPoint place) =>
        Math.Max(Math.Abs(x + size / 2 - place.x), Math.Abs(z + size / 2 - place.z)) - size / 2;

    public void Draw(Workers workers, FarLand land, SceneObject root)
    {
        Begun = true;
        workers.Build(() => land.Draw(x, z, size, squares), mesh =>
        {
            solid = new SceneObject("Sector", root).Add<Solid>();
            solid.Transform.LocalPosition = new((float)x, 0, (float)z);
            (solid.Mesh, solid.Enabled) = (mesh, false);
        });
    }

    /// <summary>Shows it, or lets it fade as soon as one sees what takes its place.</summary>
    public void Show(bool shown, bool atOnce)
    {
        stillSeen = shown ? 2 : atOnce ? 0 : Math.Max(stillSeen - Clock.RealDelta / Layer.FadeSeconds, 0);
        if (solid is null)
            return;
        solid.Opacity = Math.Min(stillSeen, 1);
        if (solid.Enabled != stillSeen > 0)
            solid.Enabled = stillSeen > 0;
    }
}
