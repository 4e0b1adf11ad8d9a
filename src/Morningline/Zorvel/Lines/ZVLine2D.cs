using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>A thick line through any number of points, drawn over a camera's image by the system that it joins.</summary>
public class ZVLine2D : Component
{
    /// <summary>The system that draws the line; without one it isn't drawn.</summary>
    public ZVLine2DSystem? system { get; set; }

    public Line2DParam param { get; set; } = new(Vector2.Zero);

    /// <summary>In thousandths of a line unit, on each side of the middle.</summary>
    public float width { get; set; } = 8;

    public Color color { get; set; } = Color.White;

    /// <summary>The vertex at which the strip is cut for the colour to be set again; negative for none.</summary>
    public int colorBorder { get; set; } = -1;

    /// <summary>Lets the line be drawn once more even while it is disabled.</summary>
    public bool reset { get; set; }

    protected override void Start() => system?.AddLine(this);

    public virtual void Draw()
    {
        if (!Enabled && !reset || system is null)
            return;
        reset = false;
        ReadOnlySpan<(Vector2 P, Vector2 Q)> strip = param.Array2(system, this);
        if (strip.IsEmpty)
            return;
        Strips.Begin();
        Strips.Color = color;
        for (int i = 0; i < strip.Length; i++)
        {
            Emit(strip[i]);
            if (i != colorBorder)
                continue;
            Strips.Color = color;
            Emit(strip[i]);
        }
        Strips.End();
    }

    /// <summary>Called when the system's centre has moved, for lines that carry a label.</summary>
    public virtual void Move() { }

    public void Clear()
    {
        param.Clear();
        reset = true;
    }

    static void Emit((Vector2 P, Vector2 Q) pair)
    {
        Strips.Vertex(pair.P);
        Strips.Vertex(pair.Q);
    }
}
