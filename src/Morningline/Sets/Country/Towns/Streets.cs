using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Paves the streets on two sides of a block, and the crossing between them.</summary>
static class Streets
{
    /// <summary>Streets follow the ground in pieces as short as this, in metres.</summary>
    const double Longest = 17;

    /// <summary>They lie so much higher than the ground, which isn't quite even.</summary>
    const float Above = 0.22f;

    /// <summary>Wider streets have a line in their middle.</summary>
    const double Marked = 8;

    /// <summary>No street comes nearer to a track on the land.</summary>
    const double Fence = 6.5;

    public static readonly Color Asphalt = Color.Rgb(142, 143, 142);
    static readonly Color marking = Color.Rgb(224, 224, 218);

    public static void Pave(Plot plot, in Block block)
    {
        double across = StreetGrid.Across(block.I), along = StreetGrid.Along(block.J);
        float acrossHalf = StreetGrid.AcrossWidth(block.I) / 2, alongHalf = StreetGrid.AlongWidth(block.J) / 2;
        Pave(plot, (across - acrossHalf, along - alongHalf), (across + acrossHalf, block.Far), eastward: false, reaches: true);
        Pave(plot, (across + acrossHalf, along - alongHalf), (block.Right, along + alongHalf), eastward: true, StreetGrid.ReachesLine(block.J));
    }

    static void Pave(Plot plot, (double Along, double Across) min, (double Along, double Across) max, bool eastward, bool reaches)
    {
        double length = eastward ? max.Along - min.Along : max.Across - min.Across;
        int pieces = (int)Math.Ceiling(length / Longest);
        for (int i = 0; i < pieces; i++)
        {
            double from = (double)i / pieces, to = (i + 1.0) / pieces;
            (double along, double across, double right, double far) = eastward
                ? (double.Lerp(min.Along, max.Along, from), min.Across, double.Lerp(min.Along, max.Along, to), max.Across)
                : (min.Along, double.Lerp(min.Across, max.Across, from), max.Along, double.Lerp(min.Across, max.Across, to));
            if (!Passes(plot.Survey, StreetGrid.Place((along + right) / 2, (across + far) / 2), eastward, reaches))
                continue;
            Vector3 a = Surface(plot, along, across), b = Surface(plot, along, far), c = Surface(plot, right, far), d = Surface(plot, right, across);
            plot.Far.Quad(a, b, c, d, Asphalt);
            if (eastward ? far - across > Marked : right - along > Marked)
                _ = eastward ? Line(plot.Near, (a + b) / 2, (c + d) / 2) : Line(plot.Near, (a + d) / 2, (b + c) / 2);
        }
    }

    /// <summary>The line between the lanes.</summary>
    static Shape Line(Shape near, Vector3 from, Vector3 to)
    {
        Vector3 way = to - from;
        Vector3 half = 0.08f * Vector3.Normalize(new(way.Z, 0, -way.X)), up = new(0, 0.03f, 0);
        return near.Quad(from - half + up, to - half + up, to + half + up, from + half + up, marking);
    }

    /// <summary>Whether no track lies within so many metres of a place, but for those deep below it.</summary>
    public static bool IsFree(Survey survey, in ZPoint place, double metres)
    {
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place))
            if (piece.Lie != Lie.Tunnel && piece.Distance2(place, out _) < metres * metres)
                return false;
        return true;
    }

    /// <summary>Whether a street may lie here: near a line only one that crosses it, and on the tracks themselves none.</summary>
    static bool Passes(Survey survey, in ZPoint place, bool eastward, bool reaches)
    {
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place))
        {
            if (piece.Lie == Lie.Tunnel)
                continue;
            double away2 = piece.Distance2(place, out _);
            if (away2 < LinesideRow.Reach * LinesideRow.Reach && (!reaches || StreetGrid.RunsEast(piece.From.ang.y) == eastward))
                return false;
            if (piece.Lie == Lie.Land && away2 < Fence * Fence)
                return false;
        }
        return true;
    }

    /// <summary>A place on a street, as seen from the plot's corner.</summary>
    public static Vector3 Surface(Plot plot, in ZPoint place) =>
        (place with { y = plot.Survey.Ground.At(place.x, place.z) + Above } - plot.Corner).ToVect(false);

    static Vector3 Surface(Plot plot, double along, double across) => Surface(plot, StreetGrid.Place(along, across));
}
