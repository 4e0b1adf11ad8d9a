using Stage.Scene;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the texts that stand in the world.</summary>
sealed class WorldTextRenderer(TriangleBatch brush)
{
    /// <summary>Characters lower than this many pixels can't be read.</summary>
    const float Legible = 4;

    public void Paint(Camera camera, in Frustum lens)
    {
        brush.View(lens.ToScreen);
        for (int i = 0; i < WorldText.Standing.Count; i++)
        {
            WorldText sign = WorldText.Standing[i];
            if (!camera.Sees(sign.Object))
                continue;
            Vector3 place = sign.Transform.Position - lens.Eye;
            if (sign.OneSided && Vector3.Dot(place, sign.Transform.Forward) < 0)
                continue;
            // A character is about as wide as it is high.
            if (lens.Shows(place, sign.Size * sign.Value.Length / 2, Legible * sign.Value.Length))
                brush.Text(sign.Vertices, Upright(sign.Transform, place), new(sign.Color));
        }
    }

    /// <summary>Trains pass a sign in both directions, so it reads from both sides.</summary>
    static Matrix4x4 Upright(Transform sign, Vector3 place)
    {
        Vector3 right = Vector3.Dot(place, sign.Forward) < 0 ? -sign.Right : sign.Right;
        Vector3 up = sign.Up;
        return new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, 0, 0, 0, 0, place.X, place.Y, place.Z, 1);
    }
}
