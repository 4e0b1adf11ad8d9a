using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A panel that goes away as soon as its back button is touched, or the dark beside it.</summary>
public abstract class PanelSheet : Component, IPointerDown, IBack
{
    /// <summary>None on a panel that goes away with its screen.</summary>
    public ZVPointerHandler? back { get; set; }

    /// <summary>The sheet itself, on a panel that darkens all around it.</summary>
    public UiRect? card { get; set; }

    public event Action? Closed;

    public void PointerDown(Pointer pointer)
    {
        if (card is not null && !card.Contains(pointer.Position))
            Close();
    }

    public bool GoBack()
    {
        if (back is not null)
            Close();
        return back is not null;
    }

    protected override void Awake() => back?.onDown += Close;

    void Close()
    {
        Object.Active = false;
        Closed?.Invoke();
    }
}
