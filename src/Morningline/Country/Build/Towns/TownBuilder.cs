using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the towns of a plot: their streets, and what stands along them.</summary>
sealed class TownBuilder : IBuilder
{
    /// <summary>To the nearest track, in squares of the tracks' map.</summary>
    const int PassedWithinSquares = 1;
    const int RoofsSeenWithinSquares = 8;

    /// <summary>Around a large station, a town that is busy at all is as dense as a centre.</summary>
    const float BusyDensity = 0.62f, CentreDensity = 0.87f;

    const double HamletSpacing = 230, FarmFromTrack = 30;

    /// <summary>Of the blocks without a farm, and of the rest.</summary>
    const float GreenhouseShare = 0.14f, ShedShare = 0.16f;

    public void Build(Plot plot)
    {
        bool isCentre = IsCentre(plot), showsRoofs = ShowsRoofs(plot);
        foreach (Block block in StreetGrid.On(plot.Key))
            BuildBlock(plot, block, isCentre, showsRoofs);
        foreach (TrackPiece piece in plot.Pieces())
            BuildBeside(plot, piece);
    }

    static void BuildBlock(Plot plot, Block block, bool isCentre, bool showsRoofs)
    {
        ZPoint middle = block.Middle;
        Patch patch = plot.Survey.Cover.At(middle.x, middle.z);
        bool isTown = patch.Cover == Cover.Town;
        (int X, int Z) square = TrackMap.SquareOf(middle);
        Seen seen = !showsRoofs ? Seen.Afar : HasTrack(plot.Survey.Tracks, square, square, PassedWithinSquares) ? Seen.Passed : Seen.OverOthers;
        if (!(isTown && seen == Seen.Afar))
            Streets.Pave(plot, block, mainRoads: true, lanes: isTown && seen == Seen.Passed);
        if (isTown && seen != Seen.Passed)
            plot.LaterParts.Add(later => Streets.Pave(later, block, mainRoads: seen == Seen.Afar, lanes: true));
        if (isTown)
            Quarter.Fill(plot, block, isCentre && patch.Density > BusyDensity ? CentreDensity : patch.Density, seen);
        else if (patch.Cover == Cover.Field)
            BuildInFields(plot, block);
    }

    static void BuildBeside(Plot plot, in TrackPiece piece)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            LinesideRow.Build(plot, piece, side);
            SpareLand.Build(plot, piece, side);
            if (StationRoad.Lies(plot.Survey, piece, side))
                StationRoad.Pave(plot, piece, side);
            else
                Wayside.Build(plot, piece, side);
        }
        if (LevelCrossing.On(plot.Survey, piece) is { } crossing)
            CrossingShape.Build(plot, crossing);
    }

    /// <summary>In the fields, farms stand close together, and around them greenhouses and sheds.</summary>
    static void BuildInFields(Plot plot, in Block block)
    {
        ZPoint middle = block.Middle;
        Dice dice = block.Dice;
        if (!Lot.Fits(plot.Survey, middle, FarmFromTrack))
            return;
        if (Noise.Waves(middle.x, middle.z, HamletSpacing) < 0.4f || dice.Chance(0.3f))
        {
            BuildOutsideHamlet(plot, block, ref dice);
            return;
        }
        Lot lot = Lot.Level(plot, middle, block.Direction, 26, 20);
        if (lot.Drop < 2)
            Farm.Build(plot, lot, ref dice);
    }

    static void BuildOutsideHamlet(Plot plot, in Block block, ref Dice dice)
    {
        if (dice.Chance(GreenhouseShare) && Lot.Level(plot, block.Middle, block.Direction, dice.Between(13, 32), dice.Between(16, 24)) is { Drop: < 1 } field)
            Greenhouses.Build(plot, field);
        else if (dice.Chance(ShedShare) && Lot.Level(plot, block.Middle, block.Direction, 7, 5) is { Drop: < 1 } corner)
        {
            Greenhouses.Shed(plot, corner);
            if (dice.Chance(0.4f))
                Greenery.Tree(plot, corner, 4.6f, 1, ref dice);
            if (dice.Chance(0.4f))
                ParkedCar.Park(plot.Near, corner.Part(-4.6f, 0, 2, 5), ref dice);
        }
    }

    /// <summary>Whether one of the large stations is near, where more than two trains can stop.</summary>
    static bool IsCentre(Plot plot)
    {
        HashSet<PlatformEdge> edges = [];
        for (int x = plot.Key.X - 1; x <= plot.Key.X + 1; x++)
            for (int z = plot.Key.Z - 1; z <= plot.Key.Z + 1; z++)
                foreach ((Platform platform, _) in plot.Survey.Stations.PlatformsOn(new(x, z)))
                    edges.UnionWith(platform.Edges);
        return edges.Count > 3;
    }

    /// <summary>Whether a track is so near that passengers see the plot's roofs.</summary>
    static bool ShowsRoofs(Plot plot)
    {
        const int squares = PlotKey.Size / TrackMap.Square;
        (int x, int z) = (plot.Key.X * squares, plot.Key.Z * squares);
        return HasTrack(plot.Survey.Tracks, (x, z), (x + squares - 1, z + squares - 1), RoofsSeenWithinSquares);
    }

    /// <summary>Whether a track lies on the squares of the map between two, or within some more around them.</summary>
    static bool HasTrack(TrackMap tracks, (int X, int Z) from, (int X, int Z) to, int around)
    {
        for (int x = from.X - around; x <= to.X + around; x++)
            for (int z = from.Z - around; z <= to.Z + around; z++)
                if (tracks.In(x, z).Count > 0)
                    return true;
        return false;
    }
}
