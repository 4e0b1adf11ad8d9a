using Stage.Device;
using Stage.Scene;

namespace Stage.Drawing;

/// <summary>What a camera sees between two distances ahead of it.</summary>
readonly struct Lens
{
    readonly Vector3 right;
    readonly Vector3 up;
    readonly Vector3 ahead;
    readonly float near;
    readonly float far;
    readonly Vector2 slopes;
    readonly Vector2 slants;
    readonly float pixelsAtOneMetre;

    public Lens(Camera camera, float near, float far)
    {
        (this.near, this.far) = (near, far);
        Eye = camera.Transform.Position;
        (right, up, ahead) = (camera.Transform.Right, camera.Transform.Up, camera.Transform.Forward);
        float half = MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        slopes = new(half * camera.Aspect, half);
        slants = new(MathF.Sqrt(1 + slopes.X * slopes.X), MathF.Sqrt(1 + slopes.Y * slopes.Y));
        pixelsAtOneMetre = Display.Height / (2 * half);
        float depth = far - near;
        Matrix4x4 projection = new(
            1 / slopes.X, 0, 0, 0,
            0, 1 / slopes.Y, 0, 0,
            0, 0, (far + near) / depth, 1,
            0, 0, -2 * far * near / depth, 0);
        ToScreen = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(camera.Transform.Rotation)) * projection;
    }

    public Vector3 Eye { get; }

    /// <summary>Takes places in the world, as seen from the eye, to the screen.</summary>
    public Matrix4x4 ToScreen { get; }

    /// <summary>Whether any of a ball shows, and is wider than so many pixels. Its middle is seen from the eye.</summary>
    public bool Shows(Vector3 middle, float radius, float pixels)
    {
        float depth = Vector3.Dot(middle, ahead);
        return depth > near - radius && depth < far + radius
            && MathF.Abs(Vector3.Dot(middle, right)) < depth * slopes.X + radius * slants.X
            && MathF.Abs(Vector3.Dot(middle, up)) < depth * slopes.Y + radius * slants.Y
            && 2 * radius * pixelsAtOneMetre > pixels * depth;
    }
}
