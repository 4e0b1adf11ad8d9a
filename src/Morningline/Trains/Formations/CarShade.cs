using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>Lets a car grow dark as it enters a tunnel, and light again as it leaves.</summary>
sealed class CarShade(SceneObject body)
{
    const double LookEveryMetres = 4;

    /// <summary>Nobody saw the car come here from farther away.</summary>
    const double JumpMetres = 40;

    const float SecondsToFade = 0.5f;

    readonly Solid[] parts = [.. body.GetDownwards<Solid>(inactiveToo: true)];
    ZPoint seenAt = new(double.PositiveInfinity, 0, 0);
    float wanted = 1;
    float sky = 1;

    /// <param name="skyAt">How much of the sky one sees from a place.</param>
    public void Follow(in ZPoint place, Func<ZPoint, float> skyAt)
    {
        double moved2 = ZVCoordinateUtil.distXZ2D(place, seenAt);
        if (moved2 > LookEveryMetres * LookEveryMetres)
        {
            (seenAt, wanted) = (place, skyAt(place));
            if (moved2 > JumpMetres * JumpMetres)
                SetSky(wanted);
        }
        if (sky != wanted)
            SetSky(sky + Math.Clamp(wanted - sky, -Clock.Delta / SecondsToFade, Clock.Delta / SecondsToFade));
    }

    /// <summary>Switches the lamps on or off that light the car.</summary>
    public void SwitchLamps(bool on)
    {
        foreach (Solid part in parts)
            part.Lamplight = on ? 1 : 0;
    }

    void SetSky(float value)
    {
        sky = value;
        foreach (Solid part in parts)
            part.Skylight = value;
    }
}
