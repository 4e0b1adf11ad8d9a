using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>Builds the towns of a plot: their streets, and what stands along them.</summary>
sealed class TownBuilder : IBuilder
{
    /// <summary>Who is farther from every track sees no single houses, but rows, in squares of the map.</summary>
    const int Neighbours = 2;

    public void Build(Plot plot)
    {
        bool remote = IsRemote(plot);
        foreach (Block block in StreetGrid.In(plot))
        {
            ZPoint middle = block.Middle;
            if (plot.Survey.Cover.At(middle.x, middle.z).Cover != Cover.Town)
                continue;
            Streets.Pave(plot, block);
            Dice dice = block.Dice;
            Row(plot, block, back: false, remote, ref dice);
            Row(plot, block, back: true, remote, ref dice);
        }
        foreach (TrackPiece piece in plot.Pieces())
        {
            LinesideRow.Build(plot, piece, -1);
            LinesideRow.Build(plot, piece, 1);
        }
    }

    /// <summary>Houses side by side along one of the block's long streets.</summary>
    static void Row(Plot plot, in Block block, bool back, bool remote, ref Dice dice)
    {
        double half = (block.Far - block.Near) / 2;
        double across = back ? block.Far - half / 2 : block.Near + half / 2;
        (float least, float most) = remote ? (17, 27) : (8, 13);
        for (double left = block.Left, width; left + 7 < block.Right; left += width)
        {
            width = Math.Min(dice.Between(least, most), block.Right - left);
            double along = left + width / 2;
            ZPoint middle = StreetGrid.Place(along, across);
            Vector3 right = StreetGrid.Direction(along);
            if (remote || Streets.IsFree(plot.Survey, middle, LinesideRow.Reach + width / 2))
                House.Build(plot, Lot.Level(plot, middle, back ? -right : right, (float)width, (float)half), remote, ref dice);
        }
    }

    static bool IsRemote(Plot plot)
    {
        const int squares = Plot.Size / TrackMap.Square;
        for (int x = plot.X * squares - Neighbours; x < (plot.X + 1) * squares + Neighbours; x++)
            for (int z = plot.Z * squares - Neighbours; z < (plot.Z + 1) * squares + Neighbours; z++)
                if (plot.Survey.Tracks.In(x, z).Count > 0)
                    return false;
        return true;
    }
}
