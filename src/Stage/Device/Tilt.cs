namespace Stage.Device;

/// <summary>How the device is held.</summary>
public enum Orientation
{
    Unknown,
    Portrait,
    PortraitUpsideDown,
    LandscapeLeft,
    LandscapeRight,
    FaceUp,
    FaceDown,
}

/// <summary>The device's attitude. On a machine without a gyroscope the arrow keys act as one.</summary>
public static class Tilt
{
    public static bool Available => true;

    public static Quaternion Attitude { get; internal set; } = Quaternion.Identity;

    public static Orientation Orientation { get; internal set; } = Orientation.Unknown;
}
