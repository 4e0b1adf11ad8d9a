using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>Lets a car grow dark as it enters a tunnel, and light again as it leaves.</summary>
sealed class CarShade(SceneObject body)
{
    /// <summary>After so many metres, squared, one looks again.</summary>
    const double Stretch2 = 4 * 4;

    const float SecondsToFade = 0.5f;

    readonly Solid[] parts = [.. body.GetDownwards<Solid>(inactiveToo: true)];
    ZPoint seenAt = new(double.PositiveInfinity, 0, 0);
    float wanted = 1;
    float sky = 1;

    /// <param name="skyAt">How much of the sky one sees from a place.</param>
    public void Follow(in ZPoint place, Func<ZPoint, float> skyAt)
    {
        ZPoint way = place - seenAt;
        double way2 = way.x * way.x + way.z * way.z;
        if (way2 > Stretch2)
        {
            (seenAt, wanted) = (place, skyAt(place));
            // Nobody saw the car come here.
            if (way2 > 100 * Stretch2)
                Set(wanted);
        }
        if (sky != wanted)
            Set(sky + Math.Clamp(wanted - sky, -Clock.Delta / SecondsToFade, Clock.Delta / SecondsToFade));
    }

    /// <summary>Switches the lamps on or off that light the car.</summary>
    public void Light(bool on)
    {
        foreach (Solid part in parts)
            part.Lamps = on ? 1 : 0;
    }

    void Set(float value)
    {
        sky = value;
        foreach (Solid part in parts)
            part.Sky = value;
    }
}
