namespace Morningline.Trains;

/// <summary>Something that can govern a train's speed.</summary>
public interface ILimInfo
{
    /// <summary>Whether it is a braking curve, and not a limit that the train is already in.</summary>
    bool IsPattern { get; }

    /// <summary>The speed that it allows now, in km/h.</summary>
    float Lim { get; }

    /// <summary>The notch that it asks for.</summary>
    Notch Notch { get; }

    /// <summary>Whether the train is so fast that the automatic stop must brake it.</summary>
    bool ApplyATS { get; }

    /// <summary>Whether the driver must brake now.</summary>
    bool Warning { get; }

    /// <summary>Whether the train is about to exceed the limit that it is in.</summary>
    bool WarningLim { get; }

    string Text { get; }

    void Calc();

    /// <summary>Whether the driver may leave the handle in a notch for so many seconds, and still keep to the speed.</summary>
    bool MayRunOn(Notch notch, float seconds);
}
