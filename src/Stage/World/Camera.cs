using Stage.Device;
using Stage.Scene;

namespace Stage.World;

/// <summary>An eye in the scene: it sees along its object's z axis.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> all = [];

    /// <summary>Told each time that a camera has drawn its image, for who draws on top of it.</summary>
    public static event Action<Camera>? Drawn;

    /// <summary>The first running camera marked as main.</summary>
    public static Camera? Main => all.Find(static camera => camera.IsMain);

    public bool IsMain { get; set; }

    /// <summary>The vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Of what it sees there.</summary>
    public float HalfHeightAtOneMetre => MathF.Tan(FieldOfView * MathF.PI / 360);

    public float PixelAtOneMetre => 2 * HalfHeightAtOneMetre / Display.Height;

    /// <summary>The nearest and the farthest distance that it sees, in metres.</summary>
    public float Near { get; set; } = 0.3f;

    public float Far { get; set; } = 1000;

    /// <summary>Nothing that stands still comes so near to the eye, in metres. The more room there is, the better one tells a distant window from its wall.</summary>
    public float Clearance { get; set; }

    public float Aspect => Display.Width / (float)Display.Height;

    /// <summary>The layers that it sees, one bit each.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>The running cameras; each draws over the image of those before it.</summary>
    internal static IReadOnlyList<Camera> All => all;

    /// <summary>Whether an object lies on one of the camera's layers.</summary>
    internal bool Sees(SceneObject seen) => (Layers >> seen.Layer & 1) != 0;

    /// <summary>The world point seen at a place of the view, (0, 0) lower left to (1, 1) upper right, so many metres ahead.</summary>
    public Vector3 ViewportToWorld(Vector3 view)
    {
        float half = HalfHeightAtOneMetre * view.Z;
        Vector3 local = new((view.X * 2 - 1) * half * Aspect, (view.Y * 2 - 1) * half, view.Z);
        return Transform.Position + Vector3.Transform(local, Transform.Rotation);
    }

    /// <summary>Where a world point is seen: the place in the view, and the metres ahead.</summary>
    public Vector3 WorldToViewport(Vector3 world)
    {
        Vector3 local = Vector3.Transform(world - Transform.Position, Quaternion.Inverse(Transform.Rotation));
        float half = HalfHeightAtOneMetre * local.Z;
        return new(local.X / (half * Aspect) / 2 + 0.5f, local.Y / half / 2 + 0.5f, local.Z);
    }

    public Vector3 ScreenToWorld(Vector3 pixel) =>
        ViewportToWorld(new(pixel.X / Display.Width, pixel.Y / Display.Height, pixel.Z));

    public Vector3 WorldToScreen(Vector3 world)
    {
        Vector3 view = WorldToViewport(world);
        return new(view.X * Display.Width, view.Y * Display.Height, view.Z);
    }

    internal void TellDrawn() => Guard.Run(this, Drawn, static (camera, drawn) => drawn?.Invoke(camera));

    protected internal override void OnRunning(bool running)
    {
        if (running)
            all.Add(this);
        else
            all.Remove(this);
    }
}
