using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>A place for a tree somewhere on a large square of the ground, and what chance makes of it.</summary>
readonly struct Seedling
{
    const double FromTrack = 8.5;
    const float StemHeight = 1.5f;
    const float HalfBushWidth = 1.1f;
    const float SizeRange = 0.4f;

    readonly Plot plot;
    readonly GroundGrid grid;
    readonly uint chance;

    /// <summary>Where it grows, in small squares of the ground.</summary>
    readonly float right, ahead;

    /// <param name="number">Counts those on the square.</param>
    public Seedling(Plot plot, GroundGrid grid, int x, int z, int number)
    {
        (this.plot, this.grid) = (plot, grid);
        (int east, int north) = grid.Number(x, z);
        chance = Noise.Hash(east, north * 64 + number);
        (right, ahead) = ((x + Part(chance)) * GroundGrid.SmallInLarge, (z + Part(chance >> 8)) * GroundGrid.SmallInLarge);
        Place = new(grid.East(right), 0, grid.North(ahead));
    }

    public ZPoint Place { get; }

    /// <summary>Whether neither a track nor water nor a station is in the way.</summary>
    public bool HasRoom => plot.Survey.Ground.IsFree(Place, FromTrack) && !Waters.IsWater(Place.x, Place.z) && !Forecourt.Covers(plot.Survey, Place);

    /// <summary>What one plants.</summary>
    public Mesh Leafy => (chance >> 4 & 1) == 0 ? Trees.Oak : Trees.Beech;

    /// <summary>What grows in a wood: cedars and bamboo keep to themselves.</summary>
    public Mesh Wild => Noise.Waves(Place.x, Place.z, 260) > 0.35f ? Trees.Cedar : Noise.Waves(Place.z, Place.x, 90) > 0.25f ? Trees.Bamboo : Leafy;

    Vector3 Foot => plot.OnGround(plot.ToLocal(Place));

    /// <summary>Where it stands as a tree, and as a bush.</summary>
    public Matrix4x4 AsTree(float leastSize) => Grow(leastSize) * Matrix4x4.CreateTranslation(Foot);

    /// <summary>Where it stands as a tree at the edge of a wood: so high that the treetops there hide only its stem.</summary>
    public Matrix4x4 AtEdge(float leastSize) => AsTree(leastSize) * Matrix4x4.CreateTranslation(0, Math.Max(0, grid.TreetopHeight(right, ahead) - StemHeight), 0);

    /// <summary>Where it stands as a tree in the depth of a wood: as high above the treetops there as anywhere.</summary>
    public Matrix4x4 AtDepth(float leastSize) => AsTree(leastSize) * Matrix4x4.CreateTranslation(0, grid.TreetopHeight(right, ahead) - GroundGrid.CanopyHeight, 0);

    public Matrix4x4 AsBush(float leastSize) => Grow(leastSize) * Trees.OnSlope(plot, Place, HalfBushWidth);

    Matrix4x4 Grow(float leastSize) => Matrix4x4.CreateScale(leastSize + SizeRange * Part(chance >> 16)) * Matrix4x4.CreateRotationY(chance >> 24);

    static float Part(uint chance) => (chance & 255) / 255f;
}
