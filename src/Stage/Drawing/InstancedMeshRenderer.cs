/*
 * Goes through the list of instanced meshes once a call and draws the instances that are near and
 * large enough to show. The public Draw sorts out whole meshes, with IsIn matching them to the
 * group. The private one then tests cluster by cluster, with positions relative to the eye.
 */
using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the instanced meshes of a picture, each in a few calls.</summary>
sealed class InstancedMeshRenderer(MeshBuffers buffers)
{
    /// <summary>Nobody misses what is smaller, even if there are many of them.</summary>
    const float LeastPixels = 2.5f;

    /// <param name="group">Some have instanced meshes: bodies, what is buried, what fades, and what stands fixed.</param>
    public void Draw(Camera camera, in Frustum frustum, SolidShader shader, SolidGroup group, Share share)
    {
        Vector3 eye = camera.Transform.Position;
        for (int i = 0; i < InstancedMesh.All.Count; i++)
        {
            InstancedMesh instanced = InstancedMesh.All[i];
            if (instanced.Mesh is { } mesh && instanced.Places.Length > 0 && share.Has(instanced.Places) && IsIn(group, instanced, mesh) && camera.Sees(instanced.Object))
                Draw(instanced, mesh, instanced.Transform.Position - eye, frustum, shader);
        }
    }

    static bool IsIn(SolidGroup group, InstancedMesh instanced, Mesh mesh)
    {
        bool fades = float.IsFinite(instanced.SightDistance) || instanced.Opacity < 1;
        // What fades goes with FadingBodies alone, even if it is buried. The rest is split by
        // material between Buried and the other groups.
        return fades == (group == SolidGroup.FadingBodies) && (fades || mesh.Material == Material.Buried == (group == SolidGroup.Buried));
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
            // Up to the near side of the cluster's ball, so it is negative when the eye is inside.
            float away = middle.Length() - cluster.Radius;
            bool shows = away <= MathF.Min(instanced.SightDistance, Daylight.SightDistance) && frustum.Resolves(places.LargestRadius, away, LeastPixels) && frustum.Shows(middle, cluster.Radius, SolidRenderer.LeastPixels);
            Mesh? seen = shows ? mesh.SeenFrom(away) : null;
            if (seen != alike)
            {
                // Finish needs the old run, so it comes before the change. Hidden clusters still
                // move first on: counts 10, 10, 5, 20 seen as A, A, null, B draw A from 0 for 20
                // and B from 25 for 20.
                Finish();
                (alike, first, count) = (seen, first + count, 0);
            }
            count += cluster.Count;
        }
        // No change follows the last run, so it is drawn here.
        Finish();

        void Finish()
        {
            if (alike is null)
                return;
            shader.Shift(place);
            shader.Fade(instanced.SightDistance, instanced.Opacity);
            buffers.Of(alike).Draw(places.Buffer, first, count);
        }
    }
}
