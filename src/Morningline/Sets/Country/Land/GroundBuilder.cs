using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Draws the ground: in large squares, and near the tracks in small ones, where banks and cuttings need them.</summary>
sealed class GroundBuilder : IBuilder
{
    /// <summary>The side of a large square in metres, and how many small ones it has each way.</summary>
    const int Step = 25;
    const int Fine = 5;
    const int Squares = Plot.Size / Step;

    /// <summary>Banks and cuttings end within so many metres of a track.</summary>
    const double Earthworks = 32;

    /// <summary>Ground in this room round a tunnel's track would close its mouth.</summary>
    const double HalfBore = 4.5;
    const double BoreHeight = 6.5;

    static readonly Color grass = Color.Rgb(142, 164, 114);

    public void Build(Plot plot)
    {
        for (int x = plot.X * Squares; x < (plot.X + 1) * Squares; x++)
            for (int z = plot.Z * Squares; z < (plot.Z + 1) * Squares; z++)
                if (IsFine(plot, x, z))
                    LayFine(plot, x, z);
                else
                    plot.Far.Quad(Place(plot, x, z), Place(plot, x, z + 1), Place(plot, x + 1, z + 1), Place(plot, x + 1, z), grass);
    }

    static void LayFine(Plot plot, int x, int z)
    {
        Span<Vector3> places = stackalloc Vector3[(Fine + 1) * (Fine + 1)];
        for (int j = 0; j <= Fine; j++)
            for (int i = 0; i <= Fine; i++)
                places[j * (Fine + 1) + i] = FinePlace(plot, x, z, i, j);
        for (int j = 0; j < Fine; j++)
            for (int i = 0; i < Fine; i++)
            {
                int at = j * (Fine + 1) + i;
                (Vector3 a, Vector3 b, Vector3 c, Vector3 d) = (places[at], places[at + Fine + 1], places[at + Fine + 2], places[at + 1]);
                if (!ClosesTunnel(plot.Survey.Tracks, plot.Corner + new ZPoint((a + c) / 2)))
                    plot.Far.Quad(a, b, c, d, grass);
            }
    }

    /// <summary>A corner of a small square. Beside a large square it lies on that one's edge, so that no gap shows.</summary>
    static Vector3 FinePlace(Plot plot, int x, int z, int i, int j)
    {
        if (i is 0 or Fine && j is not (0 or Fine) && !IsFine(plot, i == 0 ? x - 1 : x + 1, z))
            return Vector3.Lerp(Place(plot, x + i / Fine, z), Place(plot, x + i / Fine, z + 1), j / (float)Fine);
        if (j is 0 or Fine && i is not (0 or Fine) && !IsFine(plot, x, j == 0 ? z - 1 : z + 1))
            return Vector3.Lerp(Place(plot, x, z + j / Fine), Place(plot, x + 1, z + j / Fine), i / (float)Fine);
        return Place(plot, x + i / (double)Fine, z + j / (double)Fine);
    }

    /// <summary>The ground at a corner of the squares.</summary>
    static Vector3 Place(Plot plot, double squaresX, double squaresZ)
    {
        (double x, double z) = (squaresX * Step + TrackMap.Origin, squaresZ * Step + TrackMap.Origin);
        return (new ZPoint(x, plot.Survey.Ground.At(x, z), z) - plot.Corner).ToVect(false);
    }

    static bool IsFine(Plot plot, int x, int z) =>
        !plot.Survey.Tracks.Clear(new((x + 0.5) * Step + TrackMap.Origin, 0, (z + 0.5) * Step + TrackMap.Origin), Earthworks);

    static bool ClosesTunnel(TrackMap tracks, in ZPoint place)
    {
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
            if (piece.Lie == Lie.Tunnel && piece.Distance2(place, out double rails) < HalfBore * HalfBore && place.y > rails - 1.5 && place.y < rails + BoreHeight)
                return true;
        return false;
    }
}
