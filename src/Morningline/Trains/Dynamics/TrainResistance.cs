namespace Morningline.Trains;

/// <summary>What could hold a train back beyond its brake and the running resistance. Nothing asks it to, so it gives 0.</summary>
public sealed class TrainResistance(Mascon mascon) : PowerBase<Mascon>(mascon, delayOn: 0, jarkOn: 50, jarkOff: 10)
{
    public void CalcAccel(float dt) => CalcDelayAccel(0, dt);
}
