using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Paves the two streets of a block, and where they cross.</summary>
static class Streets
{
    /// <summary>In short pieces, streets follow the ground.</summary>
    const double LongestPiece = 12;

    /// <summary>The ground isn't quite even, and must not show through.</summary>
    const float AboveGround = 0.22f;

    /// <summary>From the end of a street to the track that is in its way.</summary>
    public const double TrackClearance = 9.5;

    public const double ShortestBetweenLines = 38;

    /// <summary>From the street to the rails.</summary>
    const double LeastUnderBridge = 4;
    const double LeastOverTunnel = 7;

    /// <summary>Along one piece of a street. Where it is steeper, a bank or a cutting is in its way.</summary>
    const float MostClimb = 2.6f;

    /// <summary>The edge of a deeper one would hide all but the last metres of a street.</summary>
    const double DeepestCutting = 0.6;

    const float HalfLineWidth = 0.08f;

    /// <summary>Of main roads, and of the streets that cross them, be it at a slant.</summary>
    const double TreesFromEdge = 0.5, TreesFromCrossing = 2;

    public static readonly Color Asphalt = Color.Rgb(142, 143, 142);
    static readonly Color marking = Color.Rgb(224, 224, 218);
    static readonly Color concrete = Color.Rgb(182, 180, 174);

    /// <param name="lanes">Whether to pave all other streets, too: there are none in the fields.</param>
    public static void Pave(Plot plot, in Block block, bool mainRoads, bool lanes)
    {
        if (block.West.IsMain ? mainRoads : lanes)
            Pave(plot, block.West, block.South.Middle - block.South.Width / 2, block.Far);
        bool crossed = lanes || block.West.IsMain && MayLie(plot.Survey, block.West.At(block.South.Middle, 0), block.West);
        // Where no street crosses it, a main road goes on.
        if (block.South.IsMain ? mainRoads : lanes)
            Pave(plot, block.South, block.Left - (crossed ? 0 : block.West.Width), block.Right);
    }

    static void Pave(Plot plot, Street street, double from, double to)
    {
        int pieces = (int)Math.Ceiling((to - from) / LongestPiece);
        for (int i = 0; i < pieces; i++)
        {
            (double begin, double end) = (double.Lerp(from, to, (double)i / pieces), double.Lerp(from, to, (i + 1.0) / pieces));
            double way = (begin + end) / 2;
            ZPoint middle = street.At(way, 0);
            if (!MayLie(plot.Survey, middle, street) || IsCutOff(plot.Survey, street, way) || !IsNeeded(plot.Survey, street, way))
                continue;
            if (Waters.BelowLand(middle.x, middle.z) is not { } below)
                LayPiece(plot, street, begin, end);
            else if (street.IsMain)
                BuildBridge(plot, street, begin, end, (float)plot.Survey.Ground.Water(middle.x, middle.z)! + below);
        }
        if (street.IsMain)
            RoadPoles.Build(plot, street, from, to);
    }

    static void LayPiece(Plot plot, Street street, double begin, double end)
    {
        float half = street.Width / 2;
        ZPoint[] corners = [street.At(begin, -half), street.At(end, -half), street.At(end, half), street.At(begin, half)];
        if (Array.Exists(corners, corner => IsInCutting(plot.Survey.Ground, corner)))
            return;
        (Vector3 a, Vector3 b, Vector3 c, Vector3 d) = (Surface(plot, corners[0]), Surface(plot, corners[1]), Surface(plot, corners[2]), Surface(plot, corners[3]));
        if (MathF.Max(MathF.Abs(a.Y - c.Y), MathF.Abs(b.Y - d.Y)) > MostClimb)
            return;
        plot.Far.Quad(a, b, c, d, Asphalt);
        if (!street.IsMain)
            return;
        // The line between the lanes.
        Vector3 from = (a + d) / 2, to = (b + c) / 2, right = (d - a) * (HalfLineWidth / street.Width), up = new(0, 0.05f, 0);
        plot.Near.Quad(from - right + up, to - right + up, to + right + up, from + right + up, marking);
        if (plot.Survey.Cover.Of(plot.ToWorld(from)) != Cover.Town)
            return;
        foreach (double side in (ReadOnlySpan<double>)[-1, 1])
            if (street.ToCrossing(begin) > TreesFromCrossing && street.At(begin, side * (half - TreesFromEdge)) is var foot && Lot.Fits(plot.Survey, foot, LinesideStreet.End + TreesFromEdge) && !Forecourt.Covers(plot.Survey, foot))
                Greenery.StreetTree(plot, Surface(plot, foot), 0.8f + 0.3f * Noise.Waves(foot.x, foot.z, 7));
    }

