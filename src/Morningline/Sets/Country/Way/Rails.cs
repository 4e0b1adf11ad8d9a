using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Draws the rails: their shining heads, which one sees from afar, and what is below them.</summary>
static class Rails
{
    /// <summary>How far they lie beside the middle of the track: under the wheels.</summary>
    public const float FromMiddle = 0.75f;

    const float HalfHead = 0.035f, HeadHeight = 0.045f;
    const float HalfFoot = 0.07f, FootHeight = -0.13f;

    static readonly float[] both = [-FromMiddle, FromMiddle];

    static readonly Color head = Color.Rgb(226, 230, 234);
    static readonly Color side = Color.Rgb(168, 152, 138);
    static readonly Color foot = Color.Rgb(122, 100, 84);

    public static void Heads(Shape shape, in Stretch stretch)
    {
        foreach (float x in both)
            shape.Strip(stretch.From, stretch.To, new(x - HalfHead, 0), new(x + HalfHead, 0), head);
    }

    public static void Sides(Shape shape, in Stretch stretch)
    {
        foreach (float x in both)
        {
            shape.Strip(stretch.From, stretch.To, new(x - HalfHead, -HeadHeight), new(x - HalfHead, 0), side);
            shape.Strip(stretch.From, stretch.To, new(x + HalfHead, 0), new(x + HalfHead, -HeadHeight), side);
            shape.Strip(stretch.From, stretch.To, new(x - HalfFoot, FootHeight), new(x - HalfHead / 2, -HeadHeight), foot);
            shape.Strip(stretch.From, stretch.To, new(x + HalfHead / 2, -HeadHeight), new(x + HalfFoot, FootHeight), foot);
        }
    }
}
