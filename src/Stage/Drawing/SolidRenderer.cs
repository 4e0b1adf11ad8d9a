using Raylib_cs;
using Stage.Device;
using Stage.World;
using Mesh = Stage.World.Mesh;

namespace Stage.Drawing;

/// <summary>Draws the solids of a picture, as often as it needs them. Those that share a mesh are drawn in one call.</summary>
sealed unsafe class SolidRenderer
{
    /// <summary>What is smaller than this many pixels doesn't show.</summary>
    public const float Visible = 0.8f;

    /// <summary>A lamp dazzles: however far away, it seems to be so many pixels wide, and less only beyond some metres.</summary>
    const float Dazzle = 3.6f;
    const float DazzleReach = 600;

    /// <summary>So many corners are worth drawing while the next ones are being prepared.</summary>
    const int Portion = 60_000;

    readonly MeshBuffers prints = new();
    readonly InstancedMeshRenderer crowds;
    readonly List<MeshBuffer> seen = [];

    // Every solid in the picture, and the one before it in the list that shows the same mesh.
    ViewPose[] stands = new ViewPose[1024];
    int[] before = new int[1024];
    int count;

    // The places of those that are being drawn, mesh by mesh.
    Matrix4x4[] places = [];
    uint buffer;

    public SolidRenderer() => crowds = new(prints);

    /// <summary>Begins a picture: finds out where everything is that a camera may see.</summary>
    /// <returns>Whether it sees anything at all.</returns>
    public bool Look(Camera camera)
    {
        prints.Clear();
        count = 0;
        Vector3 eye = camera.Transform.Position;
        float pixel = 2 * MathF.Tan(camera.FieldOfView * MathF.PI / 360) / Display.Height;
        for (int i = 0; i < Solid.Standing.Count; i++)
        {
            Solid solid = Solid.Standing[i];
            if (solid.Mesh is not { } mesh || !camera.Sees(solid.Object))
                continue;
            Matrix4x4 place = solid.Transform.Matrix;
            place.Translation -= eye;
            while (mesh.LowerDetail is { } distant && place.Translation.LengthSquared() > mesh.DetailDistance * mesh.DetailDistance)
                mesh = distant;
            MeshBuffer print = prints.Of(mesh);
            Vector3 middle = Vector3.Transform(print.Middle, place);
            float radius = print.Radius * Largest(place);
            if (!solid.Glows && middle.Length() - radius > Daylight.Sight)
                continue;
            if (solid.Glows && pixel * MathF.Min(middle.Length(), DazzleReach) * Dazzle / 2 is var least && radius < least)
            {
                place *= Matrix4x4.CreateScale(least / radius, middle);
                radius = least;
            }
            // The shader reads them here.
            place.M14 = solid.Glows ? 1 : 0;
            place.M24 = solid.Sky;
            if (count == stands.Length)
            {
                Array.Resize(ref stands, count * 2);
                Array.Resize(ref before, count * 2);
            }
            stands[count++] = new(print, place, middle, radius, solid.Glows, solid.Glass);
        }
        return count > 0;
    }

    /// <summary>Draws what falls into a part of the picture.</summary>
    public void Paint(Camera camera, in Frustum lens, SolidShader shader, Group group = Group.All)
    {
        int chosen = Choose(lens, shader, group);
        Upload(chosen);
        shader.Begin(lens);
        int at = 0, waiting = 0;
        foreach (MeshBuffer print in seen)
        {
            waiting += print.Draw(buffer, at, print.Count);
            at += print.Count;
            print.Count = 0;
            if (waiting > Portion)
            {
                SoftwareRendering.Begin();
                waiting = 0;
            }
        }
        if (group is Group.All or Group.Land)
            crowds.Paint(camera, lens, shader);
        Rlgl.DisableVertexArray();
        Rlgl.DisableBackfaceCulling();
        seen.Clear();
    }

    int Choose(in Frustum lens, SolidShader shader, Group group)
    {
        int chosen = 0;
        for (int i = 0; i < count; i++)
        {
            ref readonly ViewPose stand = ref stands[i];
            if (!stand.In(group) || stand.Glows && shader.Shadows || !lens.Shows(stand.Middle, stand.Radius, Visible))
                continue;
            float away = stand.Middle.Length() - stand.Radius;
            if (stand.Print.Count++ == 0)
            {
                seen.Add(stand.Print);
                stand.Print.Away = away;
            }
            stand.Print.Away = MathF.Min(stand.Print.Away, away);
            before[i] = stand.Print.Last;
            stand.Print.Last = i;
            chosen++;
        }
        // The nearest first: few pixels of what they hide are drawn in vain.
        seen.Sort(static (one, other) => one.Away.CompareTo(other.Away));
        return chosen;
    }

    void Upload(int chosen)
    {
        if (places.Length < stands.Length)
        {
            if (buffer != 0)
                Rlgl.UnloadVertexBuffer(buffer);
            places = new Matrix4x4[stands.Length];
            buffer = Rlgl.LoadVertexBuffer(null, places.Length * sizeof(Matrix4x4), dynamic: true);
        }
        int at = 0;
        foreach (MeshBuffer print in seen)
            for (int i = 0, from = print.Last; i < print.Count; i++, from = before[from])
                places[at++] = stands[from].Place;
        fixed (Matrix4x4* first = places)
            Rlgl.UpdateVertexBuffer(buffer, first, chosen * sizeof(Matrix4x4), 0);
    }

    /// <summary>How many times larger the most stretched of a matrix's axes is.</summary>
    public static float Largest(in Matrix4x4 place) => MathF.Sqrt(MathF.Max(
        new Vector3(place.M11, place.M12, place.M13).LengthSquared(), MathF.Max(
        new Vector3(place.M21, place.M22, place.M23).LengthSquared(),
        new Vector3(place.M31, place.M32, place.M33).LengthSquared())));
}
