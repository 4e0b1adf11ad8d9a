using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Tells the screens when the device turns from one landscape orientation to the other.</summary>
public sealed class DeviceOrientationDetector : Component
{
    const float SlideSeconds = 0.3f;

    Orientation PrevOrientation;

    /// <summary>Told of the orientation and of the seconds that the change may take. The first one applies at once.</summary>
    public Action<Orientation, float>? Changed { get; set; }

    protected override void Update()
    {
        Orientation orientation = getOrientation();
        if (orientation == PrevOrientation || orientation is not (Orientation.LandscapeLeft or Orientation.LandscapeRight))
            return;
        Changed?.Invoke(orientation, PrevOrientation == Orientation.Unknown ? 0 : SlideSeconds);
        PrevOrientation = orientation;
    }

    static Orientation getOrientation()
    {
        if (Tilt.Orientation != Orientation.Unknown)
            return Tilt.Orientation;
        return Display.Width < Display.Height ? Orientation.Portrait : Orientation.LandscapeLeft;
    }
}
