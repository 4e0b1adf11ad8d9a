using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>Tells when a control was tapped so many times in quick succession, and not again until the taps have paused.</summary>
public sealed class ZVMultiTapHandler : Component, IPointerDown, IPointerClick
{
    double _lastTap;

    public event Action? Action;

    public event Action<ZVMultiTapHandler>? ActionWithHandler;

    public int tapCount { get; private set; }

    public int RequiredTapCount { get; set; } = 3;

    /// <summary>The longest pause between two taps, in real seconds.</summary>
    public float ResetTime { get; set; } = 0.5f;

    public void PointerDown(Pointer pointer) => ForgetOldTaps();

    public void PointerClick(Pointer pointer)
    {
        if (!Enabled)
            return;
        ForgetOldTaps();
        _lastTap = Clock.Now;
        tapCount++;
        if (tapCount != RequiredTapCount)
            return;
        Action?.Invoke();
        ActionWithHandler?.Invoke(this);
    }

    void ForgetOldTaps()
    {
        if (Clock.Now - _lastTap > ResetTime)
            tapCount = 0;
    }
}
