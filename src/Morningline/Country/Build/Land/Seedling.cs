using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>A place for a tree somewhere on a large square of the ground, and what chance makes of it.</summary>
readonly struct Seedling
{
    /// <summary>How far from the middle of a track trees begin, in metres.</summary>
    public const double Free = 8.5;

    /// <summary>Below the crown, most have a stem as long as this.</summary>
    const float Stem = 1.5f;

    /// <summary>Half as wide as the foot of a bush.</summary>
    const float Bush = 1.1f;

    /// <summary>Some trees are so much larger than others.</summary>
    const float Growth = 0.4f;

    readonly Plot plot;
    readonly GroundGrid grid;
    readonly uint chance;

    /// <summary>Where it grows, in small squares of the ground.</summary>
    readonly float right, ahead;

    /// <param name="number">Counts those on the square.</param>
    public Seedling(Plot plot, GroundGrid grid, int x, int z, int number)
    {
        (this.plot, this.grid) = (plot, grid);
        chance = Noise.Of(plot.Key.X * GroundGrid.Squares + x, (plot.Key.Z * GroundGrid.Squares + z) * 64 + number);
        (right, ahead) = ((x + Part(chance)) * GroundGrid.Fine, (z + Part(chance >> 8)) * GroundGrid.Fine);
        Place = new(grid.East(right), 0, grid.North(ahead));
    }

    public ZPoint Place { get; }

    /// <summary>Whether neither a track nor water is in the way.</summary>
    public bool HasRoom => plot.Survey.Ground.IsFree(Place, Free) && !Waters.IsWater(Place.x, Place.z);

    /// <summary>What one plants.</summary>
    public Mesh Leafy => (chance >> 4 & 1) == 0 ? Trees.Oak : Trees.Beech;

    /// <summary>What grows in a wood: cedars and bamboo keep to themselves.</summary>
    public Mesh Wild => Noise.At(Place.x, Place.z, 260) > 0.35f ? Trees.Cedar : Noise.At(Place.z, Place.x, 90) > 0.25f ? Trees.Bamboo : Leafy;

    Vector3 Foot => plot.OnGround(plot.ToLocal(Place));

    /// <summary>Where it stands as a tree, and as a bush.</summary>
    /// <param name="least">The size of the smallest.</param>
    public Matrix4x4 AsTree(float least) => Grow(least) * Matrix4x4.CreateTranslation(Foot);

    /// <summary>Where it stands as a tree at the edge of a wood: so high that the treetops there hide only its stem.</summary>
    public Matrix4x4 AtEdge(float least) => AsTree(least) * Matrix4x4.CreateTranslation(0, Math.Max(0, grid.Treetops(right, ahead) - Stem), 0);

    /// <summary>Where it stands as a tree in the depth of a wood: as high above the treetops there as anywhere.</summary>
    public Matrix4x4 AtDepth(float least) => AsTree(least) * Matrix4x4.CreateTranslation(0, grid.Treetops(right, ahead) - GroundGrid.Canopy, 0);

    public Matrix4x4 AsBush(float least) => Grow(least) * Trees.OnSlope(plot, Place, Bush);

    Matrix4x4 Grow(float least) => Matrix4x4.CreateScale(least + Growth * Part(chance >> 16)) * Matrix4x4.CreateRotationY(chance >> 24);

    static float Part(uint chance) => (chance & 255) / 255f;
}
