using Morningline.Game;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The flying craft's panel: controller, speed and height.</summary>
static class CraftScreen
{
    const float Width = 128;
    const float NotchHeight = 32;
    const float ButtonHeight = 40;
    const float MeterHeight = 104;

    /// <summary>The space at either end of the controller.</summary>
    const float End = 10;

    static readonly float leverHeight = UFO01Mascon.All.Count * NotchHeight + 2 * End;

    public static UICockpit Build()
    {
        UICockpit cockpit = Look.Screen("UFO panel", order: 0, active: false).Add<UICockpit>();
        Controller(cockpit);
        cockpit.calibrate = Button("Calibrate", 0, "craft_tilt");
        cockpit.reset = Button("Reset", 1, "craft_reset");

        SceneObject meters = Look.Panel(cockpit.Object, "Meters", new(0.5f, 0), new(0, Look.Edge), new(380, MeterHeight)).Object;
        cockpit.speed = Meter(meters, "craft_speed", 18, 170, 52);
        cockpit.height = Meter(meters, "craft_height", 206, 156, 34);
        return cockpit;

        ZVPointerHandler Button(string name, int row, string key)
        {
            Vector2 size = new(Width, ButtonHeight);
            Vector2 position = new(Look.Edge, Look.Edge + leverHeight + Look.Gap + row * (ButtonHeight + Look.Gap));
            Image button = Look.Panel(cockpit.Object, name, Vector2.Zero, position, size);
            Look.Label(button.Object, "Text", new(0.5f), Vector2.Zero, size, Look.BodySize, Look.Bright, Align.Center).Says(key);
            return button.Button<ZVPointerHandler>();
        }
    }

    static void Controller(UICockpit cockpit)
    {
        IReadOnlyList<Notch> notches = UFO01Mascon.All;
        SceneObject panel = Look.Panel(cockpit.Object, "Mascon", Vector2.Zero, new(Look.Edge), new(Width, leverHeight)).Object;
        UFO01Mascon lever = cockpit.mascon = panel.Add<UFO01Mascon>();
        LeverScale scale = cockpit.scale = panel.Add<LeverScale>();
        scale.InForce = new(22, true, Look.Bright, 22, 1);
        scale.Other = new(13, false, Look.Dim, 13, 0.55f);
        scale.names = new Text[notches.Count];
        scale.marks = new Image[notches.Count];
        lever.notchTransforms = new UiRect[notches.Count];
        for (int i = 0; i < notches.Count; i++)
        {
            Vector2 middle = new(12, (notches.Count / 2 - i) * NotchHeight);
            Image mark = scale.marks[i] = new SceneObject("Mark", panel).Add<Image>();
            mark.Object.Place(new(0, 0.5f), middle, new(scale.Other.MarkWidth, 3));
            mark.Color = notches[i].color.WithAlpha(scale.Other.MarkAlpha);
            mark.Corner = 1.5f;
            scale.names[i] = Look.Label(panel, "Name", new(0, 0.5f), middle with { X = 40 }, new(40, NotchHeight), scale.Other.Height, scale.Other.Ink);
            scale.names[i].Value = notches[i].name;
            // A finger that strays sideways still holds the handle.
            lever.notchTransforms[i] = new SceneObject(notches[i].name, panel).Place(new(0.5f), middle with { X = 34 }, new(320, NotchHeight));
        }
        lever.handle = Handle(panel);
    }

    static UiRect Handle(SceneObject panel)
    {
        Image metal = new SceneObject("Handle", panel).Add<Image>();
        (metal.Color, metal.LowerColor, metal.Corner) = (Look.Bright, Color.Rgb(168, 176, 186), 8);
        Image groove = new SceneObject("Groove", metal.Object).Add<Image>();
        groove.Object.Place(new(0.5f), Vector2.Zero, new(26, 3));
        groove.Color = Color.Rgb(90, 100, 112);
        return metal.Object.Place(new(0.5f), Vector2.Zero, new(46, 44));
    }

    /// <summary>A whole number below its name. Its parts stand side by side.</summary>
    static ZNumFixedText Meter(SceneObject parent, string key, float x, float width, float size)
    {
        Look.Label(parent, "Label", new(0, 1), new(x, -12), new(width, 16), Look.LabelSize, Look.Dim).Says(key);
        SceneObject row = new(key, parent);
        row.Place(Vector2.Zero, new(x, 12), new(width, size));
        ZNumFixedText number = row.Add<ZNumFixedText>();
        number.signPart = Part("Sign");
        number.kiloPart = Part("Thousands");
        number.integralPart = Part("Number");
        row.Add<ZLayoutGroup>();
        return number;

        Text Part(string name)
        {
            Text part = Look.Label(row, name, Vector2.Zero, Vector2.Zero, new(0, size), size, Look.Bright, bold: true);
            part.Object.Add<ContentFitter>();
            return part;
        }
    }
}
