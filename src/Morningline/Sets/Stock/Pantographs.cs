using Morningline.Trains;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds pantographs, which take the current from the wire. Places along them are z and y, in metres.</summary>
static class Pantographs
{
    /// <summary>So many poses look like a movement.</summary>
    const int Poses = 16;

    /// <summary>A folded arm still rises a little.</summary>
    const float FoldedAngle = 0.09f;

    const float ArmHalfWidth = 0.025f;

    static readonly Color steel = Color.Rgb(96, 100, 104);
    static readonly Color copper = Color.Rgb(64, 56, 52);
    static readonly Color china = Color.Rgb(148, 152, 150);

    /// <param name="foot">Where an arm stands, where it bends, and where it holds the head when it is raised.</param>
    /// <param name="paired">Whether a second arm is the mirror image of the first.</param>
    public static Action<SceneObject> Of(Vector2 foot, Vector2 knee, Vector2 head, bool paired)
    {
        Mesh[]? poses = null;
        return part =>
        {
            poses ??= [.. Enumerable.Range(0, Poses).Select(pose => Build(foot, knee, head, paired, pose / (Poses - 1f)))];
            Pantograph pantograph = part.Add<Pantograph>();
            pantograph.Shown = part.Add<Solid>();
            pantograph.Poses = poses;
        };
    }

    static Mesh Build(Vector2 foot, Vector2 knee, Vector2 head, bool paired, float raised)
    {
        Vector2 bend = foot + Tilted(knee - foot, raised);
        Vector2 top = bend + Tilted(head - knee, raised);
        Shape shape = new() { Exposure = CarPaint.Outside };
        Foot(shape);
        foreach (int way in paired ? (ReadOnlySpan<int>)[1, -1] : [1])
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                Vector3 low = new(side * 0.42f, foot.Y, way * foot.X), middle = new(side * 0.34f, bend.Y, way * bend.X), high = new(side * 0.2f, top.Y, way * top.X);
                shape.Beam(low, middle, ArmHalfWidth, ArmHalfWidth, steel).Beam(middle, high, ArmHalfWidth * 0.8f, ArmHalfWidth * 0.8f, steel);
            }
        foreach (int way in paired ? (ReadOnlySpan<int>)[1, -1] : [1])
            shape.Beam(new(-0.34f, bend.Y, way * bend.X), new(0.34f, bend.Y, way * bend.X), ArmHalfWidth, ArmHalfWidth, steel);
        Head(shape, top.Y, paired ? 0 : top.X);
        return shape.Mesh();
    }

    /// <summary>An arm on its way up from the roof.</summary>
    static Vector2 Tilted(Vector2 arm, float raised)
    {
        float steep = MathF.Atan2(arm.Y, MathF.Abs(arm.X));
        (float sin, float cos) = MathF.SinCos(float.Lerp(FoldedAngle, steep, raised));
        return arm.Length() * new Vector2(MathF.CopySign(cos, arm.X), sin);
    }

    /// <summary>A frame on insulators.</summary>
    static void Foot(Shape shape)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            shape.Box(new(side * 0.46f, 0.06f, -0.62f), new(side * 0.54f, 0.12f, 0.62f), steel);
            shape.Box(new(-0.5f, 0.06f, side * 0.42f), new(0.5f, 0.12f, side * 0.5f), steel);
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
                shape.Lathe(new(side * 0.5f, -0.12f, end * 0.5f), 6, china, (0, 0.05f), (0.06f, 0.08f), (0.12f, 0.05f), (0.18f, 0.07f));
        }
    }

    /// <summary>Two strips touch the wire, between horns that bend down.</summary>
    static void Head(Shape shape, float height, float middle)
    {
        foreach (int end in (ReadOnlySpan<int>)[-1, 1])
        {
            float z = middle + end * 0.16f;
            shape.Box(new(-0.56f, height - 0.04f, z - 0.025f), new(0.56f, height, z + 0.025f), copper);
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                shape.Beam(new(side * 0.56f, height - 0.02f, z), new(side * 0.8f, height - 0.09f, z), 0.02f, 0.018f, steel).Beam(new(side * 0.8f, height - 0.09f, z), new(side * 0.92f, height - 0.22f, z), 0.02f, 0.018f, steel);
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            shape.Box(new(side * 0.18f, height - 0.07f, middle - 0.18f), new(side * 0.22f, height - 0.04f, middle + 0.18f), steel);
    }
}
