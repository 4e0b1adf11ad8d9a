using Morningline.Game;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What the cab screen's panels are put together from.</summary>
static class CabParts
{
    public const float Margin = 14;

    /// <summary>How far the box of a text reaches below its baseline, and how high it is, in heights of a character.</summary>
    const float Below = 0.305f, BoxHeight = 1.35f;

    /// <summary>A text on a baseline, so that small figures stand level with large ones. Counts from the parent's lower left corner.</summary>
    public static Text Write(SceneObject parent, string name, float x, float baseline, float width, float textSize, Color color, Align align = Align.Left, bool bold = false) =>
        Look.Label(parent, name, Vector2.Zero, new(x, baseline - Below * textSize), new(width, BoxHeight * textSize), textSize, color, align, bold);

    /// <summary>A name on a baseline that is set smaller where the room isn't enough for it.</summary>
    public static Text WriteName(SceneObject parent, string name, float x, float baseline, float room, float textSize, Color color, bool bold = false)
    {
        SceneObject space = new(name, parent);
        space.Place(Vector2.Zero, new(x, baseline - Below * textSize), new(room, BoxHeight * textSize));
        Text text = Look.Label(space, "Text", new(0, 0.5f), Vector2.Zero, space.Rect.SizeDelta, textSize, color, bold: bold);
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
