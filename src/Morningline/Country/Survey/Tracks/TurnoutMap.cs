using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A stretch of track without its left (-1) or right (1) rail, which is a tongue there.</summary>
readonly record struct RailGap(Line Track, int Side, double Begin, double End);

/// <summary>What is special about the track at its turnouts, found by the track and by the place.</summary>
sealed class TurnoutMap(List<Turnout> turnouts)
{
    /// <summary>From where the ways part.</summary>
    const double FarthestFrog = 80;

    readonly ILookup<Line, RailGap> gaps = turnouts.SelectMany(Gaps).ToLookup(gap => gap.Track);

    /// <summary>By the square of the map on which their tongues end.</summary>
    readonly ILookup<(int X, int Z), Turnout> places = turnouts.ToLookup(turnout => TrackMap.SquareOf(Place(turnout.Left, turnout.Heel).pos));

    public IEnumerable<RailGap> Gaps(Line track) => gaps[track];

    public IEnumerable<Turnout> In((int X, int Z) square) => places[square];

    /// <summary>A place on one way of a turnout, as one sees it from where they part.</summary>
    public static ZLocInfo Place(RouteEdge way, double metres)
    {
        ZLocInfo place = new LineTrailer(new(way.route.line, Pos(way, metres))).LI;
        if (way.be == BE.E)
            place.Reverse();
        return place;
    }

    /// <summary>From where the ways part to where the inner rails cross: there the ways are as far apart as their rails.</summary>
    public static double FrogDistance(in Turnout turnout)
    {
        const double apart = 2 * TrackPiece.HalfGauge;
        (double near, double far) = (turnout.Heel, FarthestFrog);
        while (far - near > 0.05)
        {
            double middle = (near + far) / 2;
            if (ZLocInfo.LevelDist2(Place(turnout.Left, middle), Place(turnout.Right, middle)) < apart * apart)
                near = middle;
            else
                far = middle;
        }
        return near;
    }

    static double Pos(RouteEdge way, double metres) => way.be == BE.B ? way.route.begin + metres : way.route.begin + way.route.length - metres;

    /// <summary>The inner rail of each way begins at its tongue's heel.</summary>
    static IEnumerable<RailGap> Gaps(Turnout turnout) => [Gap(turnout.Left, 1, turnout.Heel), Gap(turnout.Right, -1, turnout.Heel)];

    static RailGap Gap(RouteEdge way, int side, double heel)
    {
        (double from, double to) = (Pos(way, 0), Pos(way, heel));
        return way.be == BE.B ? new(way.route.line, side, from, to) : new(way.route.line, -side, to, from);
    }
}
