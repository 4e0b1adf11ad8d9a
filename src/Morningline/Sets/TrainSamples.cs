using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The samples of each sound set.</summary>
static class TrainSamples
{
    public static void Register()
    {
        Register<LKO8000Sounds>();
        Register<LKO8000MSounds>();
        Register<LKT22000Sounds>();
        Register<LKT22000MSounds>();
        Register<LKT50000Sounds>();
        Register<LKT50000MSounds>();
        Register<LKT8600Sounds>();
        Register<LKT8600MSounds>();
        Register<LKT9020Sounds>();
        Register<LKT9020MSounds>();
    }

    static void Register<T>() where T : LTrainSounds, new() => Templates.Register(typeof(T).Name, static layout => layout.Add<T>());
}
