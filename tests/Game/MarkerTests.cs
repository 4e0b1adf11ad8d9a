using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.World;
using Tests.Trains;

namespace Tests.Game;

public sealed class MarkerTests : TrainsTest
{
    [Theory]
    [InlineData("KT8600-4C1", LineDir.FW, 1280, 720)]
    [InlineData("KT50000-6", LineDir.RV, 1280, 720)]
    [InlineData("KT22600-2D", LineDir.FW, 2560, 1080)]
    public void The_stop_marker_is_in_the_corner_of_the_view_when_the_train_stands_right(string model, LineDir dir, int width, int height)
    {
        Train train = TrainOf(dir, Set(model));
        train.SetPremire(true);
        General.StopMarker.SetPos(train);
        (Display.Width, Display.Height) = (width, height);
        train.FrameUpdate();
        ZLocInfo mark = new LineTrailer(new(Track, Front)).LI;
        if (dir == LineDir.RV)
            mark.Reverse();

        General.StopMarker.SetTrans(mark);

        // The car stands across a curve, so a few centimetres are missing.
        Vector3 seen = Camera.Main!.WorldToViewport(General.StopMarker.Container.Position);
        Assert.True(Vector3.Distance(seen, Vector3.UnitZ) < 0.08f, $"It is seen at {seen}.");
    }

    [Fact]
    public void Only_the_car_that_the_player_looks_out_of_is_hidden()
    {
        Train train = TrainOf(LineDir.FW, Set("KT22600-2D"));
        train.SetPremire(true);
        Assert.Equal([train.fm.headCar], Hidden());
        train.fm.Reverse();
        train.SetPremire(false);
        Assert.Empty(Hidden());

        IEnumerable<TrainCar> Hidden() => train.fm.headForm.list.Where(car => !car.truckList[0].transform.Object.Parent!.Active);
    }

    [Fact]
    public void Signals_are_shown_where_they_stand_and_only_from_near()
    {
        AbsSignal signal = Loaded.circuitList.SelectMany(circuit => circuit.Signals).First(signal => signal.type == SigType.T_5);
        SigLight lowest = signal.liList[^1];
        SignalView view = new([signal], static _ => 1);
        GeneralManager.LI.pos = lowest.li.pos - new ZPoint(300, -2, 400);
        view.FrameUpdate();
        Assert.True(lowest.trans.Object.Parent!.ActiveInScene);
        Assert.True(Vector3.Distance(lowest.trans.Position, new(300, -2, 400)) < 0.001f);

        GeneralManager.LI.pos.x -= 1500;
        view.FrameUpdate();
        Assert.False(lowest.trans.Object.Parent.ActiveInScene);
    }

    [Fact]
    public void What_keeps_its_place_in_the_world_does_not_tremble_far_out()
    {
        SceneObject stations = new("Signs");
        Transform sign = new SceneObject("Sign", stations).Transform;
        sign.LocalPosition = new(35_000, 80, 12_000);
        WorldShift shift = new(stations);
        for (int i = 0; i < 20; i++)
        {
            GeneralManager.LI.pos = new(34_980 + i * 0.0007, 78, 12_000);
            shift.FrameUpdate();
            Assert.Equal(20 - i * 0.0007, sign.Position.X, 0.0001);
        }
    }
}
