using Stage.Scene;
using Stage.Ui;

namespace Morningline.Trains;

/// <summary>The horn's pedal: it goes down with the pointer, and comes up by itself.</summary>
public sealed class HornPedal : Component, IPointerDown, IPointerDrag, IPointerUp
{
    /// <summary>The track in which the pedal moves; its own object.</summary>
    UiRect self => Object.Rect;

    public UiRect pedal { get; set; } = null!;

    /// <summary>How far the pedal is down: 0 released, 1 at the lower end.</summary>
    public float y { get; private set; }

    float Travel => self.Size.Y - pedal.Size.Y;

    public void PointerDown(Pointer pointer) => Follow(pointer);

    public void PointerDrag(Pointer pointer) => Follow(pointer);

    public void PointerUp(Pointer pointer) => Press(0);

    void Follow(Pointer pointer)
    {
        float height = self.ToLocal(new(pointer.Position, 0)).Y - self.Area.Min.Y - pedal.Size.Y / 2;
        Press(1 - Math.Clamp(height / Travel, 0, 1));
    }

    void Press(float depth)
    {
        y = depth;
        pedal.LocalPosition = new(pedal.LocalPosition.X, self.Area.Min.Y + (1 - depth) * Travel - pedal.Area.Min.Y, 0);
    }
}
