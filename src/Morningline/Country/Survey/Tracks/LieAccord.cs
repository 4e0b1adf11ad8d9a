using Morningline.Railway;

namespace Morningline.Country;

/// <summary>Lets tracks that lie side by side enter a tunnel or a bridge at the same place: the longest of them settles where.</summary>
static class LieAccord
{
    /// <summary>Tracks share a bridge or a tunnel at most so many metres apart.</summary>
    const double Gap = 8;

    /// <summary>So far from each other they may have begun.</summary>
    const double Apart = 45;

    public static void Find(TrackPiece[][] ways)
    {
        TrackMap map = new(ways);
        Dictionary<Track, int> numbers = [];
        for (int i = 0; i < ways.Length; i++)
            numbers[ways[i][0].Track] = i;
        List<(int Way, double Pos, Lie Before, Lie After)> changes = [];
        foreach (TrackPiece[] way in ways)
            for (int i = 1; i < way.Length; i++)
                if (way[i].Lie != way[i - 1].Lie)
                    Compare(way[i - 1], way[i]);
        foreach ((int way, double pos, Lie before, Lie after) in changes)
            ways[way] = Change(ways[way], pos, before, after);

        void Compare(in TrackPiece before, in TrackPiece after)
        {
            List<Crossing> bundle = map.Bundle(after, after.From, Gap);
            if (!after.Track.Leads(bundle))
                return;
            foreach (Crossing other in bundle)
                if (other.Piece.Track != after.Track)
                    changes.Add(Math.Cos(other.Piece.From.ang.y - after.From.ang.y) > 0
                        ? (numbers[other.Piece.Track], other.Pos, before.Lie, after.Lie)
                        : (numbers[other.Piece.Track], other.Pos, after.Lie, before.Lie));
        }
    }

    static TrackPiece[] Change(TrackPiece[] way, double pos, Lie before, Lie after)
    {
        const double shortest = 0.5;
        List<TrackPiece> pieces = new(way.Length + 1);
        foreach (TrackPiece piece in way)
            if (pos > piece.Begin + shortest && pos < piece.End - shortest)
            {
                pieces.Add(piece.Part(piece.Begin, pos) with { Lie = before });
                pieces.Add(piece.Part(pos, piece.End) with { Lie = after });
            }
            else if (piece.End > pos - Apart && piece.Begin < pos + Apart)
                pieces.Add(piece with { Lie = (piece.Begin + piece.End) / 2 < pos ? before : after });
            else
                pieces.Add(piece);
        return [.. pieces];
    }
}
