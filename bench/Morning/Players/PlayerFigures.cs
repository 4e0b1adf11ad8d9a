using Morningline.Game;
using Morningline.Zorvel;
using Stage.Device;

namespace Morning;

/// <summary>Lets clumsy players drive the scenarios in turn. Each of them must be able to finish his in the end, and be told the truth on the way.</summary>
static class PlayerFigures
{
    /// <summary>The fixed steps of a frame: the screen is drawn ten times a second.</summary>
    const int Steps = 6;

    /// <summary>A train that hasn't moved for so many seconds won't, if its player does as he is told.</summary>
    const float Patience = 2400;

    /// <param name="options">"--seed N" is the first player's seed, the others have the next ones; "--players M" lets so many play, "--run NAME" all in one scenario; "--acts" tells all that each of them did, and "--trace 70530" what his train does in the two minutes from 7:05:30 on.</param>
    public static void Print(string[] options)
    {
        int first = options.Number("--seed") ?? 1;
        int players = options.Number("--players") ?? 18;
        (int finished, int untrue) = (0, 0);
        for (int seed = first; seed < first + players; seed++)
        {
            // Each begins with a new game, so that he does the same again when he plays alone.
            ListExtension.Lots = new(seed);
            Preferences.Open(null);
            LoadedGame world = LoadedGame.Load();
            Scenario[] scenarios = world.Game.srm.list;
            Scenario scenario = options.Value("--run") is { } run ? scenarios.First(scenario => scenario.staff.name == run) : scenarios[seed % scenarios.Length];
            LoadedGame.Wait(world.Game.LoadScenario(scenario));
            ClumsyPlayer player = new(world.Game, seed);
            Referee referee = new(world);
            string? obstacle = Play(world, player, referee, Trace.From(options));
            finished += obstacle is null ? 1 : 0;
            untrue += referee.Untruths.Count > 0 ? 1 : 0;
            bool acts = options.Contains("--acts");
            if (obstacle is not null || referee.Untruths.Count > 0 || acts)
                Console.WriteLine($"player {seed}, {scenario.staff.name}: {obstacle ?? "finished"}; {string.Join("; ", referee.Untruths)} | {string.Join(", ", player.Acts.TakeLast(acts ? int.MaxValue : 4))}");
        }
        Console.WriteLine($"players: {players}");
        Console.WriteLine($"finished: {finished}");
        Console.WriteLine($"stuck: {players - finished}");
        Console.WriteLine($"untrue: {untrue}");
    }

    /// <returns>What keeps the player from finishing; null when he has.</returns>
    static string? Play(LoadedGame world, ClumsyPlayer player, Referee referee, Trace trace)
    {
        GeneralManager game = world.Game;
        ScenarioInfo drive = game.si!;
        for (int steps = Steps; ;)
        {
            player.Pass(steps * Clock.Step);
            // While time flies, each step is a frame.
            steps = FFManager.view ? Steps : 1;
            for (int i = 0; i < steps && game.si == drive; i++)
                game.FixedStep();
            if (game.si != drive)
                return drive.IsVoid ? "has backed into a circuit" : null;
            game.FrameUpdate();
            if (!game.paused)
                referee.Look();
            trace.Look(game.ownTrain);
            if (player.Obeys && TimeManager.Now - referee.Moved > Patience)
                return Stuck(world, referee.Moved);
        }
    }

    static string Stuck(LoadedGame world, float since)
    {
        if (world.Game.ownTrain is not { } train)
            return "has no train";
        string line = ((CockpitTB)train.fm.Cockpit).HelpText.text.Value;
        return $"{train.StaffName} {Obstacle.Of(train.staffInfo.staff, world)} since {TimeManager.TimeStr(since).Trim()}, {train.ato.stopOP.calcDist:0.0} m before its mark; \"{line}\"";
    }
}
