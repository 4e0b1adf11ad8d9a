using Morningline.Game;
using Stage.Device;
using static Morningline.Game.ScoreItem;

namespace Tests.Game;

public class ScoreTests : StageTest
{
    [Theory]
    [InlineData(0.004, -1.49f, 100, 30, Excellent)]
    [InlineData(-0.05, -1.5f, 95, 0, GreatOver)]
    [InlineData(0.34, 0, 66, 30, GoodUnder)]
    [InlineData(-0.35, 0, 65, 30, OtherOver)]
    [InlineData(1.2, -2, 0, 0, OtherUnder)]
    public void A_stop_earns_points_for_its_place_and_its_gentleness(double metresShort, float lastAccel, int stop, int accel, ScoreItem rank)
    {
        Score score = new();
        score.Stopped(metresShort, lastAccel);
        Assert.Equal((stop, accel, 1), (score[Stop], score[Accel], score[rank]));
        Assert.Equal(stop + accel, score.total);
    }

    [Fact]
    public void Averages_are_those_of_the_stops_that_were_far_off()
    {
        Score score = new() { underDiff = 1.2f, overDiff = -0.4f, totalLA = 3 };
        score.Stopped(0, 0);
        Assert.Equal((0, 0), (score.aveStop, score.aveAccel));
        score.Stopped(1.2, 0);
        score.Stopped(-0.4, 0);
        Assert.Equal((2, 0.8f, 1.5f), (score.stopNum, score.aveStop, score.aveAccel));
    }

    [Fact]
    public void A_new_best_score_is_on_disk_at_once()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        Preferences.Open(folder);
        Score score = new();
        score.Stopped(-0.05, 0);
        new ScoreStorage("3692-6").Update(score);

        Preferences.Open(folder);
        ScoreStorage stored = new("3692-6");
        Assert.Equal((125, 1), (stored.total, stored[GreatOver]));
        Assert.Equal(0, new ScoreStorage("3991-6").total);
    }
}
