using Morningline.Railway;
using Morningline.Trains;
using Stage.Scene;
using Stage.World;
using static Morningline.Railway.LineDir;

namespace Tests.Trains;

public class FittingsTests : TrainsTest
{
    [Theory]
    [InlineData(FW, FW)]
    [InlineData(FW, RV)]
    [InlineData(RV, FW)]
    public void Only_the_ends_of_a_train_shine_white_ahead_and_red_behind(LineDir dir, LineDir dirAfterwards)
    {
        Staff[] runs = Timetable(
            new(0, "Whole", "local", dir, [], [], Nowhere, new(SNType.UnCoupling, [new([0], 1), new([1], 1)])),
            new(1, "Afterwards", "local", dirAfterwards, [], [], Nowhere));
        StaffNext split = runs[0].next!;
        Train whole = Shown(new(new(null), runs[0], new(Track, Front), dir, [Set("KT22600-2D"), Set("KT8600-4C2")]));
        AssertLit(whole);
        Train[] parts = [.. split.elemList.Select(part => Shown(Train.Next(whole, split, part)))];
        Assert.All(parts, AssertLit);
        (Train waiting, Train coming) = dir == dirAfterwards ? (parts[0], parts[1]) : (parts[1], parts[0]);
        AssertLit(Shown(Train.Coupled(waiting, coming, runs[0])));
    }

    [Theory]
    [InlineData(FW, Door.L)]
    [InlineData(FW, Door.R)]
    [InlineData(RV, Door.L)]
    [InlineData(RV, Door.B)]
    public void Doors_slide_open_where_the_platform_is(LineDir dir, Door side)
    {
        Station[] stations = Loaded.lsm.list;
        int station = Array.FindIndex(stations, station => station.stopList.Any(mark => mark.door == side));
        int mark = Array.FindIndex(stations[station].stopList, mark => mark.door == side);
        Staff run = Timetable(new LStaff(0, "1", "local", dir, [], [], [new(StopState.ARR, station, [mark], -1, -1)]))[0];
        // Some bodies of this set are turned end for end.
        Train train = Shown(new(new(null), run, new(Track, Front), dir, [Set("KT21020-6D")]));
        train.FrameUpdate();
        train.fm.Door(open: true, start: true);
        Frames(200);

        Vector3 right = Vector3.Cross(Vector3.UnitY, Ahead(train));
        foreach (CarDoors doors in train.transform.Object.GetDownwards<CarDoors>())
        {
            float[] sides = [.. doors.Object.Children.Where(part => part.Name == "Doors" && part.Transform.LocalPosition.Z != 0).Select(leaves => Vector3.Dot(right, AwayFromMiddle(leaves)))];
            Assert.Equal(side is Door.L or Door.B, sides.Any(place => place < 0));
            Assert.Equal(side is Door.R or Door.B, sides.Any(place => place > 0));
        }
    }

    static Vector3 AwayFromMiddle(SceneObject leaves) =>
        Vector3.Transform(new(leaves.Get<Solid>()!.Mesh!.Vertices[0].Position.X, 0, 0), leaves.Transform.Rotation);

    /// <summary>From the rear of a train to its front.</summary>
    static Vector3 Ahead(Train train) =>
        Vector3.Normalize((train.routeTrailer4Head.Pos - train.routeTrailer4Tail.Pos).ToVect(false));

    static void AssertLit(Train train)
    {
        train.FrameUpdate();
        Vector3 ahead = Ahead(train);
        CarLamps[] cabs = [.. train.transform.Object.GetDownwards<CarLamps>()];
        CarLamps white = Assert.Single(cabs, cab => cab.Head.Active);
        CarLamps red = Assert.Single(cabs, cab => cab.Tail.Active);
        Assert.True(Vector3.Dot(white.Transform.Forward, ahead) > 0.9);
        Assert.True(Vector3.Dot(red.Transform.Forward, ahead) < -0.9);
        Assert.Equal(train.fm.headCar.transform, white.Transform.Object.Parent!.Transform);
    }
}
