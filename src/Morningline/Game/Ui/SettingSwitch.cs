using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Switches a setting on and off.</summary>
public sealed class SettingSwitch : ZVPointerHandler
{
    const float SlideSeconds = 0.12f;

    public ZPlayerPrefsToggled setting { get; set; } = null!;

    /// <summary>Slides to the right when the setting is on.</summary>
    public UiRect knob { get; set; } = null!;

    /// <summary>Seen while it is on.</summary>
    public Image lit { get; set; } = null!;

    protected override void Awake()
    {
        base.Awake();
        Show(setting.v, 0);
        onClick += () => Show(setting.toggled, SlideSeconds);
    }

    void Show(bool on, float duration)
    {
        lit.Object.Active = on;
        knob.DOLR(on ? 1 : 0, duration);
    }
}
