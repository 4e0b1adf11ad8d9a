using System.Globalization;
using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The boards that stand where speed limits begin, on the left of the track, for each direction.</summary>
static class SpeedBoards
{
    const double ShortestLimit = 15;

    /// <summary>Nearer to each other, boards can't be read.</summary>
    const double LeastApart = 1;

    /// <summary>Those of all tracks. Where the boards of two tracks would stand in one place, that of the track beside it stays.</summary>
    public static List<Board> Of(IEnumerable<Track> tracks, TrackMap map)
    {
        List<Board> standing = [];
        foreach ((Board board, _) in tracks.SelectMany(track => Along(track, map)).OrderBy(board => board.Away))
            if (!standing.Exists(other => StandTogether(other.Place, board.Place)))
                standing.Add(board);
        return standing;
    }

    /// <summary>The boards of one track, and how far they stand from it.</summary>
    static IEnumerable<(Board Board, double Away)> Along(Track track, TrackMap map)
    {
        List<(double Begin, float Velocity)> changes = [];
        foreach (Route route in track.routeList)
            foreach (Limit limit in route.limits)
                if (limit.end - limit.begin >= ShortestLimit && limit.Velocity > 0 && (changes.Count == 0 || changes[^1].Velocity != limit.Velocity))
                    changes.Add((route.begin + limit.begin, limit.Velocity));
        for (int i = 1; i < changes.Count; i++)
        {
            (float before, float after) = (changes[i - 1].Velocity, changes[i].Velocity);
            ZLocInfo place = new LineTrailer(new(track, changes[i].Begin)).LI;
            if (Board(place, before, after) is { } ahead)
                yield return ahead;
            place.Reverse();
            if (Board(place, after, before) is { } back)
                yield return back;
        }

        (Board, double)? Board(ZLocInfo place, float from, float to) => map.FreePlace(place, -1) is { } free
            ? (new(to < from ? BoardKind.Slower : BoardKind.Faster, to.ToString(CultureInfo.InvariantCulture), free), Math.Sqrt(ZLocInfo.LevelDist2(place, free)))
            : null;
    }

    static bool StandTogether(in ZLocInfo one, in ZLocInfo other) =>
        ZLocInfo.LevelDist2(one, other) < LeastApart * LeastApart && Math.Abs(one.pos.y - other.pos.y) < LeastApart;
}
