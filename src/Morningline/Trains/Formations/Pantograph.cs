using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>A pantograph: it touches the wire, or lies folded on the roof of a car that needs no current.</summary>
public sealed class Pantograph : Component
{
    const float SecondsToRise = 4;

    float height = 1;
    float wanted = 1;

    public Solid Shown { get; set; } = null!;

    /// <summary>What it looks like on its way from the roof to the wire.</summary>
    public Mesh[] Poses { get; set; } = [];

    public bool Raised
    {
        set => wanted = value ? 1 : 0;
    }

    /// <summary>What moved while nobody saw the car has long come to rest.</summary>
    protected override void OnRunning(bool running)
    {
        height = wanted;
        Pose();
    }

    protected override void Update()
    {
        if (height == wanted)
            return;
        height += Math.Clamp(wanted - height, -Clock.Delta / SecondsToRise, Clock.Delta / SecondsToRise);
        Pose();
    }

    void Pose() => Shown.Mesh = Poses[(int)MathF.Round(height * (Poses.Length - 1))];
}
