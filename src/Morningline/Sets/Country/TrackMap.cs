using System.Runtime.InteropServices;
using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>Every track in short pieces, found by where they lie.</summary>
sealed class TrackMap
{
    /// <summary>The side of a square of the map, and where the first one begins, in metres: tiles lie around whole kilometres.</summary>
    public const int Square = 50;
    public const int Origin = -500;

    const double Longest = 20;
    const double Shortest = 2.5;

    /// <summary>How much a piece may turn, in radians times its metres: eight times what its middle then misses the track by.</summary>
    const double Bend = 0.17;

    static readonly List<TrackPiece> none = [];

    readonly Dictionary<(int X, int Z), List<TrackPiece>> squares = [];

    public TrackMap(Track[] tracks)
    {
        foreach (Track track in tracks)
            Survey(track);
    }

    public IEnumerable<TrackPiece> All => squares.Values.SelectMany(pieces => pieces);

    /// <summary>The pieces whose middle lies in a square.</summary>
    public List<TrackPiece> In(int x, int z) => squares.GetValueOrDefault((x, z), none);

    /// <summary>How far it is from a place to the next track on one side, -1 left or 1 right; without one, as far as asked.</summary>
    public double Room(in ZLocInfo place, int side, double most)
    {
        const double sameLevel = 4;
        const double otherTrack = 0.5;
        (double sin, double cos) = Math.SinCos(place.ang.y);
        (int x, int z) = SquareOf(place.pos);
        for (int i = x - 1; i <= x + 1; i++)
            for (int j = z - 1; j <= z + 1; j++)
                foreach (ref readonly TrackPiece piece in CollectionsMarshal.AsSpan(In(i, j)))
                {
                    ZPoint from = piece.From.pos - place.pos;
                    ZPoint to = piece.To.pos - place.pos;
                    double begin = from.x * sin + from.z * cos;
                    double end = to.x * sin + to.z * cos;
                    if (begin * end > 0 || begin == end || Math.Abs(from.y) > sameLevel)
                        continue;
                    ZPoint crossing = from + begin / (begin - end) * (to - from);
                    double away = side * (crossing.x * cos - crossing.z * sin);
                    if (away > otherTrack && away < most)
                        most = away;
                }
        return most;
    }

    /// <summary>Whether no track below a height lies within so many metres of a place in plan, up to 40.</summary>
    public bool Clear(in ZPoint place, double metres, double below = double.PositiveInfinity)
    {
        (int x, int z) = SquareOf(place);
        for (int i = x - 1; i <= x + 1; i++)
            for (int j = z - 1; j <= z + 1; j++)
                foreach (ref readonly TrackPiece piece in CollectionsMarshal.AsSpan(In(i, j)))
                    if (piece.From.pos.y < below && piece.Distance2(place) < metres * metres)
                        return false;
        return true;
    }

    static (int X, int Z) SquareOf(in ZPoint place) =>
        ((int)Math.Floor((place.x - Origin) / Square), (int)Math.Floor((place.z - Origin) / Square));

    void Survey(Track track)
    {
        LineTrailer trailer = new(new(track, 0));
        ZLocInfo from = trailer.LI;
        for (double begin = 0; begin < track.length;)
        {
            double step = Math.Min(Longest, track.length - begin);
            ZLocInfo to = Ahead(begin + step);
            while (step > Shortest && step * Turn(from, to) > Bend)
                to = Ahead(begin + (step /= 2));
            TrackPiece piece = new(track, begin, begin + step, from, to);
            (int X, int Z) square = SquareOf(piece.Middle);
            if (!squares.TryGetValue(square, out List<TrackPiece>? pieces))
                squares[square] = pieces = [];
            pieces.Add(piece);
            (begin, from) = (piece.End, to);
        }

        ZLocInfo Ahead(double pos)
        {
            trailer.Run(pos - trailer.linePos.pos);
            return trailer.LI;
        }
    }

    static double Turn(in ZLocInfo from, in ZLocInfo to) =>
        Math.Abs(ZVCoordinateUtil.AngSubtract(to.ang.y, from.ang.y)) + Math.Abs(to.ang.x - from.ang.x);
}
