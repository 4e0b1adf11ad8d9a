using Morningline.Zorvel;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>A line of the brake graph, which grows towards the stop mark. A label may follow its newest point.</summary>
public sealed class BPLine2D : ZVLine2D
{
    /// <summary>The highest value that the graph has room for, and the lowest.</summary>
    public float Top { get; set; } = float.MaxValue;

    public float Bottom { get; set; } = float.MinValue;

    public ZVLine2DRect? text { get; set; }

    /// <param name="v">What the label says.</param>
    /// <param name="space">The metres left to the mark.</param>
    public void Set(string v, double space, float y)
    {
        Set(space, y);
        if (text is null)
            return;
        text.Object.Get<Text>()!.Value = v;
        Move();
    }

    public void Set(double space, float y) => param.AddVtx(new(-(float)space, Math.Clamp(y, Bottom, Top)));

    public override void Move()
    {
        if (param.vertices is [.., Vector2 newest])
            text?.MoveTo(newest);
    }
}
