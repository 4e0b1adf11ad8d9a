using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;

namespace Morning;

/// <summary>One player's drive, and what he met with.</summary>
sealed class Session(string name, LoadedGame world, Player player)
{
    /// <summary>The screen is drawn ten times a second.</summary>
    const int StepsAFrame = 6;

    /// <summary>A train that hasn't moved for so long won't, if its player does as he is told.</summary>
    const float StuckSeconds = 2400;

    readonly GeneralManager game = world.Game;
    readonly ScenarioInfo drive = world.Game.si!;
    readonly Referee referee = new(world);
    readonly Advice advice = new(new(world.Game));
    int braked;

    /// <summary>Lets him play, tells of all that went wrong, and counts it.</summary>
    /// <param name="tellsAll">Whether to tell also all that he did.</param>
    public void Play(Trace trace, bool tellsAll, Dictionary<string, int> figures)
    {
        string? obstacle = Drive(trace);
        bool isTrue = referee.Untruths.Count == 0;
        if (obstacle is not null || !isTrue || tellsAll)
            Report(string.Join("; ", [obstacle ?? "finished", .. referee.Untruths]), tellsAll ? player.Acts : player.Lately);
        figures["players"] = 1;
        figures["finished"] = obstacle is null ? 1 : 0;
        figures["stuck"] = obstacle is null ? 0 : 1;
        figures["untrue"] = isTrue ? 0 : 1;
        figures["lost"] = drive.IsVoid && player is not ClumsyPlayer ? 1 : 0;
        figures["lines"] = advice.Lines;
        figures["unread"] = advice.Unread;
        figures["asked"] = advice.Asked;
        figures["asked-s"] = (int)advice.AskedSeconds;
        figures["braked"] = braked;
    }

    /// <returns>What keeps the player from finishing; null when he has.</returns>
    string? Drive(Trace trace)
    {
        for (int steps = StepsAFrame; ;)
        {
            player.Pass(steps * Clock.StepSeconds);
            // While time flies, each step is a frame.
            steps = FFManager.view ? StepsAFrame : 1;
            for (int i = 0; i < steps && game.si == drive; i++)
                game.FixedStep();
            if (game.si != drive)
                return drive.IsVoid ? Backed(game.ownTrain!) : null;
            game.FrameUpdate();
            if (!game.paused)
                CheckFrame();
            trace.Write(game.ownTrain);
            if (TimeManager.Now - Math.Max(referee.Moved, player.ObeysSince) > StuckSeconds)
                return Stuck(referee.Moved);
        }
    }

    void CheckFrame()
    {
        referee.Check();
        if (player is not (Reader or Expert) || advice.Follow() is not { } cause)
            return;
        braked++;
        Train train = game.ownTrain!;
        Report($"{train.StaffName} is braked on {train.routeTrailerWSect[0].circuit} at {TimeManager.NowStr.Trim()}, at {train.physics.velocity:0.0} km/h where {train.ato.limInfo.pattern:0.0} are shown, for {cause}", player.Lately);
    }

    void Report(string what, IEnumerable<string> acts) => Console.WriteLine($"{name}: {what} | {string.Join(", ", acts)}");

    static string Backed(Train train)
    {
        RouteTrailerWSect rear = train.routeTrailerWSect[1];
        return $"{train.StaffName} has backed into {rear.circuit} at {TimeManager.NowStr.Trim()}, where the track climbs by {-train.physics.Grad / TrainPhysics.GradientToAccel * 1000:0.0} per mille, {train.ato.stopOP.calcDist:0.0} m before its mark";
    }

    string Stuck(float since) => game.ownTrain is { } train
        ? $"{train.StaffName} {Obstacle.Of(train.staffInfo.staff, world)} since {TimeManager.TimeStr(since).Trim()}, {train.ato.stopOP.calcDist:0.0} m before its mark"
        : "has no train";
}
