namespace Morningline.Trains;

/// <summary>The traction motors of a formation.</summary>
public abstract class Motor(Formation form) : TrainPower(form)
{
    /// <summary>The armature current, negative while braking.</summary>
    public float current { get; protected set; }

    /// <summary>The notch in force, the one before it, and the one that the motors act on.</summary>
    protected Notch notch { get; set; } = MasconTBStandard.EB;

    protected Notch prevNotch { get; set; } = MasconTBStandard.EB;

    protected Notch calcNotch { get; set; } = MasconTBStandard.EB;

    public override void Reset()
    {
        current = 0;
        notch = prevNotch = calcNotch = MasconTBStandard.EB;
    }
}
