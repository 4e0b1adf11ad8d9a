using Stage.World;

namespace Morningline.Country;

/// <summary>Plants the trees of a plot, away from its tracks.</summary>
static class Woods
{
    const double FromRoad = 2;
    const float LeastSizeInDepth = 0.95f, LeastSize = 0.6f;

    /// <summary>On a large square.</summary>
    const int MeadowTrees = 1, ParkTrees = 2, EdgeTrees = 12, EdgeTreesSeenFromAfar = 3, EdgeBushes = 5;

    /// <summary>In the depth of a wood one sees only the highest trees, and who flies low over it also those between them.</summary>
    const int DepthTrees = 2, ThicketTrees = 10;

    const double BushesSeenWithin = 30;

    /// <summary>Plants what grows on a large square.</summary>
    public static void Plant(Plot plot, GroundGrid grid, int x, int z)
    {
        (Cover cover, float density) = grid.Patch(x, z);
        if (cover != Cover.Wood)
            PlantSingles(plot, grid, x, z, cover == Cover.Park ? ParkTrees : HasMeadowTree(grid, x, z) ? MeadowTrees : 0);
        else if (grid.IsDeepWood(x, z))
            PlantDepth(plot, grid, x, z);
        else
            PlantEdge(plot, grid, x, z, (int)(EdgeTrees * density));
    }

    static void PlantSingles(Plot plot, GroundGrid grid, int x, int z, int trees)
    {
        for (int i = 0; i < trees; i++)
        {
            Seedling tree = new(plot, grid, x, z, i);
            if (tree.HasRoom && !StreetGrid.HasMainRoad(tree.Place, FromRoad))
                plot.Plant(tree.Leafy, tree.AsTree(LeastSize), seenFromAfar: true);
        }
    }

    static void PlantDepth(Plot plot, GroundGrid grid, int x, int z)
    {
        for (int i = 0; i < DepthTrees + ThicketTrees; i++)
        {
            Seedling tree = new(plot, grid, x, z, i);
            if (i >= DepthTrees)
                plot.Thicket.Add(tree.Wild, tree.AtDepth(LeastSizeInDepth));
            else
                plot.Plant(tree.Wild == Trees.Cedar ? Trees.Cedar : Trees.Crown, tree.AtDepth(LeastSizeInDepth), seenFromAfar: false);
        }
    }

    /// <summary>Between the trees grow bushes, where a train passes.</summary>
    static void PlantEdge(Plot plot, GroundGrid grid, int x, int z, int trees)
    {
        for (int i = 0; i < trees + EdgeBushes; i++)
        {
            Seedling tree = new(plot, grid, x, z, i);
            if (!tree.HasRoom)
                continue;
            if (i < trees)
                plot.Plant(tree.Wild, tree.AtEdge(LeastSize), seenFromAfar: i < EdgeTreesSeenFromAfar);
            else if (!plot.Survey.Tracks.IsFree(tree.Place, BushesSeenWithin))
                plot.Plant(Trees.Shrub, tree.AsBush(LeastSize), seenFromAfar: false);
        }
    }

    /// <summary>Some meadows have a tree; rice fields need the sun.</summary>
    static bool HasMeadowTree(GroundGrid grid, int x, int z) =>
        grid.Patch(x, z).Cover == Cover.Field && grid.Number(x, z) is var (east, north) && Noise.Hash(north, east) % 9 == 0 && Fields.CropOn(grid, x, z) is null;
}
