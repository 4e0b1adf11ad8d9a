using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;
using Tests.Railway;

namespace Tests.Game;

public sealed class WorldAreaTests : RailwayTest
{
    readonly SceneObject root = new("Tiles");

    [Fact]
    public void Only_the_tiles_around_the_floating_origin_are_shown()
    {
        for (int x = 0; x < 40; x++)
            for (int z = 0; z < 40; z++)
                if ((x, z) != (13, 9))
                    new SceneObject($"{x} {z}", root) { Active = false }.Transform.LocalPosition = new(1000 * x, 0, 1000 * z);
        WorldArea area = new(root.Transform);

        (ZPoint Origin, string Shown)[] cases =
        [
            (new(12400, 30, 7600), "11 7, 11 8, 11 9, 12 7, 12 8, 12 9, 13 7, 13 8"),
            (new(499, 0, 499), "0 0, 0 1, 1 0, 1 1"),
            (new(39600, 0, 39400), "39 38, 39 39"),
            (new(39400, 0, -5000), ""),
        ];
        foreach ((ZPoint origin, string shown) in cases)
        {
            GeneralManager.LI.pos = origin;
            area.FrameUpdate();
            Assert.Equal(shown, string.Join(", ", root.Children.Where(tile => tile.Active)));
        }

        GeneralManager.LI.pos = new(12400.0625, 30, 7600);
        area.FrameUpdate();
        Assert.Equal(new(-400.0625f, -30, 400), root.Find("12 8")!.Transform.Position);
        area.Reset();
        Assert.DoesNotContain(root.Children, tile => tile.Active);
        area.FrameUpdate();
        Assert.Equal(8, root.Children.Count(tile => tile.Active));
    }

    [Fact]
    public void What_can_not_be_built_is_missing_and_nobody_waits_for_it()
    {
        Workers crew = new();
        string? built = "nothing yet";
        crew.Build<string>(() => throw new InvalidOperationException("No ground here."), result => built = result);
        Assert.False(crew.Done);
        while (!crew.Done)
        {
            crew.Wait();
            crew.PutUp();
        }
        Assert.Null(built);
    }

    [Fact]
    public void Neither_ground_nor_water_covers_a_track()
    {
        const double step = 5;
        Survey survey = new(Loaded.mainLineList, [.. Loaded.trackList], Loaded.lsm.list);
        foreach (TrackPiece piece in survey.Ways.SelectMany(pieces => pieces).Where(piece => piece.Structure != Structure.Tunnel))
        {
            ZPoint at = piece.Middle;
            (double x, double z) = (Math.Floor(at.x / step) * step, Math.Floor(at.z / step) * step);
            double highest = new[] { survey.Ground.At(x, z), survey.Ground.At(x + step, z), survey.Ground.At(x, z + step), survey.Ground.At(x + step, z + step) }.Max();
            Assert.True(highest < at.y - 0.9, $"{piece.Track} lies under the ground at {piece.Begin:f0} m");
            Assert.False(survey.Ground.Water(at.x, at.z) > at.y - 0.9, $"{piece.Track} lies under water at {piece.Begin:f0} m");
        }
    }

    [Fact]
    public void Towns_leave_the_tracks_free()
    {
        const double halfTrain = 1.6, height = 4.2;
        Survey survey = new(Loaded.mainLineList, [.. Loaded.trackList], Loaded.lsm.list);
        TownBuilder towns = new();
        ConcurrentBag<string> blocked = [];
        HashSet<PlotKey> plots = [.. survey.Ways.SelectMany(pieces => pieces).Select(piece => PlotKey.Of(piece.Middle))];
        Parallel.ForEach(plots, number =>
        {
            Plot plot = new(survey, number, default);
            towns.Build(plot);
            foreach (MeshVertex corner in plot.Far.Mesh().Vertices.Concat(plot.Near.Mesh().Vertices))
                foreach (ref readonly TrackPiece piece in survey.Tracks.Around(new(corner.Position)))
                    if (piece.Distance2(new(corner.Position), out double rails) < halfTrain * halfTrain && corner.Position.Y > rails + 0.2 && corner.Position.Y < rails + height)
                        blocked.Add($"{piece.Track} at {piece.Begin:f0} m");
        });
        Assert.Empty(blocked.Distinct().Order());
    }
}
