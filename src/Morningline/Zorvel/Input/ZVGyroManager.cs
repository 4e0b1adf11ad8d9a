using Stage.Device;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>How far the device is tilted from where it was held when it was calibrated, smoothed.</summary>
public sealed class ZVGyroManager
{
    const float ShareAStep = 0.1f;

    readonly bool available = Tilt.Available;
    Quaternion baseRotationDest = Quaternion.Identity;
    Quaternion baseRotation = Quaternion.Identity;

    public ZVGyroManager()
    {
        if (available)
            Calibrate(ease: false);
    }

    /// <summary>The pitch in degrees.</summary>
    public float angX { get; private set; }

    /// <summary>The yaw less the roll, in degrees: the device can be turned like a wheel however steeply it is held.</summary>
    public float angZ { get; private set; }

    /// <summary>The attitude as seen from the rest attitude.</summary>
    public Quaternion rotation { get; private set; } = Quaternion.Identity;

    /// <summary>Makes the present attitude the rest attitude, at once or over some ten steps.</summary>
    public void Calibrate(bool ease)
    {
        // A gyroscope that has not measured yet gives zeros.
        Quaternion attitude = Tilt.Attitude.W == 0 ? Quaternion.Identity : Tilt.Attitude;
        baseRotationDest = Quaternion.Inverse(attitude);
        if (!ease)
            baseRotation = baseRotationDest;
        angX = 0;
        angZ = 0;
    }

    /// <summary>Called in each fixed step.</summary>
    public void Run()
    {
        if (!available)
            return;
        baseRotation = Quaternion.Lerp(baseRotation, baseRotationDest, ShareAStep);
        rotation = baseRotation * Tilt.Attitude;
        Vector3 angles = Angles.FromRotation(rotation);
        angX = Follow(angX, angles.X, DebugOptions.Current.GyroLerpX);
        angZ = ZVCoordinateUtil.AdjustedAngDegf(Follow(angZ, angles.Y - angles.Z, DebugOptions.Current.GyroLerpZ));
    }

    /// <summary>Goes a step of the shorter way round to an angle, at a rate per second.</summary>
    static float Follow(float angle, float target, float rate) =>
        angle + ZVCoordinateUtil.AdjustedAngDegf(target - angle) * Math.Clamp(rate * Clock.StepSeconds, 0, 1);
}
