using Morningline.Game;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What the cab screen's panels are put together from.</summary>
static class CabParts
{
    /// <summary>The height of the panels along the lower edge.</summary>
    public const float Height = 248;

    public const float HornWidth = 52;

    /// <summary>How far what is written on a panel keeps from its edge.</summary>
    public const float Margin = 14;

    /// <summary>A text on a baseline, so that small figures stand level with large ones. Counts from the parent's lower left corner.</summary>
    public static Text Write(SceneObject parent, string name, float x, float baseline, float width, float height, Color color, Align align = Align.Left, bool bold = false) =>
        Look.Label(parent, name, Vector2.Zero, new(x, baseline - 0.305f * height), new(width, 1.35f * height), height, color, align, bold);

    /// <summary>A name on a baseline that is set smaller where the room isn't enough for it.</summary>
    public static Text WriteName(SceneObject parent, string name, float x, float baseline, float room, float height, Color color, bool bold = false)
    {
        SceneObject space = new(name, parent);
        space.Place(Vector2.Zero, new(x, baseline - 0.305f * height), new(room, 1.35f * height));
        Text text = Look.Label(space, "Text", new(0, 0.5f), Vector2.Zero, space.Rect.SizeDelta, height, color, bold: bold);
        text.Object.Add<ContentFitter>();
        text.Object.Add<PanelFit>();
        return text;
    }

    /// <summary>A text as wide as what it says, on a ground of its own.</summary>
    public static (Image Ground, Text Text) Plate(SceneObject parent, string name, Vector2 anchor, Vector2 position, float height, Color ground, float textSize)
    {
        Image plate = new SceneObject(name, parent).Add<Image>();
        plate.Object.Place(anchor, position, new(0, height));
        plate.Color = ground;
        plate.CatchesPointers = false;
        Text text = plate.Object.Add<Text>();
        (text.Size, text.Bold, text.Align, text.CatchesPointers) = (textSize, true, Align.Center, false);
        plate.Object.Add<ContentFitter>();
        return (plate, text);
    }
}
