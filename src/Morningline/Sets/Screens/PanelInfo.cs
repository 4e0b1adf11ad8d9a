using Morningline.Game;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The settings and the information: the sheets of the menu that are there to be read.</summary>
static class PanelInfo
{
    const float RowHeight = 62;

    /// <summary>On sheets that lie on another one, and leave its heading free.</summary>
    const float SlimRowHeight = 50;

    const float NameWidth = 190;

    static readonly (string Name, string Licence, string Page)[] credits =
    [
        ("SDL", "zlib licence", "https://www.libsdl.org"),
        ("SDL3-CS", "MIT licence", "https://github.com/ppy/SDL3-CS"),
        ("Silk.NET", "MIT licence", "https://github.com/dotnet/Silk.NET"),
        ("SkiaSharp", "MIT licence", "https://github.com/mono/SkiaSharp"),
        ("Skia", "BSD licence", "https://skia.org"),
        (".NET", "MIT licence", "https://dotnet.microsoft.com"),
    ];

    static readonly string[] settingTopics = ["handle", "horn", "time", "views", "craft", "language"];

    public static void LaySettings(BSettingPanel panel, ZPlayerPrefsToggled brakeGraph)
    {
        SceneObject sheet = panel.Object;
        AddHeading(sheet, "menu_setting");
        panel.back = PanelParts.CloseButton(sheet);
        float down = 84;
        foreach (string topic in settingTopics)
        {
            ExplainedRow(sheet, $"setting_{topic}", down).Says($"setting_{topic}_text");
            down += RowHeight;
        }
        ExplainedRow(sheet, "setting_data", down).Value = Player.DataFolder("Morningline");
        down += RowHeight;
        ExplainedRow(sheet, "setting_graph", down).Says("setting_graph_text");
        AddSwitch(sheet, down, brakeGraph);
    }

    public static void LayInformation(BInfoPanel panel, SceneObject screen)
    {
        SceneObject sheet = panel.Object;
        AddHeading(sheet, "menu_info");
        panel.back = PanelParts.CloseButton(sheet);
        float width = sheet.Rect.Size.X - 2 * PanelParts.Margin;
        PanelParts.Paragraph(sheet, "About", new(PanelParts.Margin, -92), new(width, 100), Look.Bright).Says("info_about");
        panel.BStopInfo = Opener(sheet, "info_stops", 204, width);
        panel.Credits = Opener(sheet, "info_credits", 288, width);
        panel.StopInfoPanel = StopInfo(screen);
        panel.CreditsPanel = Credits(screen);
    }

    static BStopInfoPanel StopInfo(SceneObject screen)
    {
        (BStopInfoPanel panel, SceneObject sheet) = PanelParts.Sheet<BStopInfoPanel>(screen, new(740, 496));
        AddHeading(sheet, "info_stops");
        float width = sheet.Rect.Size.X - 2 * PanelParts.Margin;
        LayStopZones(sheet, width);
        float down = 212;
        foreach (string rule in (ReadOnlySpan<string>)["place", "brake", "safely", "time", "end"])
        {
            PanelParts.HorizontalRule(sheet, PanelParts.Margin, down, width);
            Look.Label(sheet, rule, new(0, 1), new(PanelParts.Margin, -down), new(170, SlimRowHeight), Look.BodySize, Look.Dim).Says($"stops_{rule}");
            Text text = Look.Label(sheet, "Text", new(0, 1), new(PanelParts.Margin + 170, -down), new(width - 170, SlimRowHeight), Look.BodySize, Look.Bright);
            text.Wraps = true;
            text.Says($"stops_{rule}_text");
            down += SlimRowHeight;
        }
        return panel;
    }

    /// <summary>As the score sheet counts them.</summary>
    static void LayStopZones(SceneObject sheet, float width)
    {
        string[] zones = ["≥ 35 cm", "< 35 cm", "< 10 cm", "< 1 cm", "< 10 cm", "< 35 cm", "≥ 35 cm"];
        float[] opacities = [0.05f, 0.1f, 0.18f, 1, 0.18f, 0.1f, 0.05f];
        float cell = (width + 4) / zones.Length;
        for (int i = 0; i < zones.Length; i++)
        {
            bool exact = i == zones.Length / 2;
            Image zone = Look.Panel(sheet, "Zone", new(0, 1), new(PanelParts.Margin + i * cell, -92), new(cell - 4, 64), exact ? Look.Accent : Color.White.WithAlpha(opacities[i]));
            zone.CornerRadius = 6;
            Look.Label(zone.Object, "Distance", new(0.5f), Vector2.Zero, zone.Object.Rect.Size, Look.BodySize, exact ? Look.OnAccent : Look.Bright, Align.Center, bold: exact).Value = zones[i];
        }
        foreach ((string key, Align align) in (ReadOnlySpan<(string, Align)>)[("score_short", Align.Left), ("score_exact", Align.Center), ("score_past", Align.Right)])
            Look.Label(sheet, key, new(0, 1), new(PanelParts.Margin, -164), new(width, 18), Look.LabelSize, Look.Dim, align).Says(key);
    }

