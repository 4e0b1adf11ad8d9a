using Morningline.Game;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What the player drives with: the controller, the reverser, and the buttons above.</summary>
static class CabControls
{
    public const float ControllerWidth = 128;

    const float NotchHeight = 32;
    const float ButtonHeight = 40;
    const float ReverserWidth = 72;
    const float ReverserNotchHeight = 36;

    const float SpaceAtEnds = 10;

    /// <summary>Farther than any window is wide: who brakes in a hurry holds the handle wherever his finger strays.</summary>
    const float FingerStray = 5000;

    public static void Build(CockpitTB cockpit)
    {
        (cockpit.mascon, cockpit.notch) = Controller<MasconTBStandard>(cockpit.Object, MasconTBStandard.All);
        cockpit.effort = AddEffortBar(cockpit.mascon.Object);
        LayReverser(cockpit);
        float top = Look.WindowMargin + cockpit.mascon.Object.Rect.SizeDelta.Y + Look.Gap;
        (cockpit.Auto, cockpit.AutoLit) = ChoiceButton(cockpit.Object, "Auto", new(Look.WindowMargin, top), "cab_auto");
        (cockpit.Omission, cockpit.OmissionLit) = ChoiceButton(cockpit.Object, "Omission", new(Look.WindowMargin + (ControllerWidth + Look.Gap) / 2, top), "cab_omission");
        cockpit.controls = [cockpit.mascon.Object.Rect, cockpit.reverser.Object.Rect, cockpit.atoState.Object.Rect, cockpit.Auto.Object.Rect, cockpit.Omission.Object.Rect];
    }

    /// <summary>A controller in the lower left corner, with a place and a coloured mark for each notch.</summary>
    public static (T Lever, LeverScale Scale) Controller<T>(SceneObject screen, IReadOnlyList<Notch> notches) where T : Mascon, new()
    {
        SceneObject panel = Look.Panel(screen, "Mascon", Vector2.Zero, new(Look.WindowMargin), new(ControllerWidth, notches.Count * NotchHeight + 2 * SpaceAtEnds)).Object;
        T lever = panel.Add<T>();
        LeverScale scale = panel.Add<LeverScale>();
        scale.InForce = new(22, true, Look.Bright, 22, 1);
        scale.Other = new(13, false, Look.Dim, 13, 0.55f);
        LayNotches(lever, scale, notches, NotchHeight, 98);
        scale.marks = new Image[notches.Count];
        for (int i = 0; i < notches.Count; i++)
        {
            Image mark = scale.marks[i] = new SceneObject("Mark", panel).Add<Image>();
            mark.Object.Place(new(0, 1), new(12, -SpaceAtEnds - (i + 0.5f) * NotchHeight + 1.5f), new(scale.Other.MarkWidth, 3));
            mark.Color = notches[i].color.WithAlpha(scale.Other.MarkAlpha);
            mark.CornerRadius = 1.5f;
            scale.names[i].Object.Rect.AnchoredPosition += new Vector2(40, 0);
        }

        SceneObject grip = new("Handle", panel);
        lever.handle = grip.Place(new(0.5f), Vector2.Zero, new(46, 44));
        Image metal = grip.Add<Image>();
        (metal.Color, metal.LowerColor, metal.CornerRadius) = (Look.Bright, Color.Rgb(168, 176, 186), 8);
        Image groove = new SceneObject("Groove", grip).Add<Image>();
        groove.Object.Place(new(0.5f), Vector2.Zero, new(26, 3));
        groove.Color = Color.Rgb(90, 100, 112);
        return (lever, scale);
    }

    /// <summary>Grows from the middle of the neutral notch, along the panel's edge.</summary>
    static EffortBar AddEffortBar(SceneObject panel)
    {
        EffortBar effort = panel.Add<EffortBar>();
        effort.NotchHeight = NotchHeight;
        (effort.PowerNotches, effort.BrakeNotches) = (MasconTBStandard.P4.serial - MasconTBStandard.NT.serial, MasconTBStandard.NT.serial);
        (effort.PowerColor, effort.BrakeColor) = (MasconTBStandard.P4.color, MasconTBStandard.B7.color);
        effort.bar = new SceneObject("Effort", panel).Add<Image>();
        effort.bar.Object.Place(new(0, 1), new(6, -SpaceAtEnds - (MasconTBStandard.NT.serial + 0.5f) * NotchHeight), new(4, 0));
        effort.bar.CornerRadius = 2;
        return effort;
    }

