using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Equal windows side by side on the front of a lot.</summary>
readonly record struct WindowRow(Lot Lot, int Count, float Width, float Low, float High)
{
    public float Middle(int window) => (window + 0.5f) * (Lot.Width / Count) - Lot.Width / 2;
}

/// <summary>The parts from which buildings are put together, on a lot. Nobody sees them from below.</summary>
static class BuildingParts
{
    /// <summary>Windows and boards lie so far before their wall that it never covers them.</summary>
    const float BeforeWall = 0.05f;

    const float RidgeRadius = 0.11f;

    const float LitWindowShare = 0.3f;

    static readonly Color glass = Color.Rgb(84, 98, 112);
    static readonly Color curtain = Color.Rgb(168, 150, 122);

    /// <summary>A box on the ground.</summary>
    public static Shape Box(this Shape shape, in Lot lot, Vector3 min, Vector3 max, Color color) => shape.Box(lot, min, max, color, color);

    /// <summary>A box on the ground whose roof has a colour of its own.</summary>
    public static Shape Box(this Shape shape, in Lot lot, Vector3 min, Vector3 max, Color color, Color top) =>
        shape.Walls(lot, min, max, color).Deck(lot, min, max, top);

    /// <summary>A roof with a ridge from left to right, and the walls below its ends.</summary>
    /// <param name="ridges">Gets the tiles that cover its edges, if one sees them.</param>
    public static Shape Gable(this Shape shape, in Lot lot, float width, float depth, float eaves, float rise, Color roof, Color wall, Shape? ridges = null)
    {
        const float overhang = 0.45f;
        (float x, float z) = (width / 2, depth / 2);
        float fall = rise * overhang / z;
        Vector3 left = lot.At(-x - overhang, eaves + rise, 0), right = lot.At(x + overhang, eaves + rise, 0);
        float low = eaves - fall;
        ridges?.Ridge(left, right, roof);
        foreach (float side in (ReadOnlySpan<float>)[-z - overhang, z + overhang])
            ridges?.Ridge(lot.At(-x - overhang, low, side), left, roof).Ridge(lot.At(x + overhang, low, side), right, roof);
        return shape
            .Quad(lot.At(-x - overhang, low, -z - overhang), left, right, lot.At(x + overhang, low, -z - overhang), roof)
            .Quad(lot.At(x + overhang, low, z + overhang), right, left, lot.At(-x - overhang, low, z + overhang), roof)
            .Triangle(lot.At(-x, eaves, z), lot.At(-x, eaves + rise, 0), lot.At(-x, eaves, -z), wall)
            .Triangle(lot.At(x, eaves, -z), lot.At(x, eaves + rise, 0), lot.At(x, eaves, z), wall);
    }

    /// <summary>A roof that falls to all four sides, with a ridge from left to right.</summary>
    /// <param name="ridges">Gets the tiles that cover its edges, if one sees them.</param>
    public static Shape Hip(this Shape shape, in Lot lot, float width, float depth, float eaves, float rise, Color roof, Shape? ridges = null)
    {
        const float overhang = 0.5f;
        (float x, float z) = (width / 2 + overhang, depth / 2 + overhang);
        float ridge = Math.Max(x - z, 0.3f);
        Vector3 a = lot.At(-x, eaves, -z), b = lot.At(x, eaves, -z), c = lot.At(x, eaves, z), d = lot.At(-x, eaves, z);
        Vector3 left = lot.At(-ridge, eaves + rise, 0), right = lot.At(ridge, eaves + rise, 0);
        ridges?.Ridge(left, right, roof).Ridge(a, left, roof).Ridge(b, right, roof).Ridge(c, right, roof).Ridge(d, left, roof);
        return shape.Quad(a, left, right, b, roof).Quad(c, right, left, d, roof).Triangle(d, left, a, roof).Triangle(b, right, c, roof);
    }

    /// <summary>A row of round tiles along an edge of a roof.</summary>
    static Shape Ridge(this Shape shape, Vector3 from, Vector3 to, Color roof) => shape.Rod(from, to, RidgeRadius, Color.Lerp(roof, Color.Black, 0.25f), 4);

    /// <summary>A flat piece on the wall that faces the street.</summary>
    public static Shape FrontPanel(this Shape shape, in Lot lot, float left, float low, float right, float high, Color color)
    {
        float z = -lot.Depth / 2 - BeforeWall;
        return shape.Quad(lot.At(left, low, z), lot.At(left, high, z), lot.At(right, high, z), lot.At(right, low, z), color);
    }

    /// <summary>A row of windows on the wall that faces the street. Behind some, there is light.</summary>
    public static WindowRow Windows(this Shape shape, in Lot lot, int count, float width, float low, float high, ref Dice dice)
    {
        WindowRow row = new(lot, count, width, low, high);
        for (int i = 0; i < count; i++)
        {
            float middle = row.Middle(i);
            bool lit = dice.Chance(LitWindowShare);
            shape.Exposure = new(1, lit ? dice.Between(1.1f, 1.8f) : 0);
            shape.FrontPanel(lot, middle - width / 2, low, middle + width / 2, high, lit ? curtain : glass);
        }
        shape.Exposure = Exposure.Open;
        return row;
    }

    /// <summary>Single lit windows on the front and on the back, for those who see a town from afar at night.</summary>
    public static void LitWindows(this Shape shape, in Lot lot, int count, float height, ref Dice dice)
    {
        for (int i = 0; i < count; i++)
        {
            float x = dice.Between(-0.45f, 0.4f) * lot.Width;
            shape.Exposure = new(1, dice.Between(1.1f, 1.8f));
            shape.FrontPanel(dice.Chance(0.5f) ? lot : lot.FromBehind(), x, height, x + 1.6f, height + 1.3f, curtain);
            shape.Exposure = Exposure.Open;
        }
    }
}
