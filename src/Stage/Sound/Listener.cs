using Stage.Scene;

namespace Stage.Sound;

/// <summary>The point from which the scene is heard.</summary>
public static class Listener
{
    /// <summary>How much of a sound from one side the head keeps from the other ear.</summary>
    const float HeadShadow = 0.7f;

    /// <summary>What carries the listener, as a rule the camera; without it the listener is at the world's origin and faces along z.</summary>
    public static Transform? Place { get; set; }

    /// <summary>How loud the left and the right ear hear a source that fades with the distance beyond <paramref name="near"/> metres.</summary>
    internal static Vector2 Loudness(Vector3 source, float near)
    {
        Vector3 way = Place?.ToLocal(source) ?? source;
        float distance = way.Length();
        // What sounds within one's own head has no side.
        float side = way.X / MathF.Max(distance, 1) * HeadShadow;
        return Vector2.Min(Vector2.One, new(1 - side, 1 + side)) * (near / MathF.Max(distance, near));
    }
}
