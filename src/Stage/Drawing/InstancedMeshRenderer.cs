using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the instanced meshes of a picture, each in a few calls.</summary>
sealed class InstancedMeshRenderer(MeshBuffers buffers)
{
    /// <summary>Nobody misses what is smaller than this many pixels, even if there are many of them.</summary>
    const float Distinct = 2.5f;

    /// <summary>Draws those that are buried, or all others, but none that fade with the distance.</summary>
    public void Draw(Camera camera, in Frustum frustum, SolidShader shader, bool buried, Share share) => Draw(camera, frustum, shader, fading: false, buried, share);

    public void DrawFading(Camera camera, in Frustum frustum, SolidShader shader) => Draw(camera, frustum, shader, fading: true, buried: null, Share.All);

    void Draw(Camera camera, in Frustum frustum, SolidShader shader, bool fading, bool? buried, Share share)
    {
        Vector3 eye = camera.Transform.Position;
        for (int i = 0; i < InstancedMesh.All.Count; i++)
        {
            InstancedMesh instanced = InstancedMesh.All[i];
            if (instanced.Mesh is { } mesh && instanced.Places.Length > 0 && share.Has(instanced.Places) && float.IsFinite(instanced.Sight) == fading && (buried is null || mesh.Material == Material.Buried == buried) && camera.Sees(instanced.Object))
                Draw(instanced, mesh, instanced.Transform.Position - eye, frustum, shader);
        }
    }

    /// <summary>Neighbouring clusters that look alike are drawn together.</summary>
    void Draw(InstancedMesh instanced, Mesh mesh, Vector3 place, in Frustum frustum, SolidShader shader)
    {
        InstanceBuffer places = buffers.Of(instanced, buffers.Of(mesh));
        Mesh? alike = null;
        int first = 0, count = 0;
        foreach (InstanceBuffer.Cluster cluster in places.Clusters)
        {
            Vector3 middle = place + cluster.Middle;
            float away = middle.Length() - cluster.Radius;
            bool shows = away <= MathF.Min(instanced.Sight, Daylight.Sight) && frustum.Resolves(places.One, away, Distinct) && frustum.Shows(middle, cluster.Radius, SolidRenderer.Visible);
            Mesh? seen = shows ? mesh.From(away) : null;
            if (seen != alike)
            {
                Finish();
                (alike, first, count) = (seen, first + count, 0);
            }
            count += cluster.Count;
        }
        Finish();

        void Finish()
        {
            if (alike is null)
                return;
            shader.Shift(place);
            shader.Fade(instanced.Sight);
            buffers.Of(alike).Draw(places.Buffer, first, count);
        }
    }
}
