using Morningline.Zorvel;

namespace Morningline.Game;

/// <summary>A pop-up that asks for an OK.</summary>
public sealed class LUIAlert : LUIPopup
{
    Action? onUp;

    public ZVPointerHandler ok { get; set; } = null!;

    /// <param name="OkAct">Called at once when the player agrees.</param>
    /// <param name="Closed">Called once the panel has closed, whatever the player has chosen.</param>
    public void Show(Action OkAct, Action? Closed)
    {
        ok.onClick -= onUp;
        onUp = () =>
        {
            Close(true);
            OkAct();
        };
        ok.onClick += onUp;
        Show(Closed);
    }
}
