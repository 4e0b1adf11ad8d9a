using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>Tells of a swipe that began on its object.</summary>
public sealed class ZFlickHandler : Component, IPointerUp
{
    /// <summary>Where the finger went.</summary>
    public enum Direction
    {
        up,
        down,
        left,
        right,
    }

    public event Action<Direction>? Flicked;

    /// <summary>A shorter way across or up, in pixels, is no swipe.</summary>
    public Vector2 minSwipeDist { get; set; } = new(30);

    public void PointerUp(Pointer pointer)
    {
        if (!Enabled)
            return;
        Vector2 d = pointer.Position - pointer.PressPosition;
        if (Math.Abs(d.X) > Math.Abs(d.Y) && Math.Abs(d.X) > minSwipeDist.X)
            Flicked?.Invoke(d.X > 0 ? Direction.right : Direction.left);
        else if (Math.Abs(d.Y) > minSwipeDist.Y)
            Flicked?.Invoke(d.Y > 0 ? Direction.up : Direction.down);
    }
}
