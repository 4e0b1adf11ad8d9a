namespace Morningline.Trains;

/// <summary>What an end of a fade goes by.</summary>
public enum FadeParamType
{
    velocity,
    timeIn,
    timeOut,
}

/// <summary>One end of a fade.</summary>
/// <param name="time">The length of a timed fade, in seconds.</param>
/// <param name="begin">In km/h; of a fade that starts the clock, in seconds.</param>
public readonly record struct FadeParam(float time, float begin, float end, FadeParamType type)
{
    /// <summary>A fade that goes by the speed alone.</summary>
    public FadeParam(float beginV, float endV) : this(-1, beginV, endV, FadeParamType.velocity) { }
}
