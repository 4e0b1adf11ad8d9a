using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>The overlay that is always visible while driving.</summary>
public sealed class CanvasSystem : Component, IBack
{
    const float HalfDigitWidth = 8;

    Action? CallMenu;

    public ZVTimeText time { get; set; } = null!;

    /// <summary>How fast time passes.</summary>
    public Text speed { get; set; } = null!;

    /// <summary>One mode faster, as soon as a press gets long.</summary>
    public ZVPointerHandler FFUP { get; set; } = null!;

    public ZVLongPressHandler FFUS { get; set; } = null!;

    /// <summary>One mode slower; a long press returns to normal time.</summary>
    public ZVPointerHandler FFDW { get; set; } = null!;

    public ZVLongPressHandler FFBS { get; set; } = null!;

    /// <summary>One mode faster while it is held, and two modes.</summary>
    public OverlayHold FFUPTemp4 { get; set; } = null!;

    public OverlayHold FFUPTemp60 { get; set; } = null!;

    /// <summary>Shows and hides the track diagram.</summary>
    public ZVPointerHandler Map { get; set; } = null!;

    /// <summary>Changes between normal and fourfold time, while the train stands at a stop.</summary>
    public ZVPointerHandler ff { get; set; } = null!;

    public ZVPointerHandler menu { get; set; } = null!;

    /// <summary>Draws the track diagram.</summary>
    public ZVLine2DSystem circuitGraph { get; set; } = null!;

    public ViewManager ViewManager { get; set; } = null!;

    /// <summary>The clock with what stands beside it, and the buttons below.</summary>
    public UiRect infoPanel { get; set; } = null!;

    public UiRect buttonPanel { get; set; } = null!;

    /// <summary>Both, and what stands on them: in the same order from the edge of the screen on either side.</summary>
    public UiRect[] panels { get; set; } = [];

    /// <param name="CallMenu">Opens the menu.</param>
    /// <param name="PremireSelected">Gives the focus to a vehicle.</param>
    /// <param name="FF">Goes one mode faster or slower, by the sign; 0 returns to normal time.</param>
    /// <param name="FFToggle">Changes between normal and fourfold time.</param>
    public void SetActions(Action CallMenu, Action<PremireCandi> PremireSelected, Action<int> FF, Action FFToggle)
    {
        this.CallMenu = CallMenu;
        ViewManager.SetActions(PremireSelected);
        FFUP.onClick += () => FF(1);
        FFUS.onLongPress = _ => FF(1);
        FFDW.onClick += () => FF(-1);
        FFBS.onLongPress = _ => FF(0);
        FFUPTemp4.FF = FFUPTemp60.FF = FF;
        ff.onDown += FFToggle;
        menu.onDown += CallMenu;
        Map.onClick += () => circuitGraph.Object.Active = !circuitGraph.Object.Active;
    }

    /// <summary>A new scenario is being loaded.</summary>
    public void Reset()
    {
        ff.Object.Active = false;
        ViewManager.Close();
    }

    /// <summary>The player has taken to another vehicle.</summary>
    public void Show(PremireCandi vehicle) => ff.Object.Active = vehicle is Train { ato.applyStop: true };

    /// <summary>The train in focus stands at a stop.</summary>
    public void Stopped() => ff.Object.Active = true;

    /// <summary>It departs.</summary>
    public void Depart() => ff.Object.Active = false;

    /// <summary>The panels go to the left in landscape right, away from the driver's controls, and the track diagram to the other side.</summary>
    public void Layout(Orientation orientation, float duration)
    {
        float side = orientation == Orientation.LandscapeRight ? 0 : 1;
        panels.DOLR(side, duration);
        circuitGraph.Object.Get<DiagramPane>()!.Side = 1 - side;
    }

    public bool GoBack()
    {
        CallMenu?.Invoke();
        return true;
    }

    protected override void Update()
    {
        time.Value = TimeManager.Now;
        // The clock stays in the middle of its panel.
        time.Object.Rect.AnchoredPosition = new(time.HourHasOneDigit ? -HalfDigitWidth : 0, 0);
        speed.Value = FFManager.mode switch
        {
            FFManager.Mode.Pause => "×0",
            FFManager.Mode.Fourth => "×4",
            FFManager.Mode.Minute => "×60",
            FFManager.Mode.Minutes4 => "×240",
            _ => "×1",
        };
    }
}
