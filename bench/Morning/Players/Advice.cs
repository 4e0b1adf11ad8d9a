using Morningline.Zorvel;

namespace Morning;

/// <summary>How often the line asks a driver to slow down, for how long, and where the automatic stop brakes him after all.</summary>
sealed class Advice(Seat seat)
{
    /// <summary>What is asked for less than this, in seconds, only unsettles who reads it.</summary>
    const float Read = 2.5f;

    bool asks;
    bool brakes;
    float since;

    public int Asked { get; private set; }

    /// <summary>How often the line no longer asked before one could have read it.</summary>
    public int Withdrawn { get; private set; }

    /// <summary>For how many seconds it has asked.</summary>
    public float Seconds { get; private set; }

    /// <summary>Looks once a frame.</summary>
    /// <returns>What the automatic stop has just begun to brake for; mostly null.</returns>
    public string? Look()
    {
        (bool asked, bool braked) = (asks, brakes);
        (asks, brakes) = (seat.AsksToSlowDown, seat.Train.ato.ApplyATS && !seat.AtStop);
        if (asks && !asked)
            (Asked, since) = (Asked + 1, TimeManager.Now);
        if (asked && !asks)
        {
            float lasted = TimeManager.Now - since;
            Seconds += lasted;
            Withdrawn += lasted < Read && !brakes ? 1 : 0;
        }
        return brakes && !braked ? Intervention.Cause(seat.Train.ato) : null;
    }
}
