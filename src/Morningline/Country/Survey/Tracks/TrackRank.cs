using Morningline.Railway;

namespace Morningline.Country;

/// <summary>Settles which of the tracks that lie side by side has what they share: the longest.</summary>
static class TrackRank
{
    public static bool Leads(this Track one, Track other) =>
        one.length != other.length ? one.length > other.length : string.CompareOrdinal(one.name, other.name) < 0;

    /// <summary>The track that leads all others that lie side by side.</summary>
    public static Neighbour Leader(this List<Neighbour> bundle)
    {
        Neighbour leader = bundle[0];
        foreach (Neighbour track in bundle)
            if (track.Piece.Track.Leads(leader.Piece.Track))
                leader = track;
        return leader;
    }

    /// <summary>Whether a track leads all that lie beside it.</summary>
    public static bool Leads(this Track track, List<Neighbour> bundle)
    {
        foreach (Neighbour other in bundle)
            if (other.Piece.Track != track && other.Piece.Track.Leads(track))
                return false;
        return true;
    }
}
