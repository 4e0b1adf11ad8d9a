namespace Morningline.Zorvel;

/// <summary>How a number becomes whole: towards zero, to the nearest (a half to the even one), or upwards.</summary>
public enum ToIntMethod
{
    Floor,
    Round,
    Ceiling,
}