    static void LayReverser(CockpitTB cockpit)
    {
        Vector2 size = new(ReverserWidth, 3 * ReverserNotchHeight + 2 * SpaceAtEnds);
        SceneObject panel = Look.Panel(cockpit.Object, "Reverser", Vector2.Zero, new(Look.WindowMargin + ControllerWidth + Look.Gap, Look.WindowMargin), size).Object;
        Image grip = new SceneObject("Handle", panel).Add<Image>();
        cockpit.reverser = panel.Add<Reverser>();
        cockpit.reverser.handle = grip.Object.Place(new(0.5f), Vector2.Zero, new(ReverserWidth - 2 * SpaceAtEnds, ReverserNotchHeight - 4));
        (grip.Color, grip.LowerColor, grip.CornerRadius) = (Look.Bright, Color.Rgb(168, 176, 186), 7);
        LeverScale scale = cockpit.direction = panel.Add<LeverScale>();
        scale.InForce = new(17, true, Look.OnAccent, 0, 0);
        scale.Other = new(14, false, Look.Dim, 0, 0);
        LayNotches(cockpit.reverser, scale, [Trains.Reverser.FW, Trains.Reverser.NT, Trains.Reverser.RV], ReverserNotchHeight, ReverserWidth / 2);
        foreach (Text name in scale.names)
            name.Align = Align.Center;

        Image state = Look.Panel(cockpit.Object, "State", Vector2.Zero, new(Look.WindowMargin + ControllerWidth + Look.Gap, Look.WindowMargin + size.Y + Look.Gap), new(ReverserWidth, ButtonHeight));
        cockpit.atoState = state.Object.Add<BATOState>();
        cockpit.atoState.background = state;
        cockpit.atoState.text = Look.Label(state.Object, "Text", new(0.5f), Vector2.Zero, new(ReverserWidth, ButtonHeight), 13, Look.Bright, Align.Center, bold: true);
    }

    /// <summary>Gives a lever its places from top to bottom, each with its name.</summary>
    static void LayNotches(Mascon lever, LeverScale scale, IReadOnlyList<Notch> notches, float notchHeight, float handleX)
    {
        SceneObject panel = lever.Object;
        lever.click = Look.NotchSound;
        lever.notchTransforms = new UiRect[notches.Count];
        scale.names = new Text[notches.Count];
        for (int i = 0; i < notches.Count; i++)
        {
            float middle = -SpaceAtEnds - (i + 0.5f) * notchHeight;
            float above = notchHeight / 2 + (i == 0 ? FingerStray : 0);
            float below = notchHeight / 2 + (i == notches.Count - 1 ? FingerStray : 0);
            UiRect place = lever.notchTransforms[i] = new SceneObject(notches[i].name, panel).Rect;
            place.AnchorMin = place.AnchorMax = new(0, 1);
            place.SizeDelta = new(2 * FingerStray, above + below);
            place.Pivot = new(0.5f, below / (above + below));
            place.AnchoredPosition = new(handleX, middle);
            Text name = scale.names[i] = Look.Label(panel, "Name", new(0, 1), new(0, middle + notchHeight / 2), new(panel.Rect.SizeDelta.X, notchHeight), scale.Other.Height, scale.Other.Ink);
            name.Value = notches[i].name;
        }
    }

    /// <summary>A button that is lit while what it chooses is in force.</summary>
    static (ZVPointerHandler Button, SceneObject Lit) ChoiceButton(SceneObject parent, string name, Vector2 position, string key)
    {
        Vector2 size = new((ControllerWidth - Look.Gap) / 2, ButtonHeight);
        Image button = Look.Panel(parent, name, Vector2.Zero, position, size);
        Look.Label(button.Object, "Text", new(0.5f), Vector2.Zero, size, 14, Look.Bright, Align.Center).Says(key);
        SceneObject lit = button.AddLitCover(key, 14);
        return (button.AddButton<ZVPointerHandler>(), lit);
    }
}
