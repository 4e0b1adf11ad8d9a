using System.Runtime.InteropServices;
using Stage.Scene;
using Stage.Sound;

namespace Tests.Stage;

/// <summary>Sound devices that come and go: a pipe stands for the card, and the library's own setup says whether there is one.</summary>
public sealed class SpeakersTests : StageTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly byte[] sound = new byte[8 * 1920];

    public override void Dispose()
    {
        Mixer.Output = null;
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [SoundFact]
    public void Sound_comes_back_with_a_device()
    {
        (string none, string one, string pipe) = (Path.Combine(folder, "none"), Path.Combine(folder, "one"), Path.Combine(folder, "pipe"));
        File.WriteAllText(none, "");
        File.WriteAllText(one, $"pcm.none {{ type null }} pcm.!default {{ type file slave.pcm none file {pipe} }}");
        _ = MakePipe(pipe, 0b110_000_000);
        _ = SetVariable("ALSA_CONFIG_PATH", none, 1);
        _ = SetVariable("PULSE_SERVER", "none", 1);
        AudioSource hum = Source(), bell = Source();
        hum.Loop = true;
        hum.Play();
        Mixer.Output = new Speakers(patienceMilliseconds: 500);
        Until(() => Told("no sound device") == 1);
        AssertEnds(bell);

        _ = SetVariable("ALSA_CONFIG_PATH", one, 1);
        FileStream? card = null;
        new Thread(() => card = File.OpenRead(pipe)).Start();
        Until(() => card is not null && Hears(card));

        int told = Told("a sound device now");
        // A card that takes nothing more is as good as none.
        bell.Play();
        Until(() => !bell.Playing);
        Assert.True(hum.Playing);
        Until(() => Hears(card!) && Told("a sound device now") > told);
        Mixer.Output = null;
        card!.Dispose();
    }

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetVariable(string name, string value, int replaces);

    [DllImport("libc", EntryPoint = "mkfifo")]
    static extern int MakePipe(string path, uint mode);

    /// <summary>A tenth of a second.</summary>
    static AudioSource Source()
    {
        AudioSource source = new SceneObject("Source").Add<AudioSource>();
        source.Clip = new("Steady", [.. Enumerable.Repeat(0.5f, 4800)]);
        return source;
    }

    static void AssertEnds(AudioSource clip)
    {
        clip.Play();
        Frames(12);
        Assert.False(clip.Playing);
    }

    /// <summary>Lets the game go on until something holds, in real time.</summary>
    static void Until(Func<bool> holds) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            Thread.Sleep(1);
            Frames(1);
            return holds();
        },
        TimeSpan.FromMinutes(1)));

    int Told(string news) => Logged.Count(line => line.Contains(news));

    bool Hears(FileStream card) => card.Read(sound) > 0 && sound.Any(part => part != 0);
}
