using System.Diagnostics;
using Morningline.Game;
using Morningline.Zorvel;
using Stage.Device;

namespace Morning;

/// <summary>Lets players drive the scenarios in turn. Each of them must be able to finish his in the end, be told the truth on the way, and come to no harm while he waits or does as he is told.</summary>
static class PlayerFigures
{
    /// <param name="options">"--seed N" lets player N play; with "--players M" also those after him. "--run NAME" lets all drive one scenario, and "--experts" lets them do so by the book. "--acts" tells all that each of them read and did, and "--trace 70530" what his train does in the two minutes from 7:05:30 on.</param>
    public static void Print(string[] options)
    {
        int first = options.Number("--seed") ?? 1;
        int players = options.Number("--players") ?? (options.Contains("--seed") ? 1 : 18);
        Dictionary<string, int> figures = [];
        if (players == 1)
            Play(first, options, figures);
        else
            Parallel.ForEachAsync(Enumerable.Range(first, players), async (seed, _) => Add(await PlayApart(seed, options), figures)).Wait();
        foreach ((string name, int figure) in figures)
            Console.WriteLine($"{name}: {figure}");
    }

    /// <summary>The game has room for one player, so each has a process of his own.</summary>
    static async Task<string> PlayApart(int seed, string[] options)
    {
        ProcessStartInfo start = new(Environment.ProcessPath!, [Environment.GetCommandLineArgs()[0], "players", "--seed", $"{seed}", "--players", "1", .. options])
        {
            RedirectStandardOutput = true,
        };
        using Process process = Process.Start(start)!;
        string told = await process.StandardOutput.ReadToEndAsync();
        await process.WaitForExitAsync();
        return process.ExitCode == 0 ? told : $"player {seed}: the game has failed\n{told}";
    }

    /// <summary>Passes on what one player has met with, and adds his figures to those of the others.</summary>
    static void Add(string told, Dictionary<string, int> figures)
    {
        lock (figures)
            foreach (string line in told.Split('\n', StringSplitOptions.RemoveEmptyEntries))
                if (line.Split(": ") is [string name, string value] && int.TryParse(value, out int figure))
                    figures[name] = figures.GetValueOrDefault(name) + figure;
                else
                    Console.WriteLine(line);
    }

    static void Play(int seed, string[] options, Dictionary<string, int> figures)
    {
        ListExtension.Lots = new(seed);
        Preferences.Open(null);
        LoadedGame world = LoadedGame.Load();
        Scenario[] scenarios = world.Game.srm.list;
        Scenario scenario = options.Value("--run") is { } run ? scenarios.First(scenario => scenario.staff.name == run) : scenarios[seed % scenarios.Length];
        LoadedGame.Wait(world.Game.LoadScenario(scenario));
        Player player = options.Contains("--experts") ? new Expert(world.Game, new(seed)) : Player.Draw(world.Game, seed);
        new Session($"player {seed}, {scenario.staff.name}", world, player).Play(Trace.From(options), options.Contains("--acts"), figures);
    }
}
