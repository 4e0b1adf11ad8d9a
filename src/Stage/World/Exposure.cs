namespace Stage.World;

/// <summary>The light that reaches a surface.</summary>
/// <param name="Skylight">How much of the sky it sees: 1 in the open, less below a roof, 0 in a tunnel.</param>
/// <param name="Lamplight">How brightly lamps shine on it where daylight doesn't: 1 is a well-lit room, <see cref="Brightest"/> the glass of a lamp itself.</param>
public readonly record struct Exposure(float Skylight, float Lamplight = 0)
{
    public const float Brightest = 4;

    public static readonly Exposure Open = new(1);
}
