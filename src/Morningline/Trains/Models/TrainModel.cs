using Morningline.Data;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

/// <summary>What all trains of a series have in common: how they take power and brake, and the curves by which they are driven.</summary>
public sealed class TrainModel
{
    /// <summary>A train that brakes for a stop stays this far below what its emergency brake gives, so that it need not act.</summary>
    const float ServiceShare = 0.9f;

    readonly float emergencyBrake;

    /// <param name="bpList">The braking curves of B1 to B7.</param>
    /// <param name="jerkHigh">How fast a stronger brake builds up a second, in km/h/s.</param>
    public TrainModel(string name, LTrainPerform perform, BrakePattern[] bpList, float jerkHigh = 1.3f)
    {
        this.name = name;
        this.perform = perform;
        JerkHigh = jerkHigh;
        emergencyBrake = perform.BrakeShoeRatio.Min() * perform.PressureRatio / 100 * perform.PressureNotch[EB.index];
        this.bpList = [.. bpList.Select(curve => curve.Within(emergencyBrake * ServiceShare))];
        float delay = perform.Delay[0];
        FNIL = [new([B3, B4, B5, B6], 4.5f, this.bpList, delay, JerkLow), new([B1, B2, B3, B4], 0.6f, this.bpList, delay, JerkLow)];
        nniList4ATS = KT50000NNIList4ATS.list(this);
        nniList = KT50000NNIList.list(this);
        nniList4Lim = KT50000NNIList4Lim.list(this);
    }

    public string name { get; }

    public LTrainPerform perform { get; }

    public BrakePattern[] bpList { get; }

    /// <summary>How fast a stronger brake builds up a second, and a weaker one, in km/h/s.</summary>
    public float JerkHigh { get; }

    public float JerkLow => 1.5f;

    /// <summary>Which notch follows which on the way to the end of the permitted way, to a stop, and to a lower speed.</summary>
    public NNILInfo[] nniList4ATS { get; }

    public NNILInfo[] nniList { get; }

    public NNILInfo[] nniList4Lim { get; }

    /// <summary>The notches of the last metres before a stop, the later ones last.</summary>
    public ForceNotchInfo[] FNIL { get; }

    /// <summary>The curve below which power may be taken.</summary>
    public BrakePattern cutP { get; } = new(new(10, 0.3f), new(65, 0.8f), new(160, 2.5f));

    /// <summary>The notch that keeps a standing train from rolling.</summary>
    public Notch rollingPrevention => B7;

    /// <summary>The emergency brake on a curve. A series whose brake is weaker than the curve assumes brakes earlier.</summary>
    public BPInfo EmergencyOn(BrakePattern curve, float diffS) => new(EB, curve.Within(emergencyBrake), 0, 0, diffS);
}
