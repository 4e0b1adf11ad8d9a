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

    public TiltSensors()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_SENSOR))
            return;
        gyroscope = Open(SDL_SensorType.SDL_SENSOR_GYRO);
        accelerometer = Open(SDL_SensorType.SDL_SENSOR_ACCEL);
    }

    public void Poll()
    {
        Vector3 turning = default, pull = default;
        if (gyroscope is not null && SDL_GetSensorData(gyroscope, &turning.X, 3))
            attitude.Turn(turning, Clock.RealDelta);
        if (gyroscope is not null && accelerometer is not null && SDL_GetSensorData(accelerometer, &pull.X, 3))
            attitude.Level(pull);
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
