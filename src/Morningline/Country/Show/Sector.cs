using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>A square of the land as one sees it from far away.</summary>
/// <param name="x">Where it begins, in metres to the east; <paramref name="z"/> to the north.</param>
/// <param name="squares">How finely it is drawn, each way.</param>
sealed class Sector(double x, double z, int size, int squares)
{
    SceneObject? land;

    /// <summary>Whether it has been drawn, or is being drawn.</summary>
    public bool Begun { get; private set; }

    public bool Drawn => land is not null;

    /// <summary>How far it is from a place to the nearest part of the sector, to the east or to the north.</summary>
    public double Away(in ZPoint place) =>
        Math.Max(Math.Abs(x + size / 2 - place.x), Math.Abs(z + size / 2 - place.z)) - size / 2;

    public void Draw(Workers workers, FarLand from, SceneObject root)
    {
        Begun = true;
        workers.Build(() => from.Draw(x, z, size, squares), meshes =>
        {
            land = new("Sector", root) { Active = false };
            land.Transform.LocalPosition = new((float)x, 0, (float)z);
            foreach (Mesh mesh in meshes ?? [])
                Solid.Place("Land", land, mesh);
        });
    }

    public void Show(bool shown)
    {
        if (land is not null && land.Active != shown)
            land.Active = shown;
    }
}
