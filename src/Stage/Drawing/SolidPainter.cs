using System.Runtime.CompilerServices;
using Raylib_cs;
using Stage.Scene;
using Mesh = Stage.Scene.Mesh;

namespace Stage.Drawing;

/// <summary>Draws the solids that a camera sees. Those that share a mesh are drawn in one call.</summary>
sealed unsafe class SolidPainter
{
    /// <summary>What is smaller than this many pixels doesn't show.</summary>
    const float Visible = 0.8f;

    /// <summary>What the window library calls the front. Its world is the mirror image of ours, so these are the backs.</summary>
    const int Backs = 0;

    readonly ConditionalWeakTable<Mesh, MeshPrint> prints = [];
    readonly ConditionalWeakTable<Matrix4x4[], CrowdPrint> crowds = [];
    readonly MeshScrap scrap = new();
    readonly PieceOrder order = new();
    readonly List<MeshPrint> seen = [];
    readonly uint shader = WorldShaders.LoadSolid();
    readonly int viewSlot;
    readonly int airSlot;
    readonly int shiftSlot;

    // Each solid's place, and the one before it in the list that shows the same mesh.
    Matrix4x4[] found = new Matrix4x4[1024];
    int[] before = new int[1024];
    int count;

    // The same places, mesh by mesh.
    Matrix4x4[] sorted = [];
    uint buffer;

    public SolidPainter()
    {
        viewSlot = Shader.Slot(shader, "view");
        airSlot = Shader.Slot(shader, "air");
        shiftSlot = Shader.Slot(shader, "shift");
    }

    public void Paint(Camera camera, in Lens lens, ReadOnlySpan<Vector4> air)
    {
        scrap.Clear();
        Collect(camera, lens);
        Upload();
        Rlgl.EnableShader(shader);
        Rlgl.SetUniformMatrix(viewSlot, Matrix4x4.Transpose(lens.ToScreen));
        fixed (Vector4* first = air)
            Rlgl.SetUniform(airSlot, first, (int)ShaderUniformDataType.Vec4, air.Length);
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(Backs);
        Shift(default);
        int at = 0;
        foreach (MeshPrint print in seen)
        {
            print.Draw(buffer, at, print.Count);
            at += print.Count;
            print.Count = 0;
        }
        PaintCrowds(camera, lens);
        Rlgl.DisableVertexArray();
        Rlgl.DisableBackfaceCulling();
        seen.Clear();
    }

    void PaintCrowds(Camera camera, in Lens lens)
    {
        for (int i = 0; i < Crowd.Standing.Count; i++)
        {
            Crowd crowd = Crowd.Standing[i];
            if (crowd.Mesh is not { } mesh || crowd.Places.Length == 0 || !camera.Sees(crowd.Object))
                continue;
            MeshPrint print = Print(mesh);
            if (!crowds.TryGetValue(crowd.Places, out CrowdPrint? places))
                crowds.Add(crowd.Places, places = new(crowd.Places, print.Middle.Length() + print.Radius, scrap));
            Vector3 place = crowd.Transform.Position - lens.Eye;
            Vector3 middle = place + places.Middle;
            if (middle.Length() - places.Radius > MathF.Min(crowd.Sight, Daylight.Sight) || !lens.Shows(middle, places.Radius, Visible))
                continue;
            Shift(place);
            print.Draw(places.Buffer, 0, places.Count);
        }
    }

    /// <summary>Everything that is drawn from now on stands so far from where its matrix says.</summary>
    void Shift(Vector3 place) => Rlgl.SetUniform(shiftSlot, &place, (int)ShaderUniformDataType.Vec3, 1);

    void Collect(Camera camera, in Lens lens)
    {
        count = 0;
        for (int i = 0; i < Solid.Standing.Count; i++)
        {
            Solid solid = Solid.Standing[i];
            if (solid.Mesh is not { } mesh || !camera.Sees(solid.Object))
                continue;
            Matrix4x4 place = solid.Transform.Matrix;
            place.Translation -= lens.Eye;
            while (mesh.Distant is { } distant && place.Translation.LengthSquared() > mesh.Reach * mesh.Reach)
                mesh = distant;
            MeshPrint print = Print(mesh);
            Vector3 middle = Vector3.Transform(print.Middle, place);
            float radius = print.Radius * Largest(place);
            bool hidden = !solid.Glows && middle.Length() - radius > Daylight.Sight;
            if (hidden || !lens.Shows(middle, radius, Visible))
                continue;
            // The shader reads them here.
            place.M14 = solid.Glows ? 1 : 0;
            place.M24 = solid.Sky;
            Add(print, place);
        }
    }

    MeshPrint Print(Mesh mesh)
    {
        if (!prints.TryGetValue(mesh, out MeshPrint? print))
            prints.Add(mesh, print = new(mesh, order, scrap));
        return print;
    }

    void Add(MeshPrint print, in Matrix4x4 place)
    {
        if (count == found.Length)
        {
            Array.Resize(ref found, count * 2);
            Array.Resize(ref before, count * 2);
        }
        if (print.Count++ == 0)
            seen.Add(print);
        found[count] = place;
        before[count] = print.Last;
        print.Last = count++;
    }

    void Upload()
    {
        if (sorted.Length < found.Length)
        {
            if (buffer != 0)
                Rlgl.UnloadVertexBuffer(buffer);
            sorted = new Matrix4x4[found.Length];
            buffer = Rlgl.LoadVertexBuffer(null, sorted.Length * sizeof(Matrix4x4), dynamic: true);
        }
        int at = 0;
        foreach (MeshPrint print in seen)
            for (int i = 0, from = print.Last; i < print.Count; i++, from = before[from])
                sorted[at++] = found[from];
        fixed (Matrix4x4* first = sorted)
            Rlgl.UpdateVertexBuffer(buffer, first, count * sizeof(Matrix4x4), 0);
    }

    /// <summary>How many times larger the most stretched of a matrix's axes is.</summary>
    public static float Largest(in Matrix4x4 place) => MathF.Sqrt(MathF.Max(
        new Vector3(place.M11, place.M12, place.M13).LengthSquared(), MathF.Max(
        new Vector3(place.M21, place.M22, place.M23).LengthSquared(),
        new Vector3(place.M31, place.M32, place.M33).LengthSquared())));
}
