using Stage.Scene;

namespace Morningline.Sets;

/// <summary>A rectangle of another colour on a car's end, the same on both halves. Places across are shares of the half width.</summary>
readonly record struct PaintPatch(float From, float To, float Bottom, float Top, Color Color);

/// <summary>The form and the paint of a car's end.</summary>
/// <param name="Plan">How far the end lies back, in metres, from its middle to its edge.</param>
/// <param name="Slope">How much farther it lies back at each height.</param>
/// <param name="Patches">Later ones lie over earlier ones, and all over the livery of the sides.</param>
sealed record CarEnd(Vector2[] Plan, Vector2[] Slope, PaintPatch[] Patches)
{
    static readonly Color bellows = Color.Rgb(58, 60, 64);

    /// <summary>A flat end with a passage to the next car.</summary>
    public static readonly CarEnd Passage = new([Vector2.Zero], [Vector2.Zero], [new(0, 0.36f, 0.1f, 2.1f, bellows)]);

    public float SetBackAt(float across, float height) => Plan.At(Math.Abs(across)) + Slope.At(height);
}
