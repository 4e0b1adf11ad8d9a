using Morningline.Trains;

namespace Morningline.Game;

/// <summary>The flying craft's drive. It weakens with speed, but for the boost of the last notch.</summary>
public sealed class UFOPower(UFO01Mascon mascon) : PowerBase<UFO01Mascon>(mascon, delayOn: 0.5f, jarkOn: 5, jarkOff: 5)
{
    const float LastNotchBoost = 10;

    public void CalcAccel(float kmh, float dt) => CalcDelayAccel(AskedAccel(kmh), dt);

    float AskedAccel(float kmh)
    {
        if (mascon.Notch.mode != PMode.Power)
            return 0;
        float asked = kmh switch
        {
            < 55 => 3.3f,
            < 75 => 181.5f / kmh,
            _ => 13612.5f / (kmh * kmh),
        };
        return mascon.Notch == UFO01Mascon.P2 ? asked + LastNotchBoost : asked;
    }
}
