using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>What shines at the end of a car.</summary>
public enum EndLight
{
    None,
    White,
    Red,
}

/// <summary>A cab: with white lamps and a driver ahead, with red ones and a conductor behind, and empty in the middle of a train.</summary>
public sealed class CarCab : Component
{
    /// <summary>A driver keeps the lamp low, to see what is outside.</summary>
    const float DriversLamp = 0.4f;

    public SceneObject Head { get; set; } = null!;

    public SceneObject Tail { get; set; } = null!;

    public SceneObject Driver { get; set; } = null!;

    public SceneObject Conductor { get; set; } = null!;

    /// <summary>What its lamp lights.</summary>
    public Solid[] Room { get; set; } = [];

    public EndLight Light
    {
        set
        {
            Head.Active = Driver.Active = value == EndLight.White;
            Tail.Active = Conductor.Active = value == EndLight.Red;
            foreach (Solid part in Room)
                part.Lamplight = value switch { EndLight.White => DriversLamp, EndLight.Red => 1, _ => 0 };
        }
    }
}
