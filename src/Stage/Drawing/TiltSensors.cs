using SDL;
using Stage.Device;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Tells how the device is held: by its gyroscope, if it has one, and by the arrow keys.</summary>
sealed unsafe class TiltSensors : IDisposable
{
    readonly ArrowTilt keys = new();
    readonly Attitude attitude = new();
    readonly SDL_Sensor* gyroscope;
    readonly SDL_Sensor* accelerometer;

    /// <summary>From what the sensors call right and up to what the player does, once he has turned the device.</summary>
    Quaternion turned = Quaternion.Identity;

    public TiltSensors()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR))
            return;
        gyroscope = Open(SDL_SensorType.SDL_SENSOR_GYRO);
        accelerometer = Open(SDL_SensorType.SDL_SENSOR_ACCEL);
    }

    /// <summary>Takes note of how the device's screen is turned.</summary>
    /// <param name="natural">How it is when the sensors' axes lie along its edges as the player sees them.</param>
    public void Orient(SDL_DisplayOrientation natural, SDL_DisplayOrientation now)
    {
        Tilt.Orientation = now switch
        {
            SDL_DisplayOrientation.SDL_ORIENTATION_PORTRAIT => Orientation.Portrait,
            SDL_DisplayOrientation.SDL_ORIENTATION_LANDSCAPE => Orientation.LandscapeLeft,
            SDL_DisplayOrientation.SDL_ORIENTATION_PORTRAIT_FLIPPED => Orientation.PortraitUpsideDown,
            SDL_DisplayOrientation.SDL_ORIENTATION_LANDSCAPE_FLIPPED => Orientation.LandscapeRight,
            _ => Orientation.Unknown,
        };
        turned = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (QuarterTurns(now) - QuarterTurns(natural)) * MathF.PI / 2);
    }

    public void Poll()
    {
        Vector3 turning = default, pull = default;
        if (gyroscope is not null && SDL_GetSensorData(gyroscope, &turning.X, 3))
            attitude.Turn(Vector3.Transform(turning, turned), Clock.RealDelta);
        if (gyroscope is not null && accelerometer is not null && SDL_GetSensorData(accelerometer, &pull.X, 3))
            attitude.Level(Vector3.Transform(pull, turned));
        keys.Poll();
        Tilt.Attitude = attitude.Rotation * Tilt.Attitude;
    }

    public void Dispose()
    {
        SDL_CloseSensor(gyroscope);
        SDL_CloseSensor(accelerometer);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR);
    }

    /// <summary>Counter-clockwise, from a device that is held upright.</summary>
    static int QuarterTurns(SDL_DisplayOrientation orientation) => orientation switch
    {
        SDL_DisplayOrientation.SDL_ORIENTATION_LANDSCAPE => 1,
        SDL_DisplayOrientation.SDL_ORIENTATION_PORTRAIT_FLIPPED => 2,
        SDL_DisplayOrientation.SDL_ORIENTATION_LANDSCAPE_FLIPPED => 3,
        _ => 0,
    };

    static SDL_Sensor* Open(SDL_SensorType type)
    {
        using SDLArray<SDL_SensorID>? sensors = SDL_GetSensors();
        for (int i = 0; i < sensors?.Count; i++)
            if (SDL_GetSensorTypeForID(sensors[i]) == type)
                return SDL_OpenSensor(sensors[i]);
        return null;
    }
}
