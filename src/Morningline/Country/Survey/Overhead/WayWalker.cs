using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Finds places on a track among its pieces, quickest near the last one.</summary>
sealed class WayWalker(TrackPiece[] way)
{
    int at;

    /// <summary>The piece of the last place.</summary>
    public TrackPiece Piece => way[at];

    public ZLocInfo At(double pos)
    {
        pos = Math.Clamp(pos, 0, way[^1].End);
        while (pos > way[at].End)
            at++;
        while (pos < way[at].Begin)
            at--;
        return way[at].PlaceAt(pos);
    }
}
