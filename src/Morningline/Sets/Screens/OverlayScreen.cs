using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The overlay: clock, fast-forward, views, the menu button and the track diagram.</summary>
static class OverlayScreen
{
    public const float Width = 344;
    public const float ButtonHeight = 32;
    public const float TextSize = 13;

    const float Top = 20;
    const float BarHeight = 47;
    const float ClockWidth = 136;
    const float MenuWidth = 48;

    /// <summary>How far below the window's edge the lowest row ends.</summary>
    public const float Bottom = Top + BarHeight + Look.WideGap + 2 * ButtonHeight + Look.Gap;

    static readonly Vector2 lowerRight = new(1, 0);
    static readonly Vector2 left = new(0, 0.5f);
    static readonly Vector2 right = new(1, 0.5f);
    static readonly Vector2 upperRight = Vector2.One;
    static readonly Vector2 middle = new(0.5f);

    public static CanvasSystem Build()
    {
        CanvasSystem overlay = Look.Screen("Overlay", order: 1, active: false).Add<CanvasSystem>();
        overlay.circuitGraph = OverlayDiagram.Build(overlay.Object);

        overlay.infoPanel = new SceneObject("Info", overlay.Object).Place(upperRight, new(-Look.WindowMargin, -Top), new(Width, BarHeight));
        overlay.time = Clock(overlay.infoPanel.Object);
        LayGameSpeed(overlay, overlay.infoPanel.Object);
        overlay.menu = MenuButton(overlay.infoPanel.Object);

        const float height = 2 * ButtonHeight + Look.Gap;
        overlay.buttonPanel = new SceneObject("Buttons", overlay.Object).Place(upperRight, new(-Look.WindowMargin, height - Bottom), new(Width, height));
        LayButtons(overlay, overlay.buttonPanel.Object);
        overlay.panels = [.. new[] { overlay.infoPanel, overlay.buttonPanel }.SelectMany(panel => panel.Object.Children.Select(part => part.Rect).Prepend(panel))];
        overlay.ViewManager = OverlayViews.Build(overlay.buttonPanel.Object);
        return overlay;
    }

    static ZVTimeText Clock(SceneObject parent)
    {
        Image panel = Look.Panel(parent, "Clock", right, new(ClockWidth - Width, 0), new(ClockWidth, BarHeight));
        ZVTimeText time = new SceneObject("Time", panel.Object).Add<ZVTimeText>();
        time.Object.Place(middle, Vector2.Zero, new(120, BarHeight));
        time.hours = Part("Hours", 0, 36);
        Part("Colon", 36, 8).Value = ":";
        time.minutes = Part("Minutes", 42, 36);
        Part("Colon", 78, 8).Value = ":";
        time.seconds = Part("Seconds", 84, 36);
        return time;

        Text Part(string name, float x, float width) =>
            Look.Label(time.Object, name, left, new(x, 0), new(width, BarHeight), Look.NumberSize, Look.Bright, Align.Center, bold: true);
    }

    static void LayGameSpeed(CanvasSystem overlay, SceneObject parent)
    {
        Image panel = Look.Panel(parent, "Speed", right, new(-MenuWidth - Look.Gap, 0), new(Width - ClockWidth - MenuWidth - 2 * Look.Gap, BarHeight));
        overlay.speed = Look.Label(panel.Object, "Speed", middle, Vector2.Zero, new(64, BarHeight), Look.BodySize + 1, Look.Bright, Align.Center, bold: true);
        Image slower = SpeedButton("Slower", "−", 0);
        overlay.FFDW = slower.AddButton<ZVPointerHandler>();
        overlay.FFBS = slower.Object.Add<ZVLongPressHandler>();
        Image faster = SpeedButton("Faster", "+", 1);
        overlay.FFUP = faster.AddButton<ZVPointerHandler>();
        overlay.FFUS = faster.Object.Add<ZVLongPressHandler>();

        Image SpeedButton(string name, string sign, float side)
        {
            Image button = new SceneObject(name, panel.Object).Add<Image>();
            button.Object.Place(new(side, 0.5f), Vector2.Zero, new(46, BarHeight));
            (button.Color, button.CornerRadius) = (Color.Clear, panel.CornerRadius);
            Look.Label(button.Object, "Sign", middle, Vector2.Zero, new(46, BarHeight), Look.TitleSize, Look.Bright, Align.Center).Value = sign;
            return button;
        }
    }

    static ZVPointerHandler MenuButton(SceneObject parent)
    {
        Image button = Look.Panel(parent, "Menu", right, Vector2.Zero, new(MenuWidth, BarHeight));
        for (int i = -1; i <= 1; i++)
        {
            Image bar = new SceneObject("Bar", button.Object).Add<Image>();
            bar.Object.Place(middle, new(0, i * 7), new(18, 2));
            bar.Color = Look.Bright;
        }
        return button.AddButton<ZVPointerHandler>();
    }

    static void LayButtons(CanvasSystem overlay, SceneObject parent)
    {
        Image forward = Button(parent, "Fast forward", -248, 96, "overlay_fast_forward");
        forward.Color = Look.Accent;
        forward.Object.Children[0].Get<Text>()!.Color = Look.OnAccent;
        overlay.ff = forward.AddButton<ZVPointerHandler>();
        overlay.ff.Object.Active = false;
        overlay.FFUPTemp4 = HoldButton("Hold", "overlay_hold", -168, 72, 1);
        overlay.FFUPTemp60 = HoldButton("Hold more", "overlay_hold_more", -72, 88, 2);
        overlay.Map = Button(parent, "Map", 0, 64, "overlay_map").AddButton<ZVPointerHandler>();

        OverlayHold HoldButton(string name, string key, float x, float width, int modes)
        {
            Image button = Button(parent, name, x, width, key);
            OverlayHold hold = button.Object.Add<OverlayHold>();
            (hold.Modes, hold.Lit) = (modes, button.AddLitCover(key, TextSize));
            // It is lit while it is held: no need to turn paler.
            button.Object.AddPointerFeedback().Get<PressTint>()!.Enabled = false;
            return hold;
        }
    }

    static Image Button(SceneObject parent, string name, float x, float width, string key)
    {
        Image button = Look.Panel(parent, name, lowerRight, new(x, 0), new(width, ButtonHeight));
        Look.Label(button.Object, "Text", middle, Vector2.Zero, new(width, ButtonHeight), TextSize, Look.Dim, Align.Center).Says(key);
        return button;
    }
}
