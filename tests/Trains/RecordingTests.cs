using Morningline.Game;
using Morningline.Zorvel;
using Rig;
using Stage.Scene;
using Stage.Sound;

namespace Tests.Trains;

public sealed class RecordingTests(LoadedWorld loaded) : LoadedTest(loaded), IDisposable
{
    const float LowSpeedKmh = 3;

    readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    [Fact]
    public void A_whole_scenario_is_heard_as_long_as_the_train_runs_and_never_too_loud_until_the_result_stands()
    {
        GeneralManager game = World.Game;
        World.Play("3692-6");
        Recording recording = new(file);
        while (game.si is not null)
        {
            // Each departure sets time back to its usual pace.
            FFManager.mode = FFManager.Mode.Fourth;
            game.FixedStep();
            game.FrameUpdate();
            recording.Frame(World.Trains.trainList.Any(train => train.isPremire && train.physics.velocity > LowSpeedKmh));
        }
        recording.Stop();
        Assert.InRange(recording.Peak, 0.2, 0.95);
        Assert.InRange(recording.LongestSilence, 0, 0.1);

        // For two seconds the result is counted out.
        Recording afterwards = new(file);
        for (int i = 0; i < 150; i++)
            afterwards.Frame(awaited: i > 120);
        Assert.InRange(afterwards.Stop().LongestSilence, 0.4, 1);
    }

    [Fact]
    public void Every_sample_has_a_clip_that_stays_within_bounds_and_loops_without_a_click()
    {
        AudioSource[] sources = [.. Scenes.Roots.SelectMany(root => root.GetDownwards<AudioSource>(inactiveToo: true))];
        Assert.All(sources, source => Assert.NotNull(source.Clip));
        foreach (AudioSource source in sources.DistinctBy(source => source.Clip))
        {
            float[] samples = source.Clip!.Samples;
            Assert.InRange(samples.Max(MathF.Abs), 0.03f, 1);
            if (!source.Loop)
                continue;
            float Bend(int i) => MathF.Abs(samples[i] - 2 * samples[(i + 1) % samples.Length] + samples[(i + 2) % samples.Length]);
            float within = Enumerable.Range(0, samples.Length - 2).Max(Bend);
            Assert.True(Math.Max(Bend(samples.Length - 2), Bend(samples.Length - 1)) < 1.2f * within, $"{source.Clip.Name} clicks where it begins again.");
        }
    }
}
