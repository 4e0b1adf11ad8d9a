using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws towns as one sees them from far away: rows of roofs above light walls, and the towers of the cities.</summary>
static class FarTowns
{
    public const int TowerSpacing = 250;
    const float DowntownDensity = 0.86f;

    static readonly Color wall = Color.Rgb(208, 204, 196);
    static readonly Color[] roofs = [Color.Rgb(104, 116, 140), Color.Rgb(134, 112, 96), Color.Rgb(122, 128, 138), Color.Rgb(150, 146, 140), Color.Rgb(92, 102, 124)];
    static readonly Color[] towers = [Color.Rgb(128, 138, 154), Color.Rgb(150, 156, 166), Color.Rgb(116, 128, 146), Color.Rgb(164, 162, 160)];

    /// <summary>Two rows of houses in a square of so many metres.</summary>
    public static void Rows(Shape shape, Vector3 middle, float size, float density, uint chance)
    {
        (Vector3 along, Vector3 front) = (chance & 1) == 0 ? (Vector3.UnitX, -Vector3.UnitZ) : (Vector3.UnitZ, Vector3.UnitX);
        for (int row = -1; row <= 1; row += 2)
            Row(shape, middle + row * size / 4 * front, along * size * 0.42f, front, size / 7, 5 + 8 * density + (chance >> 4 & 3), roofs[(chance >> 8 + row) % roofs.Length]);
    }

    /// <summary>The tower of a block, if it has one.</summary>
    public static void Tower(Shape shape, Vector3 foot, float density, uint chance)
    {
        if (density < DowntownDensity)
            return;
        float height = 30 + (density - DowntownDensity) / (1 - DowntownDensity) * (chance >> 8 & 255) * (chance >> 16 & 255) / 255 * 0.85f;
        Vector3 half = new(15 + (chance >> 24 & 15), 0, 13 + (chance >> 28));
        shape.Box(foot - half, foot + half + new Vector3(0, height, 0), towers[chance % towers.Length]);
    }

    static void Row(Shape shape, Vector3 middle, Vector3 along, Vector3 front, float half, float height, Color roof)
    {
        Vector3 left = middle - along, right = middle + along, top = new(0, height, 0);
        Side(left, right, front);
        Side(right, left, -front);

        void Side(Vector3 from, Vector3 to, Vector3 facing) => shape.Quad(
            new(from + half * facing, facing, wall), new(from + top, facing, roof),
            new(to + top, facing, roof), new(to + half * facing, facing, wall));
    }
}
