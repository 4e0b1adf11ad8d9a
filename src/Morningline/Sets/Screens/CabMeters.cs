using Morningline.Game;
using Morningline.Trains;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;
using static Morningline.Sets.CabParts;

namespace Morningline.Sets;

/// <summary>What the player reads now and then: the run, the way, the train's state and the score; and the horn pedal beside them.</summary>
static class CabMeters
{
    const float Width = 232;
    const float Height = 248;
    const float InnerWidth = Width - 2 * Margin;
    const float SecondColumn = 138;
    const float HornWidth = 52;

    public static void Build(CockpitTB cockpit)
    {
        cockpit.hornPedal = Horn(cockpit.Object);
        SceneObject panel = Look.Panel(cockpit.Object, "Run", new(1, 0), new(-Look.WindowMargin - HornWidth - Look.Gap, Look.WindowMargin), new(Width, Height)).Object;
        LayRun(cockpit, panel);
        LayWay(cockpit, panel);

        SceneObject score = Look.Panel(cockpit.Object, "Score", new(1, 0), new(-Look.WindowMargin, Look.WindowMargin + Height + Look.Gap), new(Width + Look.Gap + HornWidth, 40)).Object;
        Write(score, "Label", Margin, 15, 100, Look.LabelSize, Look.Dim).Says("cab_score");
        cockpit.score = score.Add<LText4Number>();
        cockpit.score.whole = Write(score, "Score", 100, 13, score.Rect.SizeDelta.X - 100 - Margin, Look.TitleSize, Look.Bright, Align.Right, bold: true);
        cockpit.score.clip = Look.CountSound;
        // It flies off from the same place on either side of the screen.
        SceneObject start = new("Start", score);
        start.FillParent();
        cockpit.gain = Write(start, "Gain", 100, 13, 100, Look.TitleSize, Look.Accent, bold: true);
        cockpit.gain.Object.Add<LUIOriginalMemory>();
        cockpit.gain.Object.Add<LUIVerticalFadeout>();
        cockpit.meters = [panel.Rect, cockpit.hornPedal.Object.Rect, score.Rect];
    }

    static HornPedal Horn(SceneObject parent)
    {
        SceneObject track = Look.Panel(parent, "Horn", new(1, 0), new(-Look.WindowMargin, Look.WindowMargin), new(HornWidth, Height)).Object;
        Look.Label(track, "Label", new(0.5f, 0), new(0, 10), new(HornWidth, 16), Look.LabelSize, Look.Dim, Align.Center).Says("cab_horn");
        HornPedal horn = track.Add<HornPedal>();
        SceneObject pedal = new("Pedal", track);
        horn.pedal = pedal.Place(new(0.5f, 1), Vector2.Zero, new(HornWidth, 88));
        Image rubber = new SceneObject("Rubber", pedal).Add<Image>();
        rubber.Object.FillParent(7);
        (rubber.Color, rubber.LowerColor, rubber.CornerRadius) = (Color.Rgb(92, 104, 118), Color.Rgb(58, 67, 78), 7);
        for (int i = -1; i <= 1; i++)
        {
            Image rib = new SceneObject("Rib", rubber.Object).Add<Image>();
            rib.Object.Place(new(0.5f), new(0, i * 12), new(20, 2));
            rib.Color = Color.White.WithAlpha(0.3f);
        }
        return horn;
    }

    static void LayRun(CockpitTB cockpit, SceneObject panel)
    {
        SceneObject space = new("Type", panel);
        space.Place(new(0, 1), new(Margin, -12), new(InnerWidth - 66, 22));
        (Image plate, cockpit.type) = Plate(space, "Plate", new(0, 0.5f), Vector2.Zero, 22, Look.Bright, 13);
        plate.Object.Add<PanelFit>();
        plate.CornerRadius = 5;
        plate.Object.Get<ContentFitter>()!.Margin = new(14, 0);
        cockpit.number = Write(panel, "Number", Margin, 220, InnerWidth, Look.BodySize, Look.Bright, Align.Right, bold: true);
        cockpit.dest = WriteName(panel, "Destination", Margin, 190, InnerWidth, 18, Look.Bright, bold: true);
        cockpit.formation = WriteName(panel, "Formation", Margin, 170, InnerWidth - 46, Look.LabelSize, Look.Dim);
        cockpit.carNum = Write(panel, "Cars", Margin, 170, InnerWidth, Look.LabelSize, Look.Dim, Align.Right);
        PanelParts.HorizontalRule(panel, Margin, 89, InnerWidth);
    }

    static void LayWay(CockpitTB cockpit, SceneObject panel)
    {
        cockpit.alignment = Field(Margin, 0, "cab_alignment");
        cockpit.gradient = Field(SecondColumn, 0, "cab_gradient");
        cockpit.current = Field(Margin, 1, "cab_current");
        cockpit.pressure = Field(SecondColumn, 1, "cab_pressure");

        Label(Margin, 2, "cab_distance");
        float baseline = Baseline(2);
        LUIDistanceUsingYardText run = cockpit.distTotal = new SceneObject("Distance", panel).Add<LUIDistanceUsingYardText>();
        run.kiloPart = Write(panel, "Kilometres", Margin, baseline, 30, Look.BodySize, Look.Bright);
        run.kiloPart.Object.Add<ContentFitter>();
        run.point = run.kiloPart.Beside("Point", 1, Look.BodySize, Look.Bright);
        run.point.Value = ".";
        run.integralPart = run.kiloPart.Beside("Metres", 1, Look.BodySize, Look.Bright);
        run.integralPart.Object.Rect.AnchoredPosition = new(4, 0);

        Label(SecondColumn, 2, "cab_door");
        Image plate = new SceneObject("Door", panel).Add<Image>();
        plate.Object.Place(Vector2.Zero, new(SecondColumn, baseline - 6), new(62, 21));
        (plate.Color, plate.CornerRadius) = (Color.White.WithAlpha(0.5f), 5);
        cockpit.door = plate.Object.Add<TextWithBGC>();
        cockpit.door.background = plate;
        cockpit.door.text = Look.Label(plate.Object, "Text", new(0.5f), Vector2.Zero, new(62, 21), 13, Look.OnAccent, Align.Center, bold: true);

        Text Field(float x, int row, string key)
        {
            Label(x, row, key);
            return Write(panel, key, x, Baseline(row), 100, Look.BodySize, Look.Bright);
        }

        void Label(float x, int row, string key) => Write(panel, "Label", x, Baseline(row) + 19, 120, Look.LabelSize, Look.Dim).Says(key);
    }

    static float Baseline(int row) => 118 - row * 45;
}
