namespace Stage.Scene;

/// <summary>Where an object is, how it is turned and how large it is, relative to its parent and in the world. Metres, y up, z ahead, x to the right.</summary>
public class Transform(SceneObject owner)
{
    public SceneObject Object { get; } = owner;

    public virtual Vector3 LocalPosition { get; set; }

    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;

    public Vector3 LocalScale { get; set; } = Vector3.One;

    public Vector3 Position
    {
        get => Parent is { } parent ? parent.ToWorld(LocalPosition) : LocalPosition;
        set => LocalPosition = Parent is { } parent ? parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? parent.Rotation * LocalRotation : LocalRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Inverse(parent.Rotation) * value : value;
    }

    /// <summary>The rotation in the world as angles in degrees about x, y and z (<see cref="Angles"/>).</summary>
    public Vector3 EulerAngles
    {
        get => Angles.FromRotation(Rotation);
        set => Rotation = Angles.ToRotation(value);
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    internal Matrix4x4 WorldMatrix
    {
        get
        {
            // From the object upwards: added up from the root, what lies far from it would lose the millimetres.
            Matrix4x4 matrix = Matrix4x4.Identity;
            for (Transform? at = this; at is not null; at = at.Parent)
            {
                if (at.LocalScale != Vector3.One)
                    matrix *= Matrix4x4.CreateScale(at.LocalScale);
                if (!at.LocalRotation.IsIdentity)
                    matrix *= Matrix4x4.CreateFromQuaternion(at.LocalRotation);
                matrix.Translation += at.LocalPosition;
            }
            return matrix;
        }
    }

    Transform? Parent => Object.Parent?.Transform;

    public Vector3 ToWorld(Vector3 local)
    {
        Vector3 inParent = Vector3.Transform(local * LocalScale, LocalRotation) + LocalPosition;
        return Parent is { } parent ? parent.ToWorld(inParent) : inParent;
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Vector3 inParent = Parent is { } parent ? parent.ToLocal(world) : world;
        return Vector3.Transform(inParent - LocalPosition, Quaternion.Inverse(LocalRotation)) / LocalScale;
    }

    /// <summary>Makes the transform of a child or a copy, if that must be of this kind too.</summary>
    protected internal virtual Transform? SameKindFor(SceneObject other) => null;

    public void Place(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }
}
