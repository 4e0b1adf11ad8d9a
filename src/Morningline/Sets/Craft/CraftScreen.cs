using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The flying craft's panel: controller, speed and height.</summary>
static class CraftScreen
{
    const float ButtonHeight = 40;
    const float MeterHeight = 104;

    const float Baseline = 19;

    /// <summary>In heights of a character.</summary>
    const float BoxBelowBaseline = 0.13f;

    public static UICockpit Build()
    {
        UICockpit cockpit = Look.Screen("UFO panel", order: 0, active: false).Add<UICockpit>();
        (cockpit.mascon, cockpit.scale) = CabControls.Controller<UFO01Mascon>(cockpit.Object, UFO01Mascon.All);
        float leverHeight = cockpit.mascon.Object.Rect.SizeDelta.Y;
        cockpit.calibrate = Button("Calibrate", 0, "craft_tilt");
        cockpit.reset = Button("Reset", 1, "craft_reset");

        SceneObject meters = Look.Panel(cockpit.Object, "Meters", new(0.5f, 0), new(0, Look.WindowMargin), new(380, MeterHeight)).Object;
        cockpit.speed = Meter(meters, "craft_speed", 18, 170, 52);
        cockpit.height = Meter(meters, "craft_height", 206, 156, 34);
        return cockpit;

        ZVPointerHandler Button(string name, int row, string key)
        {
            Vector2 size = new(CabControls.ControllerWidth, ButtonHeight);
            Vector2 position = new(Look.WindowMargin, Look.WindowMargin + leverHeight + Look.Gap + row * (ButtonHeight + Look.Gap));
            Image button = Look.Panel(cockpit.Object, name, Vector2.Zero, position, size);
            Look.Label(button.Object, "Text", new(0.5f), Vector2.Zero, size, Look.BodySize, Look.Bright, Align.Center).Says(key);
            return button.AddButton<ZVPointerHandler>();
        }
    }

    /// <summary>A whole number below its name. Its parts stand side by side.</summary>
    static ZNumFixedText Meter(SceneObject parent, string key, float x, float width, float size)
    {
        Look.Label(parent, "Label", new(0, 1), new(x, -12), new(width, 16), Look.LabelSize, Look.Dim).Says(key);
        SceneObject row = new(key, parent);
        row.Place(Vector2.Zero, new(x, Baseline - BoxBelowBaseline * size), new(width, size));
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
