using Stage.Scene;

namespace Stage.Ui;

/// <summary>Fades a UI object with everything below it, and may keep pointers from it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the controls react to pointers. Those that don't still cover what lies behind.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether pointers stop here at all, instead of reaching what lies behind.</summary>
    public bool CatchesPointers { get; set; } = true;
}
