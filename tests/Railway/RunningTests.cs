using Morningline.Railway;
using Morningline.Trains;

namespace Tests.Railway;

public class RunningTests : RailwayTest
{
    const double Stride = 7;

    [Theory]
    [InlineData("奈良下")]
    [InlineData("大阪上")]
    [InlineData("京都下")]
    public void A_train_hears_of_every_section_once_on_its_way_and_in_turn_on_the_way_back(string name)
    {
        Train there = TrainAt(TrackNamed(name), 100, LineDir.FW);
        RunToTheEnd(there);
        Listener heard = (Listener)there.ato;
        Assert.Equal(heard.Circuits.Distinct(), heard.Circuits);
        Assert.Equal(there.routeTrailerWSect[1].circuit!.trainList, [there]);
        Assert.True(heard.Circuits.TakeWhile(circuit => circuit != there.routeTrailerWSect[1].circuit).All(circuit => circuit.trainList.Count == 0));

        LinePos<Route> rear = there.routeTrailer4Tail.routePos;
        Train back = TrainAt((Track)rear.line.line, rear.line.begin + rear.pos, there.routeTrailer4Head.vDir.Reversed());
        RunToTheEnd(back);
        Listener heardAgain = (Listener)back.ato;
        Assert.Equal(Backwards(heard.Circuits, heardAgain.Circuits[0]), heardAgain.Circuits);
        // The rear of a train that has just been placed stands on limits of its own.
        Assert.Equal(Backwards(heard.Limits.Skip(1), heardAgain.Limits[0]), heardAgain.Limits.Where((_, i) => i != 1));
    }

    [Fact]
    public void A_position_that_runs_back_ends_where_it_began()
    {
        RouteTrailer4Head position = new(new(TrackNamed("奈良下"), 100), LineDir.FW);
        string start = position.ToString();
        double way = 0;
        for (; Rest(position) is null or > Stride; way += Stride)
            position.RunSuper(Stride);
        Assert.NotEqual("奈良下", position.routePos.line.line.name);
        position.RunSuper(-way);
        Assert.Equal(start, $"{{{position.routePos.line}, {position.routePos.pos:0.######}}}, {position.vDir}");
    }

    static IEnumerable<T> Backwards<T>(IEnumerable<T> heard, T first) where T : class => heard.Reverse().SkipWhile(section => section != first);

    static void RunToTheEnd(Train train)
    {
        while (Rest(train.routeTrailer4Head) is null or > Stride)
            train.Run(Stride);
    }

    /// <summary>The metres to the open end of the route; null when the way goes on behind it.</summary>
    static double? Rest(RouteTrailer end)
    {
        (Route route, double pos) = end.routePos;
        if (route.ActNext2(end.vDir) is not null)
            return null;
        return end.vDir == LineDir.FW ? route.length - pos : pos;
    }
}
