namespace Morningline.Sets;

/// <summary>Air that escapes from the brake cylinders. How fast they empty, the train says.</summary>
static class Air
{
    public static Wave Hiss(double height) => Wave.Once(4).Noise(1).Above(height).Below(9000).Fade(3).Peak(0.13);
}
