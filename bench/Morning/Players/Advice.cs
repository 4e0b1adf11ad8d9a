using Morningline.Zorvel;
using Stage.Scene;

namespace Morning;

/// <summary>How many lines a driver gets to read, how often they ask him to slow down, and where the automatic stop brakes him after all.</summary>
sealed class Advice(Seat seat)
{
    /// <summary>Nobody reads a line sooner.</summary>
    const float SecondsToRead = 2;

    string line = "";
    float lineSince;
    bool asks;
    float asksSince;
    bool brakes;

    public int Lines { get; private set; }

    /// <summary>How many lines were gone before he could have read them, though nothing urgent took their place.</summary>
    public int Unread { get; private set; }

    public int Asked { get; private set; }

    /// <summary>For how many seconds he was asked.</summary>
    public float AskedSeconds { get; private set; }

    /// <summary>Once a frame.</summary>
    /// <returns>What the automatic stop has just begun to brake for; mostly null.</returns>
    public string? Follow()
    {
        (bool asked, bool braked) = (asks, brakes);
        (asks, brakes) = (seat.AsksToSlowDown, seat.Train.ato.ApplyATS && !seat.AtStop);
        if (seat.Line != line)
            CountLine();
        if (asks && !asked)
            (Asked, asksSince) = (Asked + 1, TimeManager.Now);
        if (asked && !asks)
            AskedSeconds += TimeManager.Now - asksSince;
        return brakes && !braked ? Intervention.Cause(seat.Train.ato) : null;
    }

    void CountLine()
    {
        Color ground = seat.Cab.HelpText.background.Color;
        bool urgent = ground == Color.Yellow || ground == Color.Red;
        Lines++;
        Unread += TimeManager.Now < lineSince + SecondsToRead && !urgent ? 1 : 0;
        (line, lineSince) = (seat.Line, TimeManager.Now);
    }
}