    static BCreditsPanel Credits(SceneObject screen)
    {
        (BCreditsPanel panel, SceneObject sheet) = PanelParts.Sheet<BCreditsPanel>(screen, new(740, 124 + credits.Length * RowHeight));
        AddHeading(sheet, "info_credits");
        float width = sheet.Rect.Size.X - 2 * PanelParts.Margin;
        panel.credits = new (ZVPointerHandler, Uri)[credits.Length];
        for (int i = 0; i < credits.Length; i++)
        {
            (string name, string licence, string page) = credits[i];
            Image row = Look.Panel(sheet, name, new(0, 1), new(PanelParts.Margin, -92 - i * RowHeight), new(width, SlimRowHeight), Color.White.WithAlpha(0.05f));
            Look.Label(row.Object, "Name", new(0, 0.5f), new(20, 0), new(150, SlimRowHeight), 17, Look.Bright, bold: true).Value = name;
            Look.Label(row.Object, "Licence", new(0, 0.5f), new(170, 0), new(130, SlimRowHeight), Look.BodySize, Look.Dim).Value = licence;
            Look.Label(row.Object, "Page", new(1, 0.5f), new(-20, 0), new(340, SlimRowHeight), Look.BodySize, Look.Accent, Align.Right).Value = page["https://".Length..];
            panel.credits[i] = (row.AddButton<ZVPointerHandler>(), new(page));
        }
        return panel;
    }

    static void AddHeading(SceneObject sheet, string key) =>
        Look.Label(sheet, "Head", new(0, 1), new(PanelParts.Margin, -20), new(500, 34), Look.TitleSize, Look.Bright, bold: true).Says(key);

    /// <summary>A thing, and beside it what the player has to know about it.</summary>
    static Text ExplainedRow(SceneObject sheet, string key, float down)
    {
        float width = sheet.Rect.Size.X - 2 * PanelParts.Margin;
        PanelParts.HorizontalRule(sheet, PanelParts.Margin, down, width);
        Look.Label(sheet, key, new(0, 1), new(PanelParts.Margin, -down), new(NameWidth, RowHeight), Look.BodySize, Look.Dim).Says(key);
        Text text = Look.Label(sheet, "Text", new(0, 1), new(PanelParts.Margin + NameWidth, -down), new(width - NameWidth, RowHeight), Look.BodySize, Look.Bright);
        text.Wraps = true;
        return text;
    }

    /// <summary>At the end of a row.</summary>
    static void AddSwitch(SceneObject sheet, float down, ZPlayerPrefsToggled setting)
    {
        Image way = Look.Panel(sheet, "Switch", Vector2.One, new(-PanelParts.Margin, -down - (RowHeight - 28) / 2), new(52, 28), Color.White.WithAlpha(0.16f));
        Image lit = Look.Panel(way.Object, "Lit", new(0.5f), Vector2.Zero, new(52, 28), Look.Accent);
        Image knob = new SceneObject("Knob", way.Object).Add<Image>();
        (way.CornerRadius, lit.CornerRadius, knob.CornerRadius, knob.Color) = (14, 14, 11, Look.Bright);
        SettingSwitch button = way.AddButton<SettingSwitch>();
        (button.setting, button.lit, button.knob) = (setting, lit, knob.Object.Place(new(0, 0.5f), new(3, 0), new(22)));
    }

    /// <summary>A wide button that says what it opens.</summary>
    static ZVPointerHandler Opener(SceneObject sheet, string key, float down, float width)
    {
        Image row = Look.Panel(sheet, key, new(0, 1), new(PanelParts.Margin, -down), new(width, 72), Color.White.WithAlpha(0.05f));
        Look.Label(row.Object, "Name", new(0, 1), new(20, -12), new(width - 80, 26), 17, Look.Bright, bold: true).Says(key);
        Look.Label(row.Object, "Text", new(0, 0), new(20, 11), new(width - 80, 22), 14, Look.Dim).Says($"{key}_text");
        Look.Label(row.Object, "Arrow", new(1, 0.5f), new(-20, 2), new(20, 40), 27, Look.Accent, Align.Right).Value = "›";
        return row.AddButton<ZVPointerHandler>();
    }
}
