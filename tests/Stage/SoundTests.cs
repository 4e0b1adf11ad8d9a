using Stage.Scene;
using Stage.Sound;

namespace Tests.Stage;

public class SoundTests : StageTest
{
    /// <summary>Keeps what the left ear would hear.</summary>
    sealed class Tape : Output
    {
        public readonly List<float> Sound = [];

        internal override void PassTime(int length)
        {
            Vector2[] sound = new Vector2[length];
            Mixer.Fetch(sound);
            Sound.AddRange(sound.Select(sample => sample.X));
        }

        internal override void Close() { }
    }

    readonly Tape tape = new();

    /// <summary>A tenth of a second of any curve.</summary>
    static AudioSource Source(Func<int, float> curve)
    {
        AudioSource source = new SceneObject("Source").Add<AudioSource>();
        source.Clip = new("Curve", [.. Enumerable.Range(0, 4800).Select(curve)]);
        return source;
    }

    static AudioSource Steady(float level) => Source(_ => level);

    [Theory]
    [InlineData(1)]
    [InlineData(0.37f)]
    [InlineData(2.9f)]
    [InlineData(-1.3f)]
    public void A_loop_sounds_like_one_endless_wave_at_any_pitch(float pitch)
    {
        const float Turn = MathF.Tau * 440 / 48_000;
        AudioSource source = Source(i => 0.5f * MathF.Sin(i * Turn));
        (source.Loop, source.Pitch) = (true, pitch);
        Mixer.Output = tape;
        source.Play();
        Frames(60);

        int start = tape.Sound.FindIndex(sample => sample != 0) - 1;
        for (int i = start + 200; i < tape.Sound.Count; i++)
            Assert.Equal(0.5 * Math.Sin((i - start) * (double)Turn * pitch), tape.Sound[i], 1e-3);
    }

    [Fact]
    public void A_sound_is_cut_off_and_taken_up_without_a_click()
    {
        (string, Action<AudioSource>, Action<AudioSource>)[] cuts =
        [
            ("stop", source => source.Stop(), source => source.Play()),
            ("pause", source => source.Pause(), source => source.Resume()),
            ("pause all", _ => Mixer.Paused = true, _ => Mixer.Paused = false),
            ("volume", source => source.Volume = float.NaN, source => source.Volume = 1),
            ("object", source => source.Object.Active = false, source => source.Object.Active = true),
        ];
        AudioSource source = Steady(0.8f);
        (source.Loop, source.PlayOnAwake) = (true, true);
        Mixer.Output = tape;
        source.Play();
        foreach ((string name, Action<AudioSource> cut, Action<AudioSource> takeUp) in cuts)
        {
            Frames(3);
            Assert.True(tape.Sound[^1] > 0.79f, $"It doesn't sound before: {name}.");
            cut(source);
            Frames(3);
            Assert.True(tape.Sound[^1] == 0, $"It still sounds after: {name}.");
            takeUp(source);
        }
        Assert.True(tape.Sound.Zip(tape.Sound.Skip(1), (a, b) => MathF.Abs(b - a)).Max() < 0.01f);
    }

    [Fact]
    public void A_mix_too_loud_is_turned_down_and_not_cut_off()
    {
        AudioSource quiet = Steady(0.5f);
        quiet.Loop = true;
        quiet.Play();
        Mixer.Output = tape;
        Frames(3);
        for (int i = 0; i < 5; i++)
            Source(at => 0.7f * MathF.Sin(at * 0.1f)).Play();
        Frames(4);
        Assert.InRange(tape.Sound.Max(), 0.99f, 1.00001f);
        Assert.True(tape.Sound.Zip(tape.Sound.Skip(1), (a, b) => MathF.Abs(b - a)).Max() < 0.11f);
    }

    [Fact]
    public void Without_a_device_a_clip_ends_by_the_clock()
    {
        AudioSource clip = Steady(1), held = Steady(1), bell = Steady(1);
        bell.IgnoresPause = true;
        clip.Play();
        Frames(4);
        Assert.True(clip.Playing);
        Frames(4);
        Assert.False(clip.Playing);

        held.Play();
        held.Pause();
        bell.Play();
        Mixer.Paused = true;
        clip.Play();
        Frames(20);
        Assert.Equal((true, false, false), (clip.Playing, held.Playing, bell.Playing));

        Mixer.Paused = false;
        held.Resume();
        Frames(4);
        Assert.True(held.Playing);
        Frames(4);
        Assert.False(held.Playing);
    }

    [Fact]
    public void A_distant_source_is_quieter_and_is_heard_from_its_side()
    {
        Listener.Place = new SceneObject("Eastward").Transform;
        Listener.Place.Place(new(100, 0, 0), Angles.ToRotation(new(0, 90, 0)));
        Vector2 southern = Listener.Loudness(new(100, 0, -20), near: 10);
        Assert.Equal(0.5f, southern.Y, 1e-3f);
        Assert.InRange(southern.X, 0.1f, 0.2f);
    }
}
