using Stage.Device;
using Stage.Scene;

namespace Stage.Ui;

/// <summary>Answers a press: its object, with everything below it, turns paler as long as a pointer holds it, and after a short tap for long enough to be seen.</summary>
public sealed class PressTint : Component, IPointerDown
{
    internal const float Opacity = 0.6f;

    const double ShortestSeconds = 0.1;

    double seenUntil;

    internal bool Shows => Running && (Pointers.IsHeld(Object) || Clock.Now < seenUntil);

    public void PointerDown(Pointer pointer) => seenUntil = Clock.Now + ShortestSeconds;
}
