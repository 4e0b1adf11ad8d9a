using Morningline.Trains;

namespace Morningline.Game;

/// <summary>The flying craft's brake: one deceleration for each notch, whatever the speed.</summary>
public sealed class UFOBrake(UFO01Mascon mascon) : PowerBase<UFO01Mascon>(mascon, delayOn: 0.5f, jarkOn: 5, jarkOff: 5)
{
    /// <summary>In km/h/s, by the notch's serial.</summary>
    static readonly float[] decelerations = [18.55f, 7.35f, 3.85f, 1.4f];

    public void CalcAccel(float dt) =>
        CalcDelayAccel(mascon.Notch.mode == PMode.Brake ? decelerations[mascon.Notch.serial] : 0, dt);
}
