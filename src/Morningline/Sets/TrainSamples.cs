using Morningline.Trains;
using Stage.Scene;
using Stage.Sound;

namespace Morningline.Sets;

/// <summary>The samples of each sound set.</summary>
static class TrainSamples
{
    /// <summary>Up to so many metres away a car is as loud as one's own.</summary>
    const float Near = 12;

    public static void Register()
    {
        Register<LKO8000Sounds>(Cars.KT1252);
        Register<LKO8000MSounds>(Motors.KT1252);
        Register<LKT22000Sounds>(Cars.KT22000);
        Register<LKT22000MSounds>(Motors.KT22000);
        Register<LKT50000Sounds>(Cars.KT50000);
        Register<LKT50000MSounds>(Motors.KT50000);
        Register<LKT8600Sounds>(Cars.KT8600);
        Register<LKT8600MSounds>(Motors.KT8600);
        Register<LKT9020Sounds>(Cars.KT9020);
        Register<LKT9020MSounds>(Motors.KT9020);
    }

    /// <summary>Computes every clip in the background, in the order in which they are heard, before a train needs it.</summary>
    public static void Prepare()
    {
        SampleSet[] sets =
        [
            ButtonSounds.Sounds, Intro.Sounds, CabBells.Cab, Cars.KT1252, Motors.KT1252, Cars.KT8600, Motors.KT8600, Cars.KT9020, Motors.KT9020,
            Cars.KT22000, Motors.KT22000, Cars.KT50000, Motors.KT50000, CraftHum.Craft,
        ];
        new Thread(() =>
        {
            foreach (Clip clip in sets.SelectMany(set => set))
                _ = clip.Samples;
        })
        { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    static void Register<T>(SampleSet clips) where T : LTrainSounds, new() => Templates.Register(typeof(T).Name, layout =>
    {
        T samples = layout.Add<T>();
        (samples.Clips, samples.Near) = (name => clips[name], Near);
    });
}
