using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the instanced meshes of a picture, each in one call.</summary>
sealed class InstancedMeshRenderer(MeshBuffers buffers)
{
    /// <summary>Nobody misses what is smaller than this many pixels, even if there are many of them.</summary>
    const float Distinct = 2.5f;

    /// <param name="fading">Whether those are meant that fade with the distance, or all others.</param>
    public void Draw(Camera camera, in Frustum frustum, SolidShader shader, bool fading = false)
    {
        Vector3 eye = camera.Transform.Position;
        for (int i = 0; i < InstancedMesh.All.Count; i++)
        {
            InstancedMesh instanced = InstancedMesh.All[i];
            if (instanced.Mesh is not { } mesh || instanced.Places.Length == 0 || float.IsFinite(instanced.Sight) != fading || !camera.Sees(instanced.Object))
                continue;
            MeshBuffer buffer = buffers.Of(mesh);
            InstanceBuffer places = buffers.Of(instanced, buffer);
            Vector3 place = instanced.Transform.Position - eye;
            Vector3 middle = place + places.Middle;
            float away = middle.Length() - places.Radius;
            if (away > MathF.Min(instanced.Sight, Daylight.Sight) || !frustum.Resolves(places.One, away, Distinct) || !frustum.Shows(middle, places.Radius, SolidRenderer.Visible))
                continue;
            shader.Shift(place);
            if (fading)
                shader.Fade(instanced.Sight);
            buffer.Draw(places.Buffer, 0, places.Count);
        }
    }
}
