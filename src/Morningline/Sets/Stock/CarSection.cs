namespace Morningline.Sets;

/// <summary>The cross section of all car bodies. Heights are in metres from the lower edge of the walls; places across are shares of the half width.</summary>
static class CarSection
{
    public const float HalfWidth = 1.4f;

    public const float Floor = 0.2f;

    /// <summary>From here up, the walls of some cars lean inwards.</summary>
    public const float Waist = 0.9f;

    /// <summary>Where the roof begins.</summary>
    public const float Eaves = 2.16f;

    /// <summary>The height of the roof from its middle outwards.</summary>
    public static readonly Vector2[] Roof = [new(0, 2.62f), new(0.45f, 2.58f), new(0.78f, 2.48f), new(0.94f, 2.33f), new(1, Eaves)];

    /// <param name="lean">How much nearer the walls are at the eaves.</param>
    public static float HalfWidthAt(float height, float lean) =>
        HalfWidth - lean * Math.Clamp((height - Waist) / (Eaves - Waist), 0, 1);
}
