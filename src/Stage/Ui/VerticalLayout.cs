using Stage.Scene;

namespace Stage.Ui;

/// <summary>Stands the active objects below its own one under the other, from its upper left corner, and takes their height.</summary>
public sealed class VerticalLayout : Component, ILayout
{
    /// <summary>The space between two of them in canvas units.</summary>
    public float Gap { get; set; }

    void ILayout.Arrange()
    {
        UiRect column = Object.Rect;
        float height = -Gap;
        for (int i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i].Active)
                height += Gap + Object.Children[i].Rect.Size.Y;
        column.Size = new(column.Size.X, MathF.Max(height, 0));

        (float left, float y) = (column.Area.Min.X, column.Area.Max.Y);
        for (int i = 0; i < Object.Children.Count; i++)
        {
            if (!Object.Children[i].Active)
                continue;
            UiRect row = Object.Children[i].Rect;
            row.LocalPosition = new(left - row.Area.Min.X, y - row.Area.Max.Y, 0);
            y -= row.Size.Y + Gap;
        }
    }
}
