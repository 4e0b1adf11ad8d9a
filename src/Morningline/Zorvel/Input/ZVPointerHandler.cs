using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>
/// The button behind nearly every control. It sounds once a press: as the pointer comes down when that is all it tells of,
/// otherwise on the click.
/// </summary>
public class ZVPointerHandler : Component, IPointerDown, IPointerClick
{
    ZVPointerEventSound? sound;
    bool buttonWouldPlay;

    public event Action? onDown;

    public event Action? onClick;

    public event Action<ZVPointerHandler>? onDownWithHander;

    public event Action<ZVPointerHandler>? onClickWithHander;

    public bool interactable
    {
        get => Enabled;
        set
        {
            Enabled = value;
            Object.Get<Button>()?.Interactable = value;
        }
    }

    /// <summary>The sound of this press, for callbacks to choose; a negative one is silent. Each press starts with the first.</summary>
    public int soundIndex
    {
        get => sound?.index ?? 0;
        set => sound?.index = value;
    }

    bool TellsOfDown => onDown is not null || onDownWithHander is not null;

    bool TellsOfClick => onClick is not null || onClickWithHander is not null;

    protected override void Awake()
    {
        sound = Object.Get<ZVPointerEventSound>();
        buttonWouldPlay = Object.Get<Button>() is not { LayoutClick: null };
    }

    public virtual void PointerDown(Pointer pointer)
    {
        if (!Enabled || !TellsOfDown)
            return;
        soundIndex = 0;
        onDown?.Invoke();
        onDownWithHander?.Invoke(this);
        if (!TellsOfClick)
            sound?.Play();
    }

    public virtual void PointerClick(Pointer pointer)
    {
        if (!Enabled)
            return;
        if (TellsOfClick)
        {
            soundIndex = 0;
            onClick?.Invoke();
            onClickWithHander?.Invoke(this);
            if (!buttonWouldPlay)
                sound?.Play();
        }
        else if (!TellsOfDown)
        {
            sound?.Play();
        }
    }
}
