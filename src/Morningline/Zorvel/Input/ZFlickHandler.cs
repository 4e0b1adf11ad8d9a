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
        Vector2 swipe = pointer.Position - pointer.PressPosition;
        if (Math.Abs(swipe.X) > Math.Abs(swipe.Y) && Math.Abs(swipe.X) > minSwipeDist.X)
            Flicked?.Invoke(swipe.X > 0 ? Direction.right : Direction.left);
        else if (Math.Abs(swipe.Y) > minSwipeDist.Y)
            Flicked?.Invoke(swipe.Y > 0 ? Direction.up : Direction.down);
    }
}
