using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage;

namespace Morning;

/// <summary>What a train of each series sounds like from one station to the next, in its cab.</summary>
static class SoundFigures
{
    /// <param name="options">The folder for the recordings.</param>
    public static void Print(string[] options)
    {
        string folder = options is [string named] ? named : ".";
        // On a clock of its own, the journey takes no longer than its computing.
        Loop.Reset();
        LoadedGame world = LoadedGame.Load();
        FFManager.mode = FFManager.Mode.Single;
        foreach (IGrouping<string, Formation> series in world.Stock.formList.Where(set => set.list.Length >= 4).GroupBy(set => set.model.train.name))
        {
            Formation set = series.First();
            Ride ride = new(world, Stretch.Along(world, world.Track("奈良下"), LineDir.FW, set.list.Length).First(), set);
            Recording recording = new(Path.Combine(folder, series.Key + ".wav"));
            ride.ToTheEnd(() =>
            {
                world.Trains.FrameUpdate();
                recording.Frame(ride.Train.physics.velocity > 1);
            });
            recording.Stop();
            Console.WriteLine($"{series.Key}: {ride.Seconds:0} s, {recording.Loudness:0.0} dB, peak {recording.Peak:0.00}, longest silence {recording.LongestSilence:0.00} s");
        }
    }
}
