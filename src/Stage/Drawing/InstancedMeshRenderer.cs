using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the crowds of a picture, each in one call.</summary>
sealed class InstancedMeshRenderer(MeshBuffers prints)
{
    /// <summary>Nobody misses what is smaller than this many pixels, even if there are many of them.</summary>
    const float Distinct = 2.5f;

    public void Paint(Camera camera, in Frustum lens, SolidShader shader)
    {
        Vector3 eye = camera.Transform.Position;
        for (int i = 0; i < InstancedMesh.Standing.Count; i++)
        {
            InstancedMesh crowd = InstancedMesh.Standing[i];
            if (crowd.Mesh is not { } mesh || crowd.Places.Length == 0 || !camera.Sees(crowd.Object))
                continue;
            MeshBuffer print = prints.Of(mesh);
            InstanceBuffer places = prints.Of(crowd, print);
            Vector3 place = crowd.Transform.Position - eye;
            Vector3 middle = place + places.Middle;
            float away = middle.Length() - places.Radius;
            if (away > MathF.Min(crowd.Sight, Daylight.Sight) || !lens.Tells(places.One, away, Distinct) || !lens.Shows(middle, places.Radius, SolidRenderer.Visible))
                continue;
            shader.Shift(place);
            print.Draw(places.Buffer, 0, places.Count);
        }
    }
}
