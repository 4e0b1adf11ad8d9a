using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws what one sees on the front of a house as one passes it.</summary>
static class Facade
{
    public static readonly Color[] Frames = [Color.Rgb(238, 238, 234), Color.Rgb(112, 92, 78), Color.Rgb(150, 154, 158)];

    const float FrameWidth = 0.08f;

    /// <summary>A lot that is so much less deep, or deeper, has its front just behind the panes, or just before them.</summary>
    const float BehindPanes = 0.05f, BeforePanes = 0.04f;

    static readonly Color white = Color.Rgb(230, 230, 226);
    static readonly Color[] cloths = [Color.Rgb(150, 176, 204), Color.Rgb(214, 170, 160), Color.Rgb(196, 200, 160), Color.Rgb(110, 126, 150)];
    static readonly Color steel = Color.Rgb(176, 180, 182);
    static readonly Color grille = Color.Rgb(116, 122, 126);
    static readonly Color slat = Color.Rgb(128, 130, 132);

    /// <param name="shutterBoxes">Whether each window has a box beside it, into which one slides the shutters.</param>
    public static void WindowFrames(this Shape details, in WindowRow row, Color frame, bool shutterBoxes = false)
    {
        (Lot lot, int count, float width, float low, float high) = row;
        Lot behind = lot with { Depth = lot.Depth - BehindPanes }, before = lot with { Depth = lot.Depth + BeforePanes };
        for (int i = 0; i < count; i++)
        {
            float middle = row.Middle(i), left = middle - width / 2, right = middle + width / 2;
            details.FrontPanel(behind, left - FrameWidth, low - FrameWidth, right + FrameWidth, high + FrameWidth, frame).FrontPanel(before, middle - 0.03f, low, middle + 0.03f, high, frame);
            if (shutterBoxes)
                details.Box(lot, new(right + FrameWidth, low - FrameWidth, -lot.Depth / 2 - 0.14f), new(right + FrameWidth + width * 0.4f, high + FrameWidth, -lot.Depth / 2), frame);
        }
    }

    /// <summary>The slats of a shutter before a garage.</summary>
    public static void Shutter(this Shape details, in Lot lot, float left, float right, float high)
    {
        Lot before = lot with { Depth = lot.Depth + BeforePanes };
        for (float low = 0.15f; low < high - 0.1f; low += 0.3f)
            details.FrontPanel(before, left, low, right, low + 0.1f, slat);
    }

    /// <summary>The outer half of an air conditioner, against a wall, with its pipe.</summary>
    public static void AirConditioner(this Shape details, in Lot lot, float left, float foot)
    {
        const float width = 0.8f, height = 0.6f, depth = 0.32f;
        float wall = -lot.Depth / 2;
        details.Box(lot, new(left, foot, wall - depth - 0.08f), new(left + width, foot + height, wall - 0.08f), white);
        details.Disc(lot.At(left + 0.3f, foot + height / 2, wall - depth - 0.1f), -lot.Back, 0.23f, grille);
        details.FrontPanel(lot with { Depth = lot.Depth + BeforePanes }, left + width - 0.1f, foot + height, left + width - 0.02f, foot + height + 1.5f, white);
    }

    /// <summary>Washing on a pole above the rail of a balcony.</summary>
    public static void Washing(this Shape details, in Lot lot, float halfWidth, float railHeight, ref Dice dice)
    {
        float z = -lot.Depth / 2 - 0.9f, pole = railHeight + 0.95f;
        details.Rod(lot.At(-halfWidth + 0.1f, pole, z), lot.At(halfWidth - 0.1f, pole, z), 0.02f, steel);
        float left = -halfWidth + 0.3f;
        while (left < halfWidth - 0.7f)
        {
            float right = left + dice.Between(0.35f, 0.8f);
            Color cloth = dice.Chance(0.55f) ? white : dice.Of(cloths);
            float low = pole - dice.Between(0.5f, 0.9f);
            details.Sheet(lot.At(left, low, z), lot.At(left, pole, z), lot.At(right, pole, z), lot.At(right, low, z), cloth);
            left = right + dice.Between(0.08f, 0.9f);
        }
    }
}
