using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Times of day as tables write them: 9_05_30 is 9:05:30, and -1 is none.</summary>
static class RowTime
{
    /// <summary>Who is timed to leave so shortly before he comes leaves as soon as he can.</summary>
    public const float MostOverdueSeconds = 180;

    public static string Text(int time) => $"{time:0_00_00}";

    /// <summary>Seconds after midnight as a table writes them.</summary>
    public static string Text(float seconds) => TimeManager.TimeStr(seconds).Trim().Replace(':', '_');

    /// <summary>What is wrong with a time that is there.</summary>
    public static string? Fault(int time)
    {
        if (time < 0 || time / 1_00 % 1_00 >= 60 || time % 1_00 >= 60)
            return $"{Text(time)} is no time of day";
        return TimeManager.Seconds(time) < TimeManager.start ? $"{Text(time)} is before the railway's day begins at {Text(TimeManager.start)}" : null;
    }
}
