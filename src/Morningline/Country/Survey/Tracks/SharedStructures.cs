using Morningline.Railway;

namespace Morningline.Country;

/// <summary>Lets tracks that lie side by side enter a tunnel or a bridge at the same place: the longest of them settles where.</summary>
static class SharedStructures
{
    /// <summary>Tracks share a bridge or a tunnel at most so many metres apart.</summary>
    const double Gap = 8;

    /// <summary>So far from each other they may have begun.</summary>
    const double Apart = 45;

    public static void Align(TrackPiece[][] ways)
    {
        TrackMap map = new(ways);
        Dictionary<Track, int> numbers = [];
        for (int i = 0; i < ways.Length; i++)
            numbers[ways[i][0].Track] = i;
        List<(int Way, double Pos, Structure Before, Structure After)> changes = [];
        foreach (TrackPiece[] way in ways)
            for (int i = 1; i < way.Length; i++)
                if (way[i].Structure != way[i - 1].Structure)
                    Compare(way[i - 1], way[i]);
        foreach ((int way, double pos, Structure before, Structure after) in changes)
            ways[way] = Change(ways[way], pos, before, after);

        void Compare(in TrackPiece before, in TrackPiece after)
        {
            List<Neighbour> bundle = map.Bundle(after, after.From, Gap);
            if (!after.Track.Leads(bundle))
                return;
            foreach (Neighbour other in bundle)
                if (other.Piece.Track != after.Track)
                    changes.Add(Math.Cos(other.Piece.From.ang.y - after.From.ang.y) > 0
                        ? (numbers[other.Piece.Track], other.Pos, before.Structure, after.Structure)
                        : (numbers[other.Piece.Track], other.Pos, after.Structure, before.Structure));
        }
    }

    static TrackPiece[] Change(TrackPiece[] way, double pos, Structure before, Structure after)
    {
        const double shortest = 0.5;
        List<TrackPiece> pieces = new(way.Length + 1);
        foreach (TrackPiece piece in way)
            if (pos > piece.Begin + shortest && pos < piece.End - shortest)
            {
                pieces.Add(piece.Part(piece.Begin, pos) with { Structure = before });
                pieces.Add(piece.Part(pos, piece.End) with { Structure = after });
            }
            else if (piece.End > pos - Apart && piece.Begin < pos + Apart)
                pieces.Add(piece with { Structure = (piece.Begin + piece.End) / 2 < pos ? before : after });
            else
                pieces.Add(piece);
        return [.. pieces];
    }
}
