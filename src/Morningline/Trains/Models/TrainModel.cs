using Morningline.Data;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

/// <summary>What all trains of a series have in common: how they take power and brake, and the curves by which they are driven.</summary>
public sealed class TrainModel
{
    /// <summary>A train that must not go too far counts on this share of what its emergency brake gives, and so does one that brakes for a stop.</summary>
    const float TrustedShare = 0.9f;

    /// <summary>The emergency brake holds at least this on the steepest descent, in km/h/s.</summary>
    const float LeastEmergency = 1.5f;

    readonly float strongestBraking;

    /// <param name="bpList">The braking curves of B1 to B7.</param>
    /// <param name="jerkHigh">How fast a stronger brake builds up a second, in km/h/s.</param>
    public TrainModel(string name, LTrainPerform perform, BrakePattern[] bpList, float jerkHigh = 1.3f)
    {
        this.name = name;
        this.perform = perform;
        perform.Check(name);
        JerkHigh = jerkHigh;
        strongestBraking = perform.BrakeShoeRatio.Min() * perform.PressureRatio / 100 * perform.PressureNotch[EB.index];
        this.bpList = [.. bpList.Select(curve => curve.Within(TrustedShare * strongestBraking))];
        float delay = perform.Delay[0];
        FNIL = [new([B3, B4, B5, B6], 4.5f, this.bpList, delay, JerkLow), new([B1, B2, B3, B4], 0.6f, this.bpList, delay, JerkLow)];
        (NNIList4ATS, NNIList, NNIList4Lim) = (KT50000NNIList4ATS.list(this), KT50000NNIList.list(this), KT50000NNIList4Lim.list(this));
        BrakePattern toEnd = new(new(15, 1.2f), new(160, 2.2f));
        ats = new(new(B5, toEnd, delay + 1, JerkLow, 0), toEnd, Emergency(new(new(15, 1.5f), new(160, 4)), 0.3f, TrustedShare), NNIList4ATS, reaction: 1.2f);
        stop = new(
            new(B5, this.bpList, delay + 1.5f, JerkLow, 0),
            new(new(2, 1.5f), new(160, 2.6f)),
            Emergency(new(new(5, 2), new(160, 4)), 3),
            NNIList);
        BrakePattern toLimit = new(new(15, 1.5f), new(160, 2.2f));
        lim = new(new(B5, toLimit, delay + 1, JerkLow, 0), toLimit, Emergency(new(4), 20), NNIList4Lim);
    }

    public string name { get; }

    public LTrainPerform perform { get; }

    public BrakePattern[] bpList { get; }

    /// <summary>How fast a stronger brake builds up a second, and a weaker one, in km/h/s.</summary>
    public float JerkHigh { get; }

    public float JerkLow => 1.5f;

    /// <summary>Which notch follows which, on the way to the end of the permitted way, to a stop and to a lower speed.</summary>
    public NNILInfo[] NNIList4ATS { get; }

    public NNILInfo[] NNIList { get; }

    public NNILInfo[] NNIList4Lim { get; }

    /// <summary>Towards the end of the permitted way, a stop, and a lower speed.</summary>
    public Supervision ats { get; }

    public Supervision stop { get; }

    public Supervision lim { get; }

    /// <summary>The notches of the last metres before a stop, the later ones last.</summary>
    public ForceNotchInfo[] FNIL { get; }

    public ForcenotchManager FNIM => new(FNIL);

    /// <summary>The curve below which power may be taken.</summary>
    public BrakePattern cutP { get; } = new(new(10, 0.3f), new(65, 0.8f), new(160, 2.5f));

    /// <summary>The notch that keeps a standing train from rolling.</summary>
    public Notch rollingPrevention => B7;

    /// <summary>The emergency brake on a curve. A series whose brake is weaker than the curve assumes brakes earlier.</summary>
    BPInfo Emergency(BrakePattern curve, float diffS, float share = 1) => new(EB, curve.Within(share * strongestBraking, LeastEmergency), 0, 0, diffS);
}
