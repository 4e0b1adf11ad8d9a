using Stage.Scene;

namespace Morningline.Trains;

/// <summary>The wheels of a bogie, which turn as far as it runs.</summary>
public sealed class Wheelsets : Component
{
    readonly List<Transform> axles = [];
    double angle;

    /// <summary>In metres.</summary>
    public float Radius { get; set; }

    public void Add(Transform axle) => axles.Add(axle);

    /// <param name="ds">The metres that the bogie has run towards its own front.</param>
    public void Roll(double ds)
    {
        angle = (angle + ds / Radius) % Math.Tau;
        Quaternion turned = Quaternion.CreateFromAxisAngle(Vector3.UnitX, (float)angle);
        foreach (Transform axle in axles)
            axle.LocalRotation = turned;
    }
}
