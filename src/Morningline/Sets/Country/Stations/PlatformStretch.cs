using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>A few metres of a platform, between two cuts, as seen from a plot's corner.</summary>
readonly struct PlatformStretch(Platform platform, int number, ZPoint corner)
{
    public PlatformSection From { get; } = new(platform.Cuts[number], corner);

    public PlatformSection To { get; } = new(platform.Cuts[number + 1], corner);

    public Platform Platform => platform;

    public Lie Lie => platform.Cuts[number].Lie;

    /// <summary>How many stretches lie between this one and the nearer end.</summary>
    public int FromEnd => Math.Min(number, platform.Cuts.Length - 2 - number);

    public int Number => number;

    public bool First => number == 0;

    public bool Last => number == platform.Cuts.Length - 2;

    /// <summary>A strip along the platform between two lines, which are given as places in its sections. With the left one first, one sees it from above.</summary>
    public void Strip(Shape shape, Vector3 left, Vector3 right, Color color) =>
        shape.Quad(From.At(left), To.At(left), To.At(right), From.At(right), color);

    /// <summary>Where something stands that looks along the platform: on a place in the first section.</summary>
    /// <param name="turn">How far it is turned to the right, in radians.</param>
    public Matrix4x4 Stand(Vector3 place, float turn = 0) =>
        Matrix4x4.CreateRotationY((float)platform.Cuts[number].Heading + turn) * Matrix4x4.CreateTranslation(From.At(place));
}
