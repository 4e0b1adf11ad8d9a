using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

/// <summary>Chooses the notch that holds a train just below a limit, uphill and downhill.</summary>
public static class FlatLimOperation
{
    /// <param name="now">The notch that is held.</param>
    /// <param name="limit">The limit in km/h, and <paramref name="velocity"/> the train's speed.</param>
    /// <param name="grad">What the gradient pulls, in km/h/s.</param>
    public static Notch Run(Notch now, float limit, float velocity, float grad)
    {
        float below = limit - velocity;
        if (grad > 0.8f)
        {
            if (Takes(B3, now, below, 0.7f, 0))
                return B3;
            if (Takes(B2, now, below, 1.5f, 2.5f))
                return B2;
            if (Takes(NT, now, below, 6, 6))
                return NT;
            if (below > 10 || now.mode == PMode.Power)
                return Power(limit, below, grad);
        }
        if (grad > 0.5f)
        {
            if (Takes(B2, now, below, 0.7f, 0))
                return B2;
            if (Takes(B1, now, below, 1.5f, 2.5f))
                return B1;
            if (Takes(NT, now, below, 6, 6))
                return NT;
            return below > 10 || now.mode == PMode.Power ? Power(limit, below, grad) : now;
        }
        if (grad > 0)
        {
            if (Takes(B1, now, below, 1.1f, 0))
                return B1;
            if (Takes(NT, now, below, 3, 2.5f))
                return NT;
            return below > 7.5f || now.mode == PMode.Power ? Power(limit, below, grad) : now;
        }
        if (now.mode == PMode.Brake || Takes(NT, now, below, 1.8f, 1.8f))
            return NT;
        return below > 5 || now.mode == PMode.Power ? Power(limit, below, grad) : now;
    }

    /// <summary>Whether to change to a stronger notch, less than a margin below the limit, or back to it from one still stronger, more than another margin below.</summary>
    static bool Takes(Notch target, Notch now, float below, float braking, float easing) =>
        target.serial < now.serial ? below < braking : now.serial < target.serial && below > easing;

    static Notch Power(float limit, float below, float grad)
    {
        bool close = below < 6;
        if (grad > -0.5f)
        {
            if (limit <= 20)
                return P1;
            if (limit <= 30 || limit <= 50 && close)
                return P2;
            return limit <= 60 || limit <= 80 && close ? P3 : P4;
        }
        if (limit <= 30)
            return P2;
        return limit <= 40 || limit <= 50 && close ? P3 : P4;
    }
}
