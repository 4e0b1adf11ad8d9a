using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What the menu, the result and their panels are put together from.</summary>
static class PanelParts
{
    public const float Margin = 40;

    static readonly Color shade = Color.Rgb(12, 17, 23, 0.55f);

    /// <summary>What lies below must not shine through the texts.</summary>
    public static readonly Color CardColor = Color.Rgb(22, 29, 37);

    /// <summary>Dims everything behind, and keeps the pointers from it.</summary>
    public static SceneObject Shade(SceneObject parent, string name)
    {
        Image dark = new SceneObject(name, parent).Add<Image>();
        dark.Object.FillParent();
        dark.Color = shade;
        return dark.Object;
    }

    public static SceneObject CentredFrame(SceneObject parent, Vector2 size)
    {
        SceneObject frame = new("Frame", parent);
        frame.Place(new(0.5f), Vector2.Zero, size);
        return frame;
    }

    /// <summary>A closed sheet that opens over everything else on its screen.</summary>
    public static (T Panel, SceneObject Card) Sheet<T>(SceneObject screen, Vector2 size) where T : PanelSheet, new()
    {
        SceneObject behind = Shade(screen, typeof(T).Name);
        behind.Active = false;
        T panel = behind.Add<T>();
        SceneObject sheet = Look.Panel(CentredFrame(behind, size), "Card", new(0.5f), Vector2.Zero, size, CardColor).Object;
        (panel.back, panel.card) = (CloseButton(sheet), sheet.Rect);
        return (panel, sheet);
    }

    public static ZVPointerHandler CloseButton(SceneObject sheet) =>
        OutlinedButton(sheet, "Close", Vector2.One, new(-Margin, -20), new(88, 34), "menu_close");

    /// <summary>It steps back behind the others.</summary>
    public static ZVPointerHandler OutlinedButton(SceneObject parent, string name, Vector2 anchor, Vector2 position, Vector2 size, string key)
    {
        Image button = Look.Panel(parent, name, anchor, position, size, Color.White.WithAlpha(0.04f));
        button.CornerRadius = 7;
        button.BorderColor = Color.White.WithAlpha(0.24f);
        AddCaption(button.Object, key, 13, Look.Bright);
        return button.AddButton<ZVPointerHandler>();
    }

    /// <summary>For what the player most likely wants.</summary>
    public static ZVPointerHandler PrimaryButton(SceneObject parent, string name, Vector2 anchor, Vector2 position, Vector2 size, string key)
    {
        Image button = Look.Panel(parent, name, anchor, position, size, Look.Accent);
        AddCaption(button.Object, key, 17, Look.OnAccent, bold: true);
        return button.AddButton<ZVPointerHandler>();
    }

    public static ZVPointerHandler PlainButton(SceneObject parent, string name, Vector2 anchor, Vector2 position, Vector2 size, string key)
    {
        Image button = Look.Panel(parent, name, anchor, position, size, Look.DeepGlass);
        AddCaption(button.Object, key, 17, Look.Bright);
        return button.AddButton<ZVPointerHandler>();
    }

    /// <summary>The plate of a service type, as wide as its name.</summary>
    public static (Image Plate, Text Name) TypePlate(SceneObject parent, Vector2 anchor, Vector2 position)
    {
        Image plate = Look.Panel(parent, "Type", anchor, position, new(60, 26));
        (plate.CornerRadius, plate.CatchesPointers) = (4, false);
        Text name = plate.Object.Add<Text>();
        (name.Size, name.Bold, name.Align, name.CatchesPointers) = (14, true, Align.Center, false);
        plate.Object.Add<ContentFitter>().Margin = new(18, 0);
        return (plate, name);
    }

    public static void AddCaption(SceneObject button, string key, float textSize, Color color, bool bold = false) =>
        Look.Label(button, "Caption", new(0.5f), Vector2.Zero, button.Rect.Size, textSize, color, Align.Center, bold).Says(key);

    public static void HorizontalRule(SceneObject parent, float left, float down, float width)
    {
        Image line = new SceneObject("Rule", parent).Add<Image>();
        line.Object.Place(new(0, 1), new(left, -down), new(width, 1));
        line.Color = Look.Hairline;
        line.CatchesPointers = false;
    }

    /// <summary>A text that hangs by its upper left corner and goes on below where it is too long.</summary>
    public static Text Paragraph(SceneObject parent, string name, Vector2 position, Vector2 size, Color color)
    {
        Text text = Look.Label(parent, name, new(0, 1), position, size, Look.BodySize, color);
        (text.Wraps, text.VerticalAlign) = (true, 1);
        return text;
    }
}
