/*
 * Passes seconds to its own ZVTimeFormat, then copies the three parts to the texts, which must be
 * assigned before Value is set.
 */
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>Shows a time of day in three texts.</summary>
public sealed class ZVTimeText : Component
{
    readonly ZVTimeFormat format = new();

    public Text hours { get; set; } = null!;

    public Text minutes { get; set; } = null!;

    public Text seconds { get; set; } = null!;

    /// <summary>
    /// True for hours 0 to 9, which hourStr pads to two places with a blank.
    /// </summary>
    public bool HourHasOneDigit => hours.Value.StartsWith(' ');

    /// <summary>Seconds after midnight.</summary>
    public float Value
    {
        set
        {
            format.SetTime(value);
            hours.Value = format.hours;
            minutes.Value = format.minutes;
            seconds.Value = format.seconds;
        }
    }
}
