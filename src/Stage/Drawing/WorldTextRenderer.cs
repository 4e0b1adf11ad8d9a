using Stage.Scene;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the texts that stand in the world.</summary>
sealed class WorldTextRenderer(TriangleBatch batch)
{
    /// <summary>Lower characters can't be read; up to twice the height they fade.</summary>
    const float LegiblePixels = 4;

    public void Draw(Camera camera, in Frustum frustum)
    {
        batch.ViewThrough(frustum.ToScreen);
        for (int i = 0; i < WorldText.All.Count; i++)
        {
            WorldText text = WorldText.All[i];
            if (!camera.Sees(text.Object))
                continue;
            Vector3 place = text.Transform.Position - frustum.Eye;
            if (text.OneSided && Vector3.Dot(place, text.Transform.Forward) < 0)
                continue;
            float pixels = text.Size / (camera.PixelAtOneMetre * MathF.Max(Vector3.Dot(place, camera.Transform.Forward), camera.Near));
            // A character is about as wide as it is high.
            if (pixels > LegiblePixels && frustum.Shows(place, text.Size * text.Value.Length / 2, 0))
                batch.AddText(text.Vertices, Readable(text.Transform, place), new(text.Color, MathF.Min(pixels / LegiblePixels - 1, 1)));
        }
    }

    /// <summary>One may come to a sign from either side, so it reads from both.</summary>
    static Matrix4x4 Readable(Transform text, Vector3 place)
    {
        Vector3 right = Vector3.Dot(place, text.Forward) < 0 ? -text.Right : text.Right;
        (right, Vector3 up) = (right * text.LocalScale.X, text.Up * text.LocalScale.Y);
        return new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, 0, 0, 0, 0, place.X, place.Y, place.Z, 1);
    }
}
