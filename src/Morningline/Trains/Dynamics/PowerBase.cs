using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>An acceleration that follows what is asked of it after a delay, and no faster than its jerk allows.</summary>
/// <typeparam name="T">The kind of controller; the elements of one kind are reset together.</typeparam>
/// <param name="delayOn">Seconds until a change begins.</param>
/// <param name="jarkOn">How fast the acceleration grows a second, and <paramref name="jarkOff"/> how fast it falls, in km/h/s.</param>
public class PowerBase<T>(T mascon, float delayOn, float jarkOn, float jarkOff) where T : Mascon
{
    readonly Component host = LCoroutine.Host(typeof(T).Name);
    float accelInput;
    float accelDest;

    protected T mascon { get; } = mascon;

    public float accel { get; private set; }

    /// <summary>Without power the element lets go.</summary>
    public bool power { get; set; }

    public void CalcDelayAccel(float asked, float dt)
    {
        float input = power ? asked : 0;
        if (input != accelInput)
        {
            accelInput = input;
            HeadFor(input);
        }
        accel = accel < accelDest ? MathF.Min(accel + jarkOn * dt, accelDest) : MathF.Max(accel - jarkOff * dt, accelDest);
    }

    /// <summary>Stands apart, since a call that waits asks for memory, and most steps change nothing.</summary>
    void HeadFor(float dest)
    {
        if (delayOn > 0)
            LCoroutine.CallWaitForSeconds(host, delayOn, () => accelDest = dest);
        else
            accelDest = dest;
    }

    public virtual void Reset()
    {
        Stage.Motion.Coroutines.StopAll(host);
        accelInput = accelDest = accel = 0;
    }
}
