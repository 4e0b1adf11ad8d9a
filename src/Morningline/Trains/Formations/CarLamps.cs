using Stage.Scene;

namespace Morningline.Trains;

/// <summary>What shines at the end of a car.</summary>
public enum EndLight
{
    None,
    White,
    Red,
}

/// <summary>The head and tail lamps of a cab.</summary>
public sealed class CarLamps : Component
{
    public SceneObject Head { get; set; } = null!;

    public SceneObject Tail { get; set; } = null!;

    public EndLight Light
    {
        set
        {
            Head.Active = value == EndLight.White;
            Tail.Active = value == EndLight.Red;
        }
    }
}
