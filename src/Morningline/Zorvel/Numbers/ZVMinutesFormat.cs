using static Morningline.Zorvel.ZVNumber4GC;

namespace Morningline.Zorvel;

/// <summary>A duration in minutes, seconds and hundredths, as in 1′15″50.</summary>
public sealed class ZVMinutesFormat
{
    public string sign { get; private set; } = "";

    public string minutes { get; private set; } = "";

    public string seconds { get; private set; } = "";

    /// <summary>The hundredths of a second.</summary>
    public string milliseconds { get; private set; } = "";

    public void SetTime(float time)
    {
        TimeSpan span = ZVTimeFormat.Span(time);
        sign = signStr[Math.Sign(time) + 1];
        minutes = paddedStr[1][(int)span.TotalMinutes];
        seconds = paddedStr[2][span.Seconds];
        milliseconds = paddedStr[2][span.Milliseconds / 10];
    }

    /// <summary>The duration as one text without its sign, or "-" for one that never ends.</summary>
    public string Text(float time)
    {
        if (time >= long.MaxValue)
            return "-";
        SetTime(time);
        return minutes + "′" + seconds + "″" + milliseconds;
    }
}
