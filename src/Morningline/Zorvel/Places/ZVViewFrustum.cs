using Stage.Scene;
using Stage.World;

namespace Morningline.Zorvel;

/// <summary>Tells what a camera sees, as of the last frame.</summary>
public sealed class ZVViewFrustum : Component
{
    /// <summary>How a box lies to what the camera sees.</summary>
    public enum State
    {
        INSIDE,
        OUTSIDE,
        INTERSECTING,
    }

    /// <summary>Near, far, left, right, top and bottom.</summary>
    readonly Plane[] planes = new Plane[6];

    public Camera camera { get; set; } = null!;

    /// <summary>Where a box along the axes of the world lies.</summary>
    public State CheckBox(Vector3 boxCenter, Vector3 boxHalfSize)
    {
        State state = State.INSIDE;
        foreach (ref readonly Plane plane in planes.AsSpan())
        {
            float distance = plane.d + Vector3.Dot(plane.n, boxCenter);
            float reach = Vector3.Dot(plane.n * plane.coeff, boxHalfSize);
            if (distance - reach >= 0)
                return State.OUTSIDE;
            if (distance + reach > 0)
                state = State.INTERSECTING;
        }
        return state;
    }

    /// <summary>Turns a vector about an axis, by radians.</summary>
    public static Vector3 RotateForAxis(Vector3 v, Vector3 axis, float angle) =>
        Vector3.Transform(v, Quaternion.CreateFromAxisAngle(axis, angle));

    protected override void Update()
    {
        Transform eye = camera.Transform;
        (Vector3 place, Vector3 ahead, Vector3 right, Vector3 up) = (eye.Position, eye.Forward, eye.Right, eye.Up);
        float upwards = camera.FieldOfView * MathF.PI / 360;
        float sideways = MathF.Atan(MathF.Tan(upwards) * camera.Aspect);
        planes[0] = Plane.Create(place + ahead * camera.Near, -ahead);
        planes[1] = Plane.Create(place + ahead * camera.Far, ahead);
        planes[2] = Plane.Create(place, RotateForAxis(-right, up, -sideways));
        planes[3] = Plane.Create(place, RotateForAxis(right, up, sideways));
        planes[4] = Plane.Create(place, RotateForAxis(up, right, -upwards));
        planes[5] = Plane.Create(place, RotateForAxis(-up, right, upwards));
    }

    /// <summary>One side of what the camera sees: a point x lies beyond it when n · x + d is positive.</summary>
    public readonly record struct Plane(Vector3 n, float d, Vector3 coeff)
    {
        /// <summary>A plane through a point; its normal points out of the view.</summary>
        public static Plane Create(Vector3 position, Vector3 normal) =>
            new(normal, -Vector3.Dot(position, normal), new(PosNeg(normal.X), PosNeg(normal.Y), PosNeg(normal.Z)));

        public static float PosNeg(float x) => x >= 0 ? 1 : -1;
    }
}
