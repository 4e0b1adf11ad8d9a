using Morningline.Zorvel;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

/// <summary>What has chosen the notch on the way to a target.</summary>
public enum NotchChoice
{
    /// <summary>The driver.</summary>
    Driver,

    /// <summary>There is room for power.</summary>
    Power,

    /// <summary>The steps from one brake notch to the next.</summary>
    Steps,

    /// <summary>The distance to keep from the automatic stop.</summary>
    Clearance,

    /// <summary>The chain of the last metres.</summary>
    LastMetres,
}

/// <summary>Chooses the notch with which automatic operation drives to one target: power as long as there is room, then the brake notches one after the other, and the last metres by a chain of their own.</summary>
public abstract class ATOPattern(TrainModel trainModel, Supervision curves) : ATSPatternBase(trainModel, curves)
{
    /// <summary>How long a notch is held before the next one, in seconds.</summary>
    const float HoldTime = 0.8f;

    /// <summary>More steps towards weaker notches than this aren't taken at once.</summary>
    const int MostWeakSteps = 7;

    /// <summary>The metres before the target that the last notches leave free.</summary>
    const double Reserve = 0.35;

    readonly Supervision curves = curves;
    readonly PhaseRequest<Notch> locking = new(P4);

    public NotchChoice Choice { get; private set; }

    public override void Calc()
    {
        CalcATS();
        if (ApplyATS)
            return;
        locking.Request(HoldTime, Notch);
        bool locked = locking.ShouldReturn;
        float velocity = Train.physics.velocity;
        bool driven = Train.ato.mode != ATO.Mode.Auto;
        if (driven || HasRoom(velocity))
        {
            if (!locked)
                Choose(P4, driven ? NotchChoice.Driver : NotchChoice.Power);
            return;
        }
        if (lim == 0 && calcDist < 1 && !locked && velocity <= MathF.Max(-0.7f * gradAcl, 0))
        {
            Choose(trainModel.rollingPrevention, NotchChoice.LastMetres);
            return;
        }
        if (lim != 0 && velocity < lim)
        {
            Notch = FlatLimOperation.Run(Train.ato.notch, lim, velocity, Train.physics.Grad);
            return;
        }
        if (!locked)
        {
            StepNotches();
            ForceNotch(velocity);
            KeepClear();
        }
    }

    public void Run(double ds) => destInfo.Run(ds);

    public void Reset()
    {
        destInfo.Reset();
        Notch = P4;
        // The clock may have been set back: what was held until then must not be held for hours.
        locking.Request(P4);
    }

    /// <summary>What follows a notch at this speed; nothing while the train is too fast for steps.</summary>
    public NotchNextInfo Next(Notch notch)
    {
        foreach (NNILInfo band in curves.nnil)
            if (Train.physics.velocity <= lim + band.velocity)
                return band.nnil[notch.serial];
        return default;
    }

    /// <summary>Whether the train is far below the curve at which power has to be cut.</summary>
    bool HasRoom(float velocity) =>
        velocity < trainModel.cutP.Speed(calcDist, -gradAcl, lim, out _) - (lim == 0 ? 5 : 15);

    /// <summary>One step towards a stronger notch if it must act now, or several towards weaker ones while they suffice.</summary>
    void StepNotches()
    {
        NotchNextInfo next = Next(Notch);
        if (Applies(next.strong))
            Choose(next.strong!.notch, NotchChoice.Steps);
        for (int i = 0; i < MostWeakSteps && Applies(next.weak); i++)
        {
            Choose(next.weak!.notch, NotchChoice.Steps);
            next = Next(Notch);
        }
    }

    /// <summary>Brakes one notch harder where the automatic stop would soon act.</summary>
    void KeepClear()
    {
        if (calcDist >= curves.lastMetres && Notch.serial > B7.serial && curves.clear.Apply(Train.physics, BrakingDist, gradAcl, lim))
            Choose(All[Notch.serial - 1], NotchChoice.Clearance);
    }

    bool Applies(BPInfo? next) => next is not null && next.Apply(Train.physics, calcDist, gradAcl, lim);

    /// <summary>Eases the brake in the last metres, where a stop would else end with a jolt.</summary>
    void ForceNotch(float velocity)
    {
        // The chain's last notches are for the lowest speeds, so they come first.
        for (int i = trainModel.FNIL.Length - 1; i >= 0; i--)
        {
            ForceNotchInfo forced = trainModel.FNIL[i];
            bool last = i == trainModel.FNIL.Length - 1;
            Notch wanted = forced.NotchFor(gradAcl);
            if (!last && wanted.serial < Train.ato.notch.serial || !forced.Apply(Train.physics, gradAcl, lim))
                continue;
            bool early = calcDist >= Reserve && calcDist - Reserve >= velocity;
            if (!early && (last || Notch.serial != wanted.serial + 1))
                Choose(wanted, NotchChoice.LastMetres);
            return;
        }
    }

    void Choose(Notch notch, NotchChoice choice) => (Notch, Choice) = (notch, choice);
}
