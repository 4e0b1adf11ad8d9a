using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the rails: their shining heads, which one sees from afar, and what is below them.</summary>
static class Rails
{
    public const float HeadWidth = 0.07f;
    const float HalfHead = HeadWidth / 2, HeadHeight = 0.045f;
    const float HalfFoot = 0.07f, FootHeight = -0.13f;

    static readonly int[] both = [-1, 1];

    static readonly Color head = Color.Rgb(226, 230, 234);
    static readonly Color side = Color.Rgb(168, 152, 138);
    static readonly Color foot = Color.Rgb(122, 100, 84);

    /// <param name="heads">Gets what shines; <paramref name="near"/> what is below it.</param>
    /// <param name="gaps">Where a rail of the track is missing.</param>
    public static void Draw(LineShape heads, Shape near, in Stretch stretch, IEnumerable<RailGap> gaps)
    {
        foreach (int side in both)
        {
            double begin = stretch.Piece.Begin;
            // The gaps of a track follow each other.
            foreach (RailGap gap in gaps)
                if (gap.Side == side && gap.End > begin && gap.Begin < stretch.Piece.End)
                {
                    if (gap.Begin > begin)
                        Draw(heads, near, stretch.Part(begin, gap.Begin), side * TrackPiece.HalfGauge);
                    begin = gap.End;
                }
            if (begin == stretch.Piece.Begin)
                Draw(heads, near, stretch, side * TrackPiece.HalfGauge);
            else if (begin < stretch.Piece.End)
                Draw(heads, near, stretch.Part(begin, stretch.Piece.End), side * TrackPiece.HalfGauge);
        }
    }

    /// <summary>The head of a single rail.</summary>
    public static Mesh Head(Vector3 from, Vector3 to, Exposure light)
    {
        using LineShape line = new(HeadWidth, polished: true);
        return line.Line(from, to, head, light, light).Mesh();
    }

    static void Draw(LineShape heads, Shape near, in Stretch stretch, float x)
    {
        heads.Line(stretch.From.At(x, 0), stretch.To.At(x, 0), head, stretch.LightFrom, stretch.LightTo);
        stretch.Strip(near, new(x - HalfHead, -HeadHeight), new(x - HalfHead, 0), side);
        stretch.Strip(near, new(x + HalfHead, 0), new(x + HalfHead, -HeadHeight), side);
        stretch.Strip(near, new(x - HalfFoot, FootHeight), new(x - HalfHead / 2, -HeadHeight), foot);
        stretch.Strip(near, new(x + HalfHead / 2, -HeadHeight), new(x + HalfFoot, FootHeight), foot);
    }
}
