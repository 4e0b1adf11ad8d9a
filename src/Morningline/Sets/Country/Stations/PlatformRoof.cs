using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Draws the roof over a platform: two wings that rise from a row of posts.</summary>
static class PlatformRoof
{
    const float Low = 2.9f, High = 3.35f, Thick = 0.16f;

    /// <summary>How far the wings stay behind the edge: trains pass there.</summary>
    const float Free = 0.45f;

    static readonly Color roof = Color.Rgb(126, 142, 160);
    static readonly Color below = Color.Rgb(214, 218, 220);

    static readonly Mesh post = new Shape()
        .Box(new(-0.09f, 0, -0.09f), new(0.09f, Low, 0.09f), roof)
        .Mesh();

    /// <summary>Puts up a post at every second section.</summary>
    public static void Posts(Plot plot, in PlatformStretch stretch)
    {
        if (stretch.Number % 2 == 0)
            plot.Stand(post, stretch.Stand(stretch.Platform.Island ? new(0.5f, 0, 0) : new(1, -0.3f, 0)));
    }

    public static void Roof(this Shape shape, in PlatformStretch stretch)
    {
        bool island = stretch.Platform.Island;
        Vector3 left = new(0, Free, High), right = island ? new(1, -Free, High) : new(1, -0.1f, Low), middle = island ? new(0.5f, 0, Low) : right;
        Vector3 up = new(0, 0, Thick);
        stretch.Strip(shape, left + up, middle + up, roof);
        stretch.Strip(shape, left, left + up, roof);
        stretch.Strip(shape, right + up, right, roof);
        stretch.Strip(shape, middle, left, below);
        if (island)
        {
            stretch.Strip(shape, middle + up, right + up, roof);
            stretch.Strip(shape, right, middle, below);
        }
    }
}
