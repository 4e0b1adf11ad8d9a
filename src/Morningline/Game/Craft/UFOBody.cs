using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Keeps the saucer in motion: it bobs and rolls, and now and then spins once.</summary>
public sealed class UFOBody : Component
{
    const float SpinStartDegrees = 1440, CycleDegrees = 1800;

    float count;
    float arc;

    protected override void Update()
    {
        Transform.LocalPosition = new(0, 0.1f * MathF.Sin(count), 0);
        Transform.LocalRotation = Angles.ToRotation(new(0, arc >= SpinStartDegrees ? arc : 0, 5 * MathF.Sin(0.5f * count)));
        // Both sines are back where they began after two turns.
        count = (count + 4 * Clock.Delta) % (2 * MathF.Tau);
        arc = (arc + 400 * Clock.Delta) % CycleDegrees;
    }
}
