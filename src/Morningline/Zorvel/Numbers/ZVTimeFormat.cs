using static Morningline.Zorvel.ZVNumber4GC;

namespace Morningline.Zorvel;

/// <summary>A time of day, as in " 4:45:30".</summary>
public sealed class ZVTimeFormat
{
    public static readonly NumberTable hourStr = new(24, "{0,2}");

    public string hours { get; private set; } = "";

    public string minutes { get; private set; } = "";

    public string seconds { get; private set; } = "";

    /// <summary>So many seconds to the nearest millisecond, whatever their sign.</summary>
    public static TimeSpan Span(float time) => new((long)Math.Round(Math.Abs(time) * 1000.0) * TimeSpan.TicksPerMillisecond);

    public void SetTime(float time)
    {
        TimeSpan span = Span(time);
        hours = hourStr[span.Hours];
        minutes = paddedStr[2][span.Minutes];
        seconds = paddedStr[2][span.Seconds];
    }

    /// <summary>The time as one text, or "-" for a time that never comes.</summary>
    public string Text(float time)
    {
        if (time >= long.MaxValue)
            return "-";
        SetTime(time);
        return hours + ":" + minutes + ":" + seconds;
    }
}
