using System.Globalization;
using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The boards that stand where speed limits begin, on the left of the track, for each direction.</summary>
static class SpeedBoards
{
    /// <summary>Nobody puts up a board for a shorter stretch, in metres.</summary>
    const double Shortest = 15;

    public static IEnumerable<Board> Along(Track track, TrackMap map)
    {
        List<(double Begin, float Velocity)> changes = [];
        foreach (Route route in track.routeList)
            foreach (Limit limit in route.limits)
                if (limit.end - limit.begin >= Shortest && limit.Velocity > 0 && (changes.Count == 0 || changes[^1].Velocity != limit.Velocity))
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

        Board? Board(ZLocInfo place, float from, float to) => map.FreePlace(place, -1) is { } free
            ? new(to < from ? BoardKind.Slower : BoardKind.Faster, to.ToString(CultureInfo.InvariantCulture), free)
            : null;
    }
}
