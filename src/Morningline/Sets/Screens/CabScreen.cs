using Morningline.Game;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;
using static Morningline.Sets.CabParts;

namespace Morningline.Sets;

/// <summary>The cab screen: speed, limit and next stop in the middle, the controls on one side, the rest on the other.</summary>
static class CabScreen
{
    /// <summary>As much as the narrowest window leaves between the two sides.</summary>
    const float DrivePanelWidth = 496;
    const float DrivePanelHeight = 132;

    /// <summary>The limit is the only light panel, like the board beside the track.</summary>
    static readonly Color board = Color.Rgb(244, 246, 248, 0.92f);

    public static CockpitTB Build()
    {
        CockpitTB cockpit = Look.Screen("Cockpit", order: 0, active: false).Add<CockpitTB>();
        SceneObject panel = Look.Panel(cockpit.Object, "Drive", new(0.5f, 0), new(0, Look.WindowMargin), new(DrivePanelWidth, DrivePanelHeight)).Object;
        cockpit.velocity2 = Speed(panel);
        LayLimit(cockpit, panel);
        LayStop(cockpit, panel);
        CabControls.Build(cockpit);
        CabMeters.Build(cockpit);
        cockpit.HelpText = Help(cockpit.Object);
        cockpit.graph = BrakeGraph.Build();
        cockpit.meters = [.. cockpit.meters, cockpit.graph.Sheet.Rect];
        LKTCockpitSounds sounds = new SceneObject("Sounds", cockpit.Object).Add<LKTCockpitSounds>();
        sounds.Clips = name => CabBells.Cab[name];
        cockpit.sounds = new(sounds);
        return cockpit;
    }

    static LUIVelocityText Speed(SceneObject panel)
    {
        LUIVelocityText speed = new SceneObject("Speed", panel).Add<LUIVelocityText>();
        Write(panel, "Label", Margin, 106, 132, Look.LabelSize, Look.Dim, Align.Right).Says("cab_speed");
        speed.unit = Write(panel, "Unit", 150, 106, 40, Look.LabelSize, Look.Dim);
        speed.kiloPart = Write(panel, "Whole", 8, 28, 138, 76, Look.Bright, Align.Right, bold: true);
        speed.point = Write(panel, "Point", 147, 28, 8, Look.NumberSize, Look.Dim);
        speed.point.Value = ".";
        speed.decimalPart = Write(panel, "Hundredths", 153, 28, 36, Look.NumberSize, Look.Dim);
        return speed;
    }

    static void LayLimit(CockpitTB cockpit, SceneObject panel)
    {
        const float width = 88;
        Vector2 size = new(width, DrivePanelHeight - 24);
        cockpit.limitBase = Look.Panel(panel, "Limit", Vector2.Zero, new(196, 12), size, board);
        SceneObject plate = cockpit.limitBase.Object;
        RUILimit limit = cockpit.limit = plate.Add<RUILimit>();
        Write(plate, "Label", 0, 86, width, Look.LabelSize, Look.OnAccent, Align.Center).Says("cab_limit");

        limit.FixedR = new SceneObject("Fixed", plate).Place(Vector2.Zero, Vector2.Zero, size);
        limit.Fixed = limit.FixedR.Object.Add<LUIVelocityText>();
        (limit.Fixed.kiloPart, limit.Fixed.Padded) = (Number(limit.FixedR), false);
        limit.Pattern = new SceneObject("Pattern", plate).Place(Vector2.Zero, Vector2.Zero, size);
        limit.Current = Number(limit.Pattern);
        limit.Way = new("Way", limit.Pattern.Object);
        limit.Way.FillParent();
        // With its arrow, it stands in the middle.
        limit.Dest = Look.Label(limit.Way, "Target", new(0.5f, 0), new(11, 10), new(0, 23), 17, Look.OnAccent, Align.Center, bold: true);
        limit.Dest.Object.Add<ContentFitter>();
        Text arrow = limit.Dest.Beside("Arrow", 0, 17, Look.OnAccent);
        (arrow.Value, arrow.Object.Rect.AnchoredPosition) = ("→", new(-5, 0));

        // Both stand in the same place, so that nothing moves when one takes over from the other.
        static Text Number(UiRect parent) =>
            Write(parent.Object, "Speed", 0, 42, width, 40, Look.OnAccent, Align.Center, bold: true);
    }

    static void LayStop(CockpitTB cockpit, SceneObject panel)
    {
        const float x = 298;
        const float right = DrivePanelWidth - Margin;
        cockpit.nowStopLabel = Write(panel, "Label", x, 104, 100, Look.LabelSize, Look.Dim);
        cockpit.nowStop = WriteName(panel, "Next stop", x, 70, right - x, 18, Look.Bright, bold: true);
        cockpit.stopTime = Time(panel, right);

        MarkDistance mark = cockpit.dist4Stop = new SceneObject("To the mark", panel).Add<MarkDistance>();
        mark.side = Write(panel, "Label", x, 26, 100, Look.LabelSize, Look.Dim);
        LUIDistanceUsingYardText left = mark.distance = mark.Object.Add<LUIDistanceUsingYardText>();
        left.InMetres = true;
        // The label has room beside 17 km, too.
        left.kiloPart = Write(panel, "Kilometres", right - 111, 26, 28, 22, Look.Bright, Align.Right, bold: true);
        left.integralPart = Write(panel, "Metres", right - 83, 26, 41, 22, Look.Bright, Align.Right, bold: true);
        left.point = Write(panel, "Point", right - 41, 26, 6, 13, Look.Dim);
        left.point.Value = ".";
        left.decimalPart = Write(panel, "Millimetres", right - 37, 26, 24, 13, Look.Dim);
        left.unitMeter = Write(panel, "Unit", right - 14, 26, 14, 13, Look.Dim, Align.Right);
    }

    static BStopTime Time(SceneObject panel, float right)
    {
        BStopTime stopTime = new SceneObject("Time", panel).Add<BStopTime>();
        ZVTimeText time = stopTime.time = new SceneObject("Time", panel).Add<ZVTimeText>();
        time.Object.Place(Vector2.Zero, new(right - 90, 0), new(90, DrivePanelHeight));
        time.hours = Part(0);
        Colon(26);
        time.minutes = Part(32);
        Colon(58);
        time.seconds = Part(64);
        stopTime.kind = Write(panel, "Kind", right - 126, 104, 32, Look.LabelSize, Look.Dim, Align.Right);
        stopTime.text = Write(panel, "No time", right - 110, 104, 110, Look.BodySize, Look.Bright, Align.Right);
        return stopTime;

        Text Part(float x) => Write(time.Object, "Part", x, 102, 26, Look.TitleSize, Look.Bright, Align.Right, bold: true);

        void Colon(float x) => Write(time.Object, "Colon", x, 102, 6, Look.TitleSize, Look.Bright, Align.Center, bold: true).Value = ":";
    }

    static HelpText Help(SceneObject parent)
    {
        // As much as the narrowest window leaves between the track diagram and the clock.
        SceneObject space = new("Help", parent);
        space.Place(new(0.5f, 1), new(0, -20), new(400, 36));
        (Image ground, Text text) = Plate(space, "Ground", new(0.5f), Vector2.Zero, 36, Look.Glass, 14);
        ground.Object.Add<PanelFit>();
        ground.CornerRadius = 18;
        ground.Object.Get<ContentFitter>()!.Margin = new(40, 0);
        HelpText help = ground.Object.Add<HelpText>();
        (help.background, help.text) = (ground, text);
        (help.Paper, help.OnPaper) = (board, Look.OnAccent);
        text.Value = "cockpit_help_auto";
        return help;
    }
}
