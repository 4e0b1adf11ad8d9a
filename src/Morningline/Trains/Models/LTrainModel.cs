using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A series of rolling stock: how its trains run, and what they sound like.</summary>
public sealed class LTrainModel
{
    readonly Func<Transform, TrainBaseSounds> sounds;
    readonly Func<Transform, TrainSounds> motorSounds;

    LTrainModel(TrainModel train, Func<Transform, TrainBaseSounds> sounds, Func<Transform, TrainSounds> motorSounds)
    {
        this.train = train;
        this.sounds = sounds;
        this.motorSounds = motorSounds;
    }

    public TrainModel train { get; }

    /// <summary>A series whose cars have the samples of a template each, named after the component that holds them.</summary>
    public static LTrainModel Of<B, P>(TrainModel train, Func<B, TrainBaseSounds> sounds, Func<P, TrainSounds> motorSounds)
        where B : LTrainSounds
        where P : LTrainSounds =>
        new(train, under => sounds(Samples<B>(under)), under => motorSounds(Samples<P>(under)));

    /// <summary>Sounds of their own for a car or a set.</summary>
    public TrainBaseSounds Sounds(Transform under) => sounds(under);

    /// <summary>The sounds of its motors.</summary>
    public TrainSounds MotorSounds(Transform under) => motorSounds(under);

    static T Samples<T>(Transform under) where T : LTrainSounds => Templates.Find(typeof(T).Name)!.Copy(under.Object).Get<T>()!;
}
