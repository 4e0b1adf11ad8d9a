using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Stage.Drawing;

/// <summary>Draws the texts that stand in the world.</summary>
sealed class SignPainter(Brush brush)
{
    /// <summary>Characters lower than this many pixels can't be read.</summary>
    const float Legible = 4;

    /// <param name="lens">Takes places in the world, as seen from the camera's own, to the screen.</param>
    public void Paint(Camera camera, in Matrix4x4 lens)
    {
        brush.View(lens);
        float pixelsAtOneMetre = Display.Height / 2 / MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        for (int i = 0; i < WorldText.Standing.Count; i++)
        {
            WorldText sign = WorldText.Standing[i];
            if (!camera.Sees(sign.Object))
                continue;
            Vector3 place = sign.Transform.Position - camera.Transform.Position;
            float ahead = Vector3.Dot(place, camera.Transform.Forward);
            if (ahead > camera.Near && ahead < camera.Far && sign.Size * pixelsAtOneMetre > Legible * ahead)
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
