namespace Stage.Drawing;

/// <summary>
/// How a device is held, put together from what its sensors feel. They count to the right, up, and towards the player;
/// the scene's third axis leads away from him.
/// </summary>
sealed class Attitude
{
    /// <summary>A gyroscope drifts, and a hand that moves feels like weight: only little by little does the one put the other right.</summary>
    const float LevellingPerFrame = 0.02f;

    public Quaternion Rotation { get; private set; } = Quaternion.Identity;

    /// <param name="turning">Radians a second about each axis, counter-clockwise.</param>
    public void Turn(Vector3 turning, float seconds)
    {
        Vector3 turned = new Vector3(-turning.X, -turning.Y, turning.Z) * seconds;
        if (turned.Length() is > 0 and var angle)
            Rotation = Quaternion.Normalize(Rotation * Quaternion.CreateFromAxisAngle(turned / angle, angle));
    }

    /// <param name="support">What keeps the device from falling: it points upwards while nobody moves it.</param>
    public void Level(Vector3 support)
    {
        Vector3 up = Vector3.Normalize(Vector3.Transform(support with { Z = -support.Z }, Rotation));
        Vector3 axis = Vector3.Cross(up, Vector3.UnitY);
        if (axis.Length() is > 1e-4f and var sine)
            Rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(axis / sine, MathF.Asin(MathF.Min(1, sine)) * LevellingPerFrame) * Rotation);
    }
}
