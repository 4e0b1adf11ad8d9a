using Silk.NET.OpenGL;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws the solids of a picture, as often as it needs them. Those that share a mesh are drawn in one call.</summary>
sealed unsafe class SolidRenderer
{
    /// <summary>What is smaller doesn't show.</summary>
    public const float LeastPixels = 0.8f;

    /// <summary>A lamp dazzles: it seems to be so wide however far away it is, and less only beyond some metres.</summary>
    const float LampPixels = 3.6f;
    const float DazzleMetres = 600;

    /// <summary>Worth drawing while the next ones are being prepared.</summary>
    const int PortionVertices = 60_000;

    readonly MeshBuffers buffers = new();
    readonly InstancedMeshRenderer instances;
    readonly List<MeshBuffer> shown = [];

    // Every solid in the picture, and the one before it in the list that shows the same mesh.
    VisibleSolid[] visible = new VisibleSolid[1024];
    int[] previousOfMesh = new int[1024];
    int count;

    // The places of those that are being drawn, mesh by mesh.
    Matrix4x4[] places = [];
    readonly uint instanceBuffer = Gl.GenBuffer();

    public SolidRenderer() => (instances, Sightlines) = (new(buffers), new(buffers));

    public Sightlines Sightlines { get; }

    /// <summary>Begins a picture: finds out where everything is that a camera may see.</summary>
    /// <returns>Whether it sees anything at all.</returns>
    public bool Collect(Camera camera)
    {
        buffers.DeleteDiscarded();
        Sightlines.Begin(camera);
        // Otherwise the larger of two landscapes would stay in memory after it has gone.
        Array.Clear(visible, 0, count);
        count = 0;
        Vector3 eye = camera.Transform.Position;
        float pixel = camera.PixelAtOneMetre;
        for (int i = 0; i < Solid.All.Count; i++)
        {
            Solid solid = Solid.All[i];
            if (solid.Mesh is not { } mesh || !camera.Sees(solid.Object))
                continue;
            Matrix4x4 place = solid.Transform.WorldMatrix;
            place.Translation -= eye;
            MeshBuffer buffer = buffers.Of(mesh.SeenFrom(place.Translation.Length()));
            Vector3 middle = Vector3.Transform(buffer.Middle, place);
            float radius = buffer.Radius * LargestScale(place);
            if (!solid.Glows && middle.Length() - radius > Daylight.SightDistance)
                continue;
            if (solid.Glows && pixel * MathF.Min(middle.Length(), DazzleMetres) * LampPixels / 2 is var least && radius < least)
            {
                place *= Matrix4x4.CreateScale(least / radius, middle);
                radius = least;
            }
            // The shader reads them here.
            place.M14 = solid.Glows ? -solid.Opacity : solid.Opacity;
            place.M24 = solid.Skylight;
            place.M34 = solid.Lamplight;
            place.M44 = buffer.LineWidth;
            if (count == visible.Length)
            {
                Array.Resize(ref visible, count * 2);
                Array.Resize(ref previousOfMesh, count * 2);
            }
            visible[count++] = new(solid, buffer, place, middle, radius);
        }
        return count > 0;
    }

    /// <summary>Draws what falls into a part of the picture.</summary>
    public void Draw(Camera camera, in Frustum frustum, SolidShader shader, SolidGroup group) => Draw(camera, frustum, shader, group, Share.All);

    public void Draw(Camera camera, in Frustum frustum, SolidShader shader, SolidGroup group, Share share)
    {
        int chosen = Cull(frustum, shader, group, share);
        Upload(chosen);
        shader.Begin(frustum);
        int at = 0, waiting = 0;
        foreach (MeshBuffer buffer in shown)
        {
            waiting += buffer.Draw(instanceBuffer, at, buffer.SolidCount);
            at += buffer.SolidCount;
            buffer.SolidCount = 0;
            if (waiting > PortionVertices)
            {
                SoftwareRendering.DrawSoFar();
                waiting = 0;
            }
        }
        if (group is SolidGroup.Bodies or SolidGroup.Buried or SolidGroup.FadingBodies or SolidGroup.Fixed)
            instances.Draw(camera, frustum, shader, group, share);
        shown.Clear();
        SolidShader.End();
    }

    int Cull(in Frustum frustum, SolidShader shader, SolidGroup group, Share share)
    {
        int chosen = 0;
        for (int i = 0; i < count; i++)
        {
            ref readonly VisibleSolid solid = ref visible[i];
            if (!solid.IsIn(group) || !share.Has(solid.Buffer) || solid.Solid.Glows && shader.Shadows || !frustum.Shows(solid.Middle, solid.Radius, LeastPixels))
                continue;
            if (!shader.Shadows && solid.IsLand && Sightlines.Hides(solid))
                continue;
            float away = solid.Middle.Length() - solid.Radius;
            if (solid.Buffer.SolidCount++ == 0)
            {
                shown.Add(solid.Buffer);
                solid.Buffer.NearestMetres = away;
            }
            solid.Buffer.NearestMetres = MathF.Min(solid.Buffer.NearestMetres, away);
            previousOfMesh[i] = solid.Buffer.LastSolid;
            solid.Buffer.LastSolid = i;
            chosen++;
        }
        // The nearest first: few pixels of what they hide are drawn in vain.
        shown.Sort(static (one, other) => one.NearestMetres.CompareTo(other.NearestMetres));
        return chosen;
    }

    void Upload(int chosen)
    {
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
        if (places.Length < visible.Length)
        {
            places = new Matrix4x4[visible.Length];
            Gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(places.Length * sizeof(Matrix4x4)), null, BufferUsageARB.DynamicDraw);
        }
        int at = 0;
        foreach (MeshBuffer buffer in shown)
            for (int i = 0, from = buffer.LastSolid; i < buffer.SolidCount; i++, from = previousOfMesh[from])
                places[at++] = visible[from].Place;
        Gl.BufferSubData<Matrix4x4>(BufferTargetARB.ArrayBuffer, 0, places.AsSpan(0, chosen));
    }

    /// <summary>How many times larger the most stretched of a matrix's axes is.</summary>
    public static float LargestScale(in Matrix4x4 place) => MathF.Sqrt(MathF.Max(
        new Vector3(place.M11, place.M12, place.M13).LengthSquared(), MathF.Max(
        new Vector3(place.M21, place.M22, place.M23).LengthSquared(),
        new Vector3(place.M31, place.M32, place.M33).LengthSquared())));
}
