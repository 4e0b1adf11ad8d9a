using Silk.NET.OpenGL;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>An instanced mesh's places on the graphics card.</summary>
sealed class InstanceBuffer
{
    readonly DiscardedBuffers discarded;

    public InstanceBuffer(Matrix4x4[] places, float meshRadius, DiscardedBuffers discarded)
    {
        this.discarded = discarded;
        Count = places.Length;
        Vector3 min = new(float.PositiveInfinity);
        Vector3 max = -min;
        float largest = 0;
        Matrix4x4[] marked = new Matrix4x4[Count];
        for (int i = 0; i < Count; i++)
        {
            marked[i] = places[i];
            (marked[i].M14, marked[i].M24, marked[i].M34) = (0, 1, 1);
            (min, max) = (Vector3.Min(min, places[i].Translation), Vector3.Max(max, places[i].Translation));
            largest = MathF.Max(largest, SolidRenderer.Largest(places[i]));
        }
        One = meshRadius * largest;
        (Middle, Radius) = ((min + max) / 2, Vector3.Distance(min, max) / 2 + One);
        Buffer = Gl.GenBuffer();
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, Buffer);
        Gl.BufferData<Matrix4x4>(BufferTargetARB.ArrayBuffer, marked, BufferUsageARB.StaticDraw);
    }

    /// <summary>Nobody shows the instances any more.</summary>
    ~InstanceBuffer() => discarded.Add(0, Buffer);

    public uint Buffer { get; }

    public int Count { get; }

    /// <summary>The ball that holds them all, as seen from the object.</summary>
    public Vector3 Middle { get; }

    public float Radius { get; }

    /// <summary>The radius of the largest one's own.</summary>
    public float One { get; }
}