    static bool IsInCutting(Ground ground, in ZPoint place) => ground.Land(place.x, place.z) - ground.At(place.x, place.z) > DeepestCutting;

    /// <summary>A main road goes straight across a river.</summary>
    static void BuildBridge(Plot plot, Street street, double begin, double end, float height)
    {
        ZPoint way = street.At(end, 0) - street.At(begin, 0);
        Vector3 middle = plot.ToLocal(street.At((begin + end) / 2, 0));
        Lot deck = new(middle with { Y = height + AboveGround }, Vector3.Normalize(way.ToVect(false)), 0, 0, 0);
        (float x, float z) = ((float)(end - begin) / 2 + 0.3f, street.Width / 2);
        plot.Far.Box(deck, new(-x, -1, -z), new(x, 0, z), concrete, Asphalt);
        plot.Far.Box(deck, new(-x, 0, -z), new(x, 1, -z + 0.25f), concrete).Box(deck, new(-x, 0, z - 0.25f), new(x, 1, z), concrete);
    }

    /// <summary>Whether a street may lie here: near a line only one that crosses it.</summary>
    public static bool MayLie(Survey survey, in ZPoint place, Street street) => RunsAcross(survey, place, street) && IsClear(survey, place, TrackClearance);

    /// <summary>Whether a street goes up to each line that is near, rather than along it through the houses there.</summary>
    public static bool RunsAcross(Survey survey, in ZPoint place, Street street)
    {
        double reach = LinesideRow.Reach + street.Width / 2;
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place))
            if (piece.Structure != Structure.Tunnel && piece.Distance2(place, out _) < reach * reach && !(street.ReachesLine && StreetGrid.RunsEast(piece.From.ang.y) != street.IsLong))
                return false;
        return true;
    }

    /// <summary>Whether anybody needs a street at a place on it: a main road leads on from there, and a lane to houses, at least on one side.</summary>
    static bool IsNeeded(Survey survey, Street street, double way)
    {
        const double beside = 8;
        if (street.IsMain)
            return MainRoads.LeadOn(survey, street, way);
        return survey.Cover.Of(street.At(way, -beside)) == Cover.Town || survey.Cover.Of(street.At(way, beside)) == Cover.Town;
    }

    /// <summary>Whether lines on both sides leave so little of a street that it leads nowhere.</summary>
    static bool IsCutOff(Survey survey, Street street, double way)
    {
        const double step = 5;
        if (survey.Tracks.IsFree(street.At(way, 0), ShortestBetweenLines))
            return false;
        double begin = way, end = way;
        while (end - begin < ShortestBetweenLines && MayLie(survey, street.At(begin, 0), street))
            begin -= step;
        while (end - begin < ShortestBetweenLines && MayLie(survey, street.At(end, 0), street))
            end += step;
        return end - begin < ShortestBetweenLines;
    }

    /// <summary>Whether no track within so many metres is in the way of a street: all pass high above it, or deep below.</summary>
    public static bool IsClear(Survey survey, in ZPoint place, double metres)
    {
        double? ground = null;
        foreach (ref readonly TrackPiece piece in survey.Tracks.Around(place))
            if (piece.Distance2(place, out double rails) < metres * metres && rails - (ground ??= survey.Ground.At(place.x, place.z)) is > -LeastOverTunnel and < LeastUnderBridge)
                return false;
        return true;
    }

    /// <summary>A place on a street, as seen from the plot's corner. It lies on the ground, and on the large flat pieces that are drawn of it.</summary>
    public static Vector3 Surface(Plot plot, in ZPoint place) =>
        plot.ToLocal(place with { y = GroundGrid.HighestDrawn(plot.Survey.Ground, place.x, place.z) + AboveGround });
}
