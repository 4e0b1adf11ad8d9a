using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Lets time pass faster as long as a finger stays on it.</summary>
public sealed class OverlayHold : Component, IPointerDown, IPointerUp
{
    FFManager.Mode before;
    FFManager.Mode held;
    bool down;

    /// <summary>Goes one mode faster or slower, by the sign.</summary>
    public Action<int>? FF { get; set; }

    /// <summary>Seen while time passes faster because of it.</summary>
    public SceneObject Lit { get; set; } = null!;

    /// <summary>How many modes faster.</summary>
    public int Modes { get; set; } = 1;

    public void PointerDown(Pointer pointer)
    {
        (down, before) = (true, FFManager.mode);
        for (int i = 0; i < Modes; i++)
            FF?.Invoke(1);
        held = FFManager.mode;
    }

    public void PointerUp(Pointer pointer)
    {
        down = false;
        // A train that has departed meanwhile has already returned to normal time.
        if (FFManager.mode != held)
            return;
        for (FFManager.Mode mode = held; mode > before; mode--)
            FF?.Invoke(-1);
    }

    protected override void Update() => Lit.Active = down && FFManager.mode == held;
}
