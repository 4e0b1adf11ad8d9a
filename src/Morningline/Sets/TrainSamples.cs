using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The samples of each sound set.</summary>
static class TrainSamples
{
    const float FullVolumeMetres = 12;

    public static void Register()
    {
        Register<LKO8000Sounds>(KT1252Voice.Cars);
        Register<LKO8000MSounds>(KT1252Voice.Motors);
        Register<LKT22000Sounds>(KT22000Voice.Cars);
        Register<LKT22000MSounds>(KT22000Voice.Motors);
        Register<LKT50000Sounds>(KT50000Voice.Cars);
        Register<LKT50000MSounds>(KT50000Voice.Motors);
        Register<LKT8600Sounds>(KT8600Voice.Cars);
        Register<LKT8600MSounds>(KT8600Voice.Motors);
        Register<LKT9020Sounds>(KT9020Voice.Cars);
        Register<LKT9020MSounds>(KT9020Voice.Motors);
    }

    /// <summary>Computes every clip before a train needs it.</summary>
    public static void Prepare() => SampleSet.Prepare(
        CabBells.Cab, KT1252Voice.Cars, KT1252Voice.Motors, KT8600Voice.Cars, KT8600Voice.Motors, KT9020Voice.Cars, KT9020Voice.Motors,
        KT22000Voice.Cars, KT22000Voice.Motors, KT50000Voice.Cars, KT50000Voice.Motors, CraftHum.Craft);

    static void Register<T>(SampleSet clips) where T : LTrainSounds, new() => Templates.Register(typeof(T).Name, layout =>
    {
        T samples = layout.Add<T>();
        (samples.Clips, samples.Near) = (name => clips[name], FullVolumeMetres);
    });
}
