using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Makes the parts of the tiles from what is known of the whole railway.</summary>
sealed class TileMaker
{
    /// <summary>The side of a part in metres.</summary>
    public const int Part = 250;

    const int Squares = Part / TrackMap.Square;
    const int Steps = Part / GroundHeights.Step;

    /// <summary>No house stands within so many metres of a track.</summary>
    const double Free = 32;

    static readonly Color grass = Color.Rgb(142, 164, 114);

    readonly TrackMap map;
    readonly GroundHeights ground;
    readonly ILookup<Line, PlatformEdge> platforms;

    public TileMaker(LRailway.LCRailway railway)
    {
        map = new(railway.trackList);
        ground = new(map);
        platforms = PlatformEdge.Of(railway.lsm.list);
    }

    /// <summary>The ground of a part with all that stands on it, but without its details.</summary>
    /// <param name="x">The part's number, counted from the first tile's corner; <paramref name="z"/> too.</param>
    /// <param name="corner">The place from which the mesh counts.</param>
    public Mesh Land(int x, int z, ZPoint corner)
    {
        Shape shape = new();
        AddGround(shape, x * Steps, z * Steps, corner);
        foreach (TrackPiece piece in Pieces(x, z))
        {
            shape.Track(map, piece, corner, ground.Below(piece.Middle));
            bool left = true, right = true;
            foreach (PlatformEdge edge in platforms[piece.Track])
            {
                if (!edge.Touches(piece))
                    continue;
                shape.Platform(map, piece, edge, corner);
                left &= edge.Side > 0;
                right &= edge.Side < 0;
            }
            shape.Mast(map, piece, corner, left, right);
        }
        return shape.Mesh();
    }

    /// <summary>What one sees of a part only when near; nothing where no track lies.</summary>
    public Mesh? Details(int x, int z, ZPoint corner)
    {
        Shape? shape = null;
        foreach (TrackPiece piece in Pieces(x, z))
            (shape ??= new()).TrackDetails(piece, corner);
        return shape?.Mesh();
    }

    IEnumerable<TrackPiece> Pieces(int x, int z)
    {
        for (int i = x * Squares; i < (x + 1) * Squares; i++)
            for (int j = z * Squares; j < (z + 1) * Squares; j++)
                foreach (TrackPiece piece in map.In(i, j))
                    yield return piece;
    }

    void AddGround(Shape shape, int left, int near, ZPoint corner)
    {
        for (int x = left; x < left + Steps; x++)
            for (int z = near; z < near + Steps; z++)
            {
                Vector3 a = At(x, z), b = At(x, z + 1), c = At(x + 1, z + 1), d = At(x + 1, z);
                shape.Quad(a, b, c, d, grass);
                Vector3 middle = (a + c) / 2;
                if (map.Clear(corner + new ZPoint(middle), Free))
                    shape.Settle(x, z, middle);
            }

        Vector3 At(int x, int z) =>
            (new ZPoint(x * GroundHeights.Step + TrackMap.Origin, ground.At(x, z), z * GroundHeights.Step + TrackMap.Origin) - corner).ToVect(false);
    }
}
