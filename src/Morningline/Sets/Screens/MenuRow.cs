using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The template of a scenario's row in the menu.</summary>
static class MenuRow
{
    public static readonly Vector2 Size = new(912, 68);

    const string Address = "ScenarioSelector";

    public static ScenarioSelector Template()
    {
        Templates.Register(Address, Lay, transform: UiRect.New);
        return Templates.Find(Address)!.Get<ScenarioSelector>()!;
    }

    static void Lay(SceneObject layout)
    {
        layout.Place(new(0, 1), Vector2.Zero, Size);
        Image ground = layout.Add<Image>();
        ground.Color = Color.Clear;
        ScenarioSelector row = layout.Add<ScenarioSelector>();
        row.handler = ground.AddButton<ZVPointerHandler>();

        Image chosen = new SceneObject("Chosen", layout).Add<Image>();
        chosen.Color = Look.Accent.WithAlpha(0.16f);
        chosen.CatchesPointers = false;
        row.chosen = chosen.Object;
        // Both lights keep within the sheet's round corners, and away from the scroll bar.
        foreach (SceneObject light in (ReadOnlySpan<SceneObject>)[row.chosen, layout.Get<HoverLight>()!.Light])
        {
            light.Place(new(0, 0.5f), new(5, 0), Size - new Vector2(18, 10));
            light.Get<Image>()!.CornerRadius = 7;
        }

        row.time = Look.Label(layout, "Time", new(0, 0.5f), new(20, 0), new(90, 40), Look.NumberSize, Look.Bright, bold: true);
        (row.typeImage, row.type) = PanelParts.TypePlate(layout, new(0, 0.5f), new(116, 0));
        row.dest = Look.Label(layout, "Destination", new(0, 0.5f), new(232, 0), new(240, 40), 19, Look.Bright, bold: true);
        row.description = Look.Label(layout, "Run", new(1, 0.5f), new(-180, 0), new(180, 44), 13, Look.Dim);
        row.carNum = Look.Label(layout, "Cars", new(1, 0.5f), new(-265, 9), new(30, 18), 13, Look.Dim, Align.Right);
        Look.Label(layout, "Cars label", new(1, 0.5f), new(-229, 9), new(32, 18), 13, Look.Dim).Says("menu_cars");
        Look.Label(layout, "Score label", new(1, 0.5f), new(-104, 15), new(90, 16), Look.LabelSize, Look.Dim, Align.Right).Says("common_score");
        row.record = Look.Label(layout, "Best score", new(1, 0.5f), new(-104, -7), new(90, 30), 24, Look.Bright, Align.Right, bold: true);
        (row.Scored, row.Unscored) = (Look.Bright, Look.Dim);
        const float buttonHeight = 32;
        row.detail = PanelParts.OutlinedButton(layout, "Detail", new(1, 0.5f), new(-24, 0), new(60, buttonHeight), "menu_detail");
        // Whoever misses it by a little doesn't mean the row.
        row.detail.Object.Get<Image>()!.TouchMargin = (Size.Y - buttonHeight) / 2;
        PanelParts.HorizontalRule(layout, 20, Size.Y - 1, Size.X - 44);
    }
}
