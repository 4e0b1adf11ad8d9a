using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the rails: their shining heads, which one sees from afar, and what is below them.</summary>
static class Rails
{
    public const float HeadWidth = 0.07f;
    const float HalfHeadWidth = HeadWidth / 2, HeadDepth = 0.045f;
    const float HalfFootWidth = 0.07f, FootHeight = -0.13f;

    static readonly int[] sides = [-1, 1];

    static readonly Color headColor = Color.Rgb(226, 230, 234);
    static readonly Color sideColor = Color.Rgb(168, 152, 138);
    static readonly Color footColor = Color.Rgb(122, 100, 84);

    /// <param name="heads">Gets what shines; <paramref name="near"/> what is below it.</param>
    /// <param name="gaps">Where a rail of the track is missing.</param>
    public static void Draw(LineShape heads, Shape near, in Stretch stretch, IEnumerable<RailGap> gaps)
    {
        foreach (int side in sides)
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
        return line.Line(from, to, headColor, light, light).Mesh();
    }

    static void Draw(LineShape heads, Shape near, in Stretch stretch, float x)
    {
        heads.Line(stretch.From.At(x, 0), stretch.To.At(x, 0), headColor, stretch.LightFrom, stretch.LightTo);
        stretch.Strip(near, new(x - HalfHeadWidth, -HeadDepth), new(x - HalfHeadWidth, 0), sideColor);
        stretch.Strip(near, new(x + HalfHeadWidth, 0), new(x + HalfHeadWidth, -HeadDepth), sideColor);
        stretch.Strip(near, new(x - HalfFootWidth, FootHeight), new(x - HalfHeadWidth / 2, -HeadDepth), footColor);
        stretch.Strip(near, new(x + HalfHeadWidth / 2, -HeadDepth), new(x + HalfFootWidth, FootHeight), footColor);
    }
}
