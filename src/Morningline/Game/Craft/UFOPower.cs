using Morningline.Trains;

namespace Morningline.Game;

/// <summary>The flying craft's drive. It weakens with speed, but for the boost of the last notch.</summary>
public sealed class UFOPower(UFO01Mascon mascon) : PowerBase<UFO01Mascon>(mascon, delayOn: 0.5f, jarkOn: 5, jarkOff: 5)
{
    const float Boost = 10;

    public void CalcAccel(float speed, float dt) => CalcDelayAccel(Asked(speed), dt);

    float Asked(float speed)
    {
        if (mascon.Notch.mode != PMode.Power)
            return 0;
        float asked = speed switch
        {
            < 55 => 3.3f,
            < 75 => 181.5f / speed,
            _ => 13612.5f / (speed * speed),
        };
        return mascon.Notch == UFO01Mascon.P2 ? asked + Boost : asked;
    }
}
