using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Hangs up a clock with a face towards each end of the platform.</summary>
static class PlatformClock
{
    const float Height = 2.5f, Radius = 0.26f, HalfDepth = 0.07f;
    const float BetweenPosts = 0.5f;
    const int Hours = 12;

    /// <summary>Of the marks, and of the hands.</summary>
    public static readonly Color Ink = Color.Rgb(28, 32, 38);

    static readonly Color white = Color.Rgb(246, 247, 246);
    static readonly Color steel = Color.Rgb(92, 104, 114);

    static readonly PlatformProp clock = new((shape, above) =>
    {
        Vector3 front = new(0, Height, -HalfDepth), back = new(0, Height, HalfDepth);
        shape.Rod(front, back, Radius + 0.02f, steel, Hours).Hanger(above, 0, Height + Radius, 0.03f, steel);
        shape.Exposure = ShelterLight.Sign;
        shape.Disc(front, front - back, Radius + 0.02f, white).Disc(back, back - front, Radius + 0.02f, white);
        foreach (Matrix4x4 face in faces)
            for (int hour = 0; hour < Hours; hour++)
                DrawHourMark(shape, Matrix4x4.CreateRotationZ(hour * MathF.Tau / Hours) * face, hour % 3 == 0);
    });

    /// <summary>The two faces, as seen from the ground below the clock.</summary>
    static Matrix4x4[] faces => [Matrix4x4.CreateTranslation(0, Height, -HalfDepth), Matrix4x4.CreateTranslation(0, Height, -HalfDepth) * Matrix4x4.CreateRotationY(MathF.PI)];

    public static void Hang(Plot plot, in PlatformStretch stretch)
    {
        Matrix4x4 place = stretch.Standing(new(stretch.LowestRoofAcross), along: BetweenPosts);
        clock.StandAt(plot, stretch, place);
        foreach (Matrix4x4 face in faces)
            plot.Clocks.Add(face * place);
    }

    static void DrawHourMark(Shape shape, in Matrix4x4 place, bool quarter)
    {
        (float half, float low) = quarter ? (0.014f, 0.185f) : (0.007f, 0.205f);
        shape.Box(place, new(-half, low, -0.004f), new(half, 0.235f, 0.001f), Ink);
    }
}
