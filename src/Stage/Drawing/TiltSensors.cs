using SDL;
using Stage.Device;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Tells how the device is held: by its gyroscope, if it has one, and by the arrow keys.</summary>
sealed unsafe class TiltSensors : IDisposable
{
    /// <summary>A device that is held upright, and after each quarter turn counter-clockwise.</summary>
    static readonly (SDL_DisplayOrientation Screen, Orientation Device)[] quarterTurns =
    [
        (SDL_DisplayOrientation.SDL_ORIENTATION_PORTRAIT, Orientation.Portrait),
        (SDL_DisplayOrientation.SDL_ORIENTATION_LANDSCAPE, Orientation.LandscapeLeft),
        (SDL_DisplayOrientation.SDL_ORIENTATION_PORTRAIT_FLIPPED, Orientation.PortraitUpsideDown),
        (SDL_DisplayOrientation.SDL_ORIENTATION_LANDSCAPE_FLIPPED, Orientation.LandscapeRight),
    ];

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
        int turns = Array.FindIndex(quarterTurns, turn => turn.Screen == now);
        Tilt.Orientation = turns < 0 ? Orientation.Unknown : quarterTurns[turns].Device;
        turns -= Array.FindIndex(quarterTurns, turn => turn.Screen == natural);
        turned = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turns * MathF.PI / 2);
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

    static SDL_Sensor* Open(SDL_SensorType type)
    {
        using SDLArray<SDL_SensorID>? sensors = SDL_GetSensors();
        for (int i = 0; i < sensors?.Count; i++)
            if (SDL_GetSensorTypeForID(sensors[i]) == type)
                return SDL_OpenSensor(sensors[i]);
        return null;
    }
}
