using Stage.World;

namespace Morningline.Country;

/// <summary>Plants the trees of a plot, away from its tracks.</summary>
static class Woods
{
    /// <summary>How far from a road single trees stand, in metres.</summary>
    const double Verge = 2;

    /// <summary>The size of the smallest trees: in the depth of a wood, and elsewhere.</summary>
    const float Grown = 0.95f, Young = 0.6f;

    /// <summary>How many trees stand on a large square: at the edge of a wood, in its depth, where one sees only the highest, and elsewhere.</summary>
    const int Edge = 12;
    const int Depth = 2;
    const int Single = 1;
    const int Park = 2;

    /// <summary>How many bushes grow between the trees at the edge, and how near a track one sees them there.</summary>
    const int Undergrowth = 5;
    const double Passed = 30;

    /// <summary>So many of those at the edge are seen from afar.</summary>
    const int Seen = 3;

    /// <summary>Who flies low over a wood sees so many more trees on each large square.</summary>
    const int Flown = 10;

    /// <summary>Plants what grows on a large square.</summary>
    public static void Plant(Plot plot, GroundGrid grid, int x, int z)
    {
        (Cover cover, float density) = grid.Patch(x, z);
        if (cover != Cover.Wood)
            PlantSingles(plot, grid, x, z, cover == Cover.Park ? Park : IsMeadow(plot, grid, x, z) ? Single : 0);
        else if (grid.IsDeep(x, z))
            PlantDepth(plot, grid, x, z);
        else
            PlantEdge(plot, grid, x, z, (int)(Edge * density));
    }

    static void PlantSingles(Plot plot, GroundGrid grid, int x, int z, int trees)
    {
        for (int i = 0; i < trees; i++)
        {
            Seedling tree = new(plot, grid, x, z, i);
            if (tree.HasRoom && !StreetGrid.HasMainRoad(tree.Place, Verge))
                plot.Plant(tree.Leafy, tree.AsTree(Young), seenFromAfar: true);
        }
    }

    /// <summary>One sees only the highest trees, and who flies low also those between them.</summary>
    static void PlantDepth(Plot plot, GroundGrid grid, int x, int z)
    {
        for (int i = 0; i < Depth + Flown; i++)
        {
            Seedling tree = new(plot, grid, x, z, i);
            if (i >= Depth)
                plot.Thicket.Add(tree.Wild, tree.AtDepth(Grown));
            else
                plot.Plant(tree.Wild == Trees.Cedar ? Trees.Cedar : Trees.Crown, tree.AtDepth(Grown), seenFromAfar: false);
        }
    }

    /// <summary>Between the trees grow bushes, where a train passes.</summary>
    static void PlantEdge(Plot plot, GroundGrid grid, int x, int z, int trees)
    {
        for (int i = 0; i < trees + Undergrowth; i++)
        {
            Seedling tree = new(plot, grid, x, z, i);
            if (!tree.HasRoom)
                continue;
            if (i < trees)
                plot.Plant(tree.Wild, tree.AtEdge(Young), seenFromAfar: i < Seen);
            else if (!plot.Survey.Tracks.IsFree(tree.Place, Passed))
                plot.Plant(Trees.Shrub, tree.AsBush(Young), seenFromAfar: false);
        }
    }

    /// <summary>Some meadows have a tree; rice fields need the sun.</summary>
    static bool IsMeadow(Plot plot, GroundGrid grid, int x, int z) =>
        grid.Patch(x, z).Cover == Cover.Field && Noise.Of(plot.Key.Z * GroundGrid.Squares + z, plot.Key.X * GroundGrid.Squares + x) % 9 == 0 && Fields.Crop(plot, grid, x, z) is null;
}
