using Morningline.Country;
using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;

namespace Tests.Country;

public sealed class WorldAreaTests : StageTest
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
}
