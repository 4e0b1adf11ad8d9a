using Morningline.Railway;

namespace Morningline.Country;

/// <summary>Lets tracks that lie side by side enter a tunnel or a bridge at the same place: the longest of them settles where.</summary>
static class SharedStructures
{
    /// <summary>Between tracks that share a bridge or a tunnel.</summary>
    const double WidestGap = 8;

    /// <summary>Between the places where they would have entered it alone.</summary>
    const double MostShift = 45;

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
                    NoteChanges(way[i - 1], way[i]);
        foreach ((int way, double pos, Structure before, Structure after) in changes)
            ways[way] = MoveChange(ways[way], pos, before, after);

        void NoteChanges(in TrackPiece before, in TrackPiece after)
        {
            List<Neighbour> bundle = map.Bundle(after, after.From, WidestGap);
            if (!after.Track.Leads(bundle))
                return;
            foreach (Neighbour other in bundle)
                if (other.Piece.Track != after.Track)
                    changes.Add(Math.Cos(other.Piece.From.ang.y - after.From.ang.y) > 0
                        ? (numbers[other.Piece.Track], other.Pos, before.Structure, after.Structure)
                        : (numbers[other.Piece.Track], other.Pos, after.Structure, before.Structure));
        }
    }

    static TrackPiece[] MoveChange(TrackPiece[] way, double pos, Structure before, Structure after)
    {
        const double shortest = 0.5;
        List<TrackPiece> pieces = new(way.Length + 1);
        foreach (TrackPiece piece in way)
            if (pos > piece.Begin + shortest && pos < piece.End - shortest)
            {
                pieces.Add(piece.Part(piece.Begin, pos) with { Structure = before });
                pieces.Add(piece.Part(pos, piece.End) with { Structure = after });
            }
            else if (piece.End > pos - MostShift && piece.Begin < pos + MostShift)
                pieces.Add(piece with { Structure = (piece.Begin + piece.End) / 2 < pos ? before : after });
            else
                pieces.Add(piece);
        return [.. pieces];
    }
}
