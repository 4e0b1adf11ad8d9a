using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>What hangs below a car's floor: a motor car has other boxes than a trailer.</summary>
public sealed class CarGear : Component
{
    public Solid Shown { get; set; } = null!;

    public Func<MT, Mesh> Boxes { get; set; } = null!;

    public MT Kind
    {
        set => Shown.Mesh = Boxes(value);
    }
}
