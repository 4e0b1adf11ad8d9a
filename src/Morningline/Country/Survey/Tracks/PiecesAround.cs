using System.Runtime.InteropServices;

namespace Morningline.Country;

/// <summary>Goes through the pieces of track in a square of the map and in those around it.</summary>
ref struct PiecesAround(TrackMap map, int x, int z)
{
    const int Squares = 9;

    int square = -1;
    Span<TrackPiece> pieces;
    int at = -1;

    public readonly ref readonly TrackPiece Current => ref pieces[at];

    public readonly PiecesAround GetEnumerator() => this;

    public bool MoveNext()
    {
        while (++at >= pieces.Length)
        {
            if (++square == Squares)
                return false;
            pieces = CollectionsMarshal.AsSpan(map.In(x - 1 + square / 3, z - 1 + square % 3));
            at = -1;
        }
        return true;
    }
}
