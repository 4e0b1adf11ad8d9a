using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using static Morningline.Railway.LineDir;

namespace Tests.Trains;

public class LayoutTests : TrainsTest
{
    /// <summary>So far the ends of a car stand out of the curve, in metres.</summary>
    const double OutOfCurve = 0.08;

    [Theory]
    [InlineData(FW)]
    [InlineData(RV)]
    public void Every_car_stands_on_the_rails_and_joins_the_next_one_also_after_a_turn_round(LineDir dir)
    {
        // The cars of these sets have overhangs of their own, so that a wrong order shows.
        FormationManager fm = TrainOf(dir, Set("KT50000-6"), Set("KT21020-6D")).fm;
        AssertOnRails(fm, Front, dir);
        Dictionary<TrainCar, ZLocInfo> before = Places(fm);

        fm.Reverse();
        double rear = Front - (int)dir * fm.length;
        RouteTrailer4Copy newFront = new();
        newFront.CopyFrom(new(new(Track, rear), dir.Reversed()));
        fm.Copy(newFront);
        AssertOnRails(fm, rear, dir.Reversed());
        AssertSame(before, Places(fm));
    }

    [Theory]
    [InlineData(FW, FW)]
    [InlineData(FW, RV)]
    [InlineData(RV, RV)]
    [InlineData(RV, FW)]
    public void Splitting_and_joining_keep_every_car_where_it_stands(LineDir dir, LineDir dirAfterwards)
    {
        Staff[] runs = Timetable(
            new(0, "Whole", "local", dir, [], [], Nowhere, new(SNType.UnCoupling, [new([0], 1), new([1, 2], 1)])),
            new(1, "Afterwards", "local", dirAfterwards, [], [], Nowhere));
        StaffNext split = runs[0].next!;
        Train whole = Shown(new(new(null), runs[0], new(Track, Front), dir, [Set("KT50000-6"), Set("KT22600-2D"), Set("KT21020-6D")]));
        Dictionary<TrainCar, ZLocInfo> before = Places(whole.fm);

        Train[] parts = [.. split.elemList.Select(part => Shown(Succession.Next(whole, split, part)))];
        Assert.Equal([1, 2], parts.Select(part => part.fm.InfoList.Length));
        AssertSame(before, Places(parts[0].fm, parts[1].fm));

        (Train waiting, Train coming) = dir == dirAfterwards ? (parts[0], parts[1]) : (parts[1], parts[0]);
        AssertSame(before, Places(Shown(Succession.Coupled(waiting, coming, runs[0])).fm));
    }

    void AssertOnRails(FormationManager fm, double front, LineDir dir)
    {
        double end = front;
        ZPoint coupler = OnTrack(front);
        foreach (FormationInfo set in fm.InfoList)
        {
            bool headLeads = set.dirBased == FW;
            (int first, int last) = headLeads ? (0, 1) : (1, 0);
            foreach (TrainCar car in headLeads ? set.formation.list : set.formation.list.Reverse())
            {
                AssertNear(OnTrack(end - (int)dir * car.model.truckModels[first].distFromEdge), car.truckList[first].LI.pos, 1e-4);
                AssertNear(coupler, CouplerOf(car, first), end == front ? OutOfCurve : 0.02);
                end -= (int)dir * (double)car.model.length;
                AssertNear(OnTrack(end + (int)dir * car.model.truckModels[last].distFromEdge), car.truckList[last].LI.pos, 1e-4);
                coupler = CouplerOf(car, last);
                AssertNear(OnTrack(end), coupler, OutOfCurve);
            }
        }
        Assert.Equal(fm.length, Math.Abs(end - front), 1e-3);
    }

    /// <summary>The end of the car's frame that is next to a bogie.</summary>
    static ZPoint CouplerOf(TrainCar car, int truck)
    {
        float reach = car.model.truckInterval / 2 + car.model.truckModels[truck].distFromEdge;
        ZPoint coupler = new(0, -CarModel.defLocal.y, truck == 0 ? reach : -reach);
        ZVCoordinateUtil.pointTransform(ref coupler, car.li);
        return coupler;
    }

    ZPoint OnTrack(double pos) => new LineTrailer(new(Track, pos)).LI.pos;

    static Dictionary<TrainCar, ZLocInfo> Places(params FormationManager[] trains) =>
        trains.SelectMany(fm => fm.InfoList).SelectMany(set => set.formation.list).ToDictionary(car => car, car => car.li);

    static void AssertSame(Dictionary<TrainCar, ZLocInfo> expected, Dictionary<TrainCar, ZLocInfo> actual)
    {
        Assert.Equal(expected.Count, actual.Count);
        foreach ((TrainCar car, ZLocInfo li) in expected)
        {
            AssertNear(li.pos, actual[car].pos, 1e-4);
            AssertNear(li.ang, actual[car].ang, 1e-5);
        }
    }

    static void AssertNear(ZPoint expected, ZPoint actual, double tolerance)
    {
        ZPoint off = expected - actual;
        double distance = Math.Sqrt(off.x * off.x + off.y * off.y + off.z * off.z);
        Assert.True(distance <= tolerance, $"{actual} is {distance} from {expected}");
    }
}
